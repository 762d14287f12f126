import { createAction, creatorOf } from '@/store/actions';
import { handleActionsAsync } from '@/store/handleActionsAsync';

export const SET_CONVERSATION_ID = 'SET_CONVERSATION_ID';
export const SET_CHAT_CLOSING = 'SET_CHAT_CLOSING';
export const SET_CHAT_ERROR = 'SET_CHAT_ERROR';
export const CLEAR_CHAT_ERROR = 'CLEAR_CHAT_ERROR';
export const RESET_CHAT = 'RESET_CHAT';
export const SET_CHAT_POSITION = 'SET_CHAT_POSITION';

type ChatState = {
  conversationId: string | null;
  error: string | null;
  isClosed: boolean;
  isClosing: boolean;
  /** Where the member dragged the floating bubble. */
  position: { x: number; y: number } | null;
};

declare module '@/store/actions' {
  interface Payloads {
    [SET_CONVERSATION_ID]: string | null;
    [SET_CHAT_CLOSING]: boolean;
    [SET_CHAT_ERROR]: string;
    [CLEAR_CHAT_ERROR]: undefined;
    [RESET_CHAT]: undefined;
    [SET_CHAT_POSITION]: ChatState['position'];
  }
}

declare module '@/store/rootState' {
  interface RootState {
    chat: ChatState;
  }
}

const initialState: ChatState = {
  conversationId: null,
  error: null,
  isClosed: false,
  isClosing: false,
  position: null,
};

export const setConversationId = creatorOf(SET_CONVERSATION_ID);
export const setChatClosing = creatorOf(SET_CHAT_CLOSING);
export const setChatError = creatorOf(SET_CHAT_ERROR);
export const clearChatError = () => createAction(CLEAR_CHAT_ERROR);
export const resetChat = () => createAction(RESET_CHAT);
export const setChatPosition = creatorOf(SET_CHAT_POSITION);

export const chatReducer = handleActionsAsync<ChatState>(
  {
    [SET_CONVERSATION_ID]: (state, { payload }) => ({
      ...state,
      conversationId: payload,
      isClosed: false,
    }),
    [SET_CHAT_CLOSING]: (state, { payload }) => ({ ...state, isClosing: payload }),
    [SET_CHAT_ERROR]: (state, { payload }) => ({ ...state, error: payload }),
    [CLEAR_CHAT_ERROR]: (state) => ({ ...state, error: null }),
    [RESET_CHAT]: () => initialState,
    [SET_CHAT_POSITION]: (state, { payload }) => ({
      ...state,
      position: payload,
    }),
  },
  initialState,
);
