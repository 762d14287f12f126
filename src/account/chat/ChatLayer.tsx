import { useRef, useState } from 'react';
import type { Conversation } from '@/platform/chat/chatService';
import { hideChat } from '@/platform/liveChat';
import { ChatWindow } from './ChatWindow';
import { PersistentChat } from './PersistentChat';
import type { Draft } from './useConversation';

/** The conversation while it is on show, and else the bubble that leads back to it. */
export const ChatLayer = ({ conversation }: { conversation: Conversation | null }) => {
  const [draft, setDraft] = useState('');
  const unsent: Draft['unsent'] = useRef(undefined);
  return conversation ? (
    <ChatWindow key={conversation.id} {...{ conversation, draft, setDraft, unsent }} onHide={hideChat} />
  ) : (
    <PersistentChat />
  );
};
