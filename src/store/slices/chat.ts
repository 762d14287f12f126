import { type Handled, handleActionsAsync } from '../handleActionsAsync';

export const SET_CONVERSATION_ID = 'SET_CONVERSATION_ID';
export const SET_CHAT_CLOSING = 'SET_CHAT_CLOSING';
export const SET_CHAT_ERROR = 'SET_CHAT_ERROR';
export const CLEAR_CHAT_ERROR = 'CLEAR_CHAT_ERROR';
export const RESET_CHAT = 'RESET_CHAT';
export const SET_CHAT_POSITION = 'SET_CHAT_POSITION';

export type ChatState = {
  conversationId: string | null;
  error: string | null;
  isClosed: boolean;
  isClosing: boolean;
  /** Where the member dragged the floating bubble. */
  position: { x: number; y: number } | null;
};

const initialState: ChatState = {
  conversationId: null,
  error: null,
  isClosed: false,
  isClosing: false,
  position: null,
};

export const setConversationId = (payload: string | null) => ({ type: SET_CONVERSATION_ID, payload });
export const setChatClosing = (payload: boolean) => ({ type: SET_CHAT_CLOSING, payload });
export const setChatError = (payload: string) => ({ type: SET_CHAT_ERROR, payload });
export const clearChatError = () => ({ type: CLEAR_CHAT_ERROR });
export const resetChat = () => ({ type: RESET_CHAT });
export const setChatPosition = (payload: ChatState['position']) => ({ type: SET_CHAT_POSITION, payload });

export const chatReducer = handleActionsAsync<ChatState>(
  {
    [SET_CONVERSATION_ID]: (state, { payload }: Handled<string | null>) => ({
      ...state,
      conversationId: payload,
      isClosed: false,
    }),
    [SET_CHAT_CLOSING]: (state, { payload }: Handled<boolean>) => ({ ...state, isClosing: payload }),
    [SET_CHAT_ERROR]: (state, { payload }: Handled<string>) => ({ ...state, error: payload }),
    [CLEAR_CHAT_ERROR]: (state) => ({ ...state, error: null }),
    [RESET_CHAT]: () => initialState,
    [SET_CHAT_POSITION]: (state, { payload }: Handled<ChatState['position']>) => ({
      ...state,
      position: payload,
    }),
  },
  initialState,
);
