import { Platform } from 'react-native';
import { userAccountSelector } from '@/auth/account/accountSelectors';
import { clearChatError, resetChat, setChatClosing, setChatError } from '@/auth/chat/chatSlice';
import { openChat } from '@/auth/chat/openChat';
import { getMessage } from '@/messages/catalogue';
import { endChat } from '@/platform/liveChat';
import { captureErrorReport } from '@/platform/reporting/crashReporter';
import { messageOf } from '@/platform/reporting/messageOf';
import type { AppThunk } from '@/store/types';
import { defaultPosition, saveChatPosition, type WindowSize } from './chatPosition';

/** How long the bubble stays after its conversation has ended. */
const FAREWELL = 1000;

/** Tells whether the conversation is on show again. Never rejects. */
export const resumeChat = (): AppThunk<Promise<boolean>> => async (dispatch, getState) => {
  const { firstName, lastName, email } = userAccountSelector(getState()) ?? {};
  const known = Object.entries({ firstName, lastName, email }).filter(([, value]) => value);
  dispatch(clearChatError());
  try {
    await dispatch(openChat(known.length > 0 ? Object.fromEntries(known) : undefined));
    return true;
  } catch (errorObject) {
    captureErrorReport({
      errorMessage: `Unable to start chat: ${messageOf(errorObject)}`,
      errorObject,
      captureContext: { extra: { context: 'startChat in PersistentChat' } },
    });
    dispatch(setChatError(getMessage('chat.startFailed')));
    return false;
  }
};

type KitError = { message?: string; code?: string; nativeStackAndroid?: unknown; nativeStackIOS?: unknown };

/** The conversation's id stays out: whoever has it can read along. */
const reportFailedEnd = (errorObject: unknown) => {
  const { message = 'Unknown error', code = 'UNKNOWN_ERROR', ...stacks } = (errorObject ?? {}) as KitError;
  const nativeError = stacks.nativeStackAndroid ?? stacks.nativeStackIOS ?? null;
  captureErrorReport({
    errorMessage: `Error ending chat: ${message}`,
    errorObject,
    captureContext: {
      extra: { message, code, context: 'endChat in PersistentChat', nativeError },
      tags: { platform: Platform.OS, feature: 'persistent_chat', action: 'end_chat' },
    },
  });
};

/** The app forgets the conversation even when the service can't be told. Never rejects. */
export const endConversation =
  (window: WindowSize): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { conversationId, isClosing } = getState().chat;
    if (isClosing || !conversationId) return;
    dispatch(setChatClosing(true));
    try {
      await endChat({ conversationId });
      await new Promise<void>((resolve) => setTimeout(resolve, FAREWELL));
    } catch (errorObject) {
      reportFailedEnd(errorObject);
    }
    await saveChatPosition(defaultPosition(window));
    // After a sign-out in between, what is held by now is somebody else's.
    if (getState().chat.isClosing) dispatch(resetChat());
  };
