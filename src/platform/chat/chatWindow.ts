import type { Conversation } from './chatService';

let shown: Conversation | null = null;
const listeners = new Set<() => void>();

const set = (conversation: Conversation | null) => {
  shown = conversation;
  for (const listener of listeners) listener();
};

/** The conversation that is on the screen. The app draws it; this only says which. */
export const chatWindow = {
  get: () => shown,
  show: (conversation: Conversation) => set(conversation),
  hide: () => set(null),
  subscribe: (listener: () => void) => {
    listeners.add(listener);
    return () => void listeners.delete(listener);
  },
};
