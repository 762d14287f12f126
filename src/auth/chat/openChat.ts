import { CONFIG } from '@/config/buildConfig';
import { hideChat, type Prechat, startChat } from '@/platform/liveChat';
import { signedInMemberOf } from '@/store/member';
import type { AppThunk } from '@/store/types';
import { setConversationId } from './chatSlice';

/** Shows the conversation that is held, or else a new one. */
export const openChat =
  (prechat?: Prechat): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const member = signedInMemberOf(getState());
    const { conversationId } = getState().chat;
    const started = await startChat({
      ...CONFIG.liveChat,
      ...(prechat && { prechat }),
      ...(conversationId && { conversationId }),
    });
    // Whoever comes next must not find the conversation of a member who has signed out meanwhile.
    if (member !== undefined && member !== signedInMemberOf(getState())) hideChat();
    else if (started.conversationId) dispatch(setConversationId(started.conversationId));
  };
