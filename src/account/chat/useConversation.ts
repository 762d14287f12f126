import { type Dispatch, type RefObject, type SetStateAction, useEffect, useState } from 'react';
import type { ChatMessage, Conversation } from '@/platform/chat/chatService';
import { randomUUID } from '@/platform/uuid';
import { useWrite } from '@/ui/loading/useWrite';

const POLL_INTERVAL = 1500;

/** Answers may overtake one another, and no message is ever taken back. */
const withMessages = (arrived: ChatMessage[]) => (held: ChatMessage[]) => {
  const news = arrived.filter(({ id }) => !held.some((message) => message.id === id));
  return news.length > 0 ? [...held, ...news].sort((a, b) => a.position - b.position) : held;
};

/** What is being written outlives the window, and the conversation if the service ends that. */
export type Draft = {
  draft: string;
  setDraft: Dispatch<SetStateAction<string>>;
  /** What was sent last, until its answer has come. */
  unsent: RefObject<(Pick<ChatMessage, 'id' | 'text'> & { to: string }) | undefined>;
};

/** Follows a conversation while it is on show, and sends what the member writes. */
export const useConversation = (conversation: Conversation, { draft, setDraft, unsent }: Draft) => {
  const [messages, setMessages] = useState(conversation.messages);
  const [isCutOff, setIsCutOff] = useState(false);
  const [isOver, setIsOver] = useState(false);

  useEffect(() => {
    let isFollowing = true;
    const poll = async () => {
      const arrived = await conversation.read().catch(() => undefined);
      if (!isFollowing) return;
      if (arrived === null) return setIsOver(true);
      setIsCutOff(!arrived);
      setMessages(withMessages(arrived ?? []));
      timer = setTimeout(poll, POLL_INTERVAL);
    };
    let timer = setTimeout(poll, POLL_INTERVAL);
    return () => {
      isFollowing = false;
      clearTimeout(timer);
    };
  }, [conversation]);

  const sending = useWrite(
    async (typed: string) => {
      const text = typed.trim();
      const { current: last } = unsent;
      // The same text again is the same message: only the first answer may have been lost.
      const isAgain = last?.text === text && last.to === conversation.id;
      const message = isAgain ? last : { id: randomUUID(), text, to: conversation.id };
      unsent.current = message;
      setMessages(withMessages([await conversation.send({ id: message.id, text })]));
      if (unsent.current === message) unsent.current = undefined;
      setDraft((now) => (now.startsWith(typed) ? now.slice(typed.length) : now));
    },
    { failure: 'shownByScreen', reportAs: 'Error sending a chat message' },
  );

  const canSend = !isOver && draft.trim() !== '' && !sending.isPending;
  return {
    messages,
    isCutOff,
    isOver,
    canSend,
    hasFailed: sending.status === 'failed',
    send: () => (canSend ? sending.run(draft) : undefined),
  };
};
