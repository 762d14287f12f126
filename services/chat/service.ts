import { randomUUID } from 'node:crypto';
import { Hono } from 'hono';
import type { ChatMessage, Transcript } from '@/platform/chat/chatService';
import type { ChatOptions } from '@/platform/liveChat';
import { done, entryOf, invalid, notFound, readBody } from '../http';
import type { Store } from '../state';
import { agentName, answerTo, greeting } from './agent';
import type { KeptConversation } from './seed';

const append = ({ messages }: KeptConversation, message: Omit<ChatMessage, 'position'>) => {
  const placed = { ...message, position: messages.length };
  messages.push(placed);
  return placed;
};

const say = (conversation: KeptConversation, text: string) =>
  append(conversation, { id: randomUUID(), agentName, text });

/** Live chat, with an agent who is always at the desk. Whoever knows a conversation's id is in it. */
export function chatService(store: Store) {
  const ongoing = (id: unknown) => {
    const conversation = entryOf(store.state.chat.conversations, id);
    return conversation?.endedUTC ? undefined : conversation;
  };
  const begin = (prechat: ChatOptions['prechat']) => {
    const conversation: KeptConversation = {
      id: randomUUID(),
      messages: [],
      startedUTC: store.now().toISOString(),
    };
    say(conversation, greeting(prechat?.firstName));
    store.state.chat.conversations[conversation.id] = conversation;
    return conversation;
  };

  return new Hono()
    .post('/conversations', async (c) => {
      const { organizationId, developerName, conversationId, prechat } = await readBody<ChatOptions>(c);
      if (!organizationId || !developerName) return invalid(c, 'Say whose chat this is');
      const conversation = ongoing(conversationId) ?? begin(prechat);
      conversation.prechat = prechat ?? conversation.prechat;
      return c.json({ data: { id: conversation.id, messages: conversation.messages } satisfies Transcript });
    })
    .get('/conversations/:id/messages', (c) => {
      const conversation = ongoing(c.req.param('id'));
      return conversation ? c.json({ data: conversation.messages }) : notFound(c);
    })
    .post('/conversations/:id/messages', async (c) => {
      const conversation = ongoing(c.req.param('id'));
      if (!conversation) return notFound(c);
      const { id, text } = await readBody<ChatMessage>(c);
      if (typeof id !== 'string' || typeof text !== 'string' || !text.trim()) {
        return invalid(c, 'A message has an id and a text');
      }
      const known = conversation.messages.find((message) => message.id === id);
      if (known) return c.json({ data: known });
      const message = append(conversation, { id, text });
      say(conversation, answerTo(text));
      return c.json({ data: message });
    })
    .delete('/conversations/:id', (c) => {
      const conversation = ongoing(c.req.param('id'));
      if (conversation) conversation.endedUTC = store.now().toISOString();
      return done(c);
    });
}
