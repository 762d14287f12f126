import * as v from 'valibot';
import type { ChatOptions } from '../liveChat';
import { withTimeLimit } from '../withTimeLimit';

const TIMEOUT = 15_000;

const messageSchema = v.object({
  id: v.string(),
  /** Its place in the conversation. */
  position: v.number(),
  /** The member's own messages have none. */
  agentName: v.optional(v.string()),
  text: v.string(),
});
export type ChatMessage = v.InferOutput<typeof messageSchema>;

const transcriptSchema = v.object({ id: v.string(), messages: v.array(messageSchema) });
export type Transcript = v.InferOutput<typeof transcriptSchema>;

export type Conversation = Transcript & {
  /** Null once the conversation is over. */
  read: () => Promise<ChatMessage[] | null>;
  /** The sender gives the id, so that a message which is sent again arrives once. */
  send: (message: Pick<ChatMessage, 'id' | 'text'>) => Promise<ChatMessage>;
};

class Refusal extends Error {
  constructor(readonly status: number) {
    super(`The chat service answered ${status}`);
  }
}

/** No member's token goes along: visitors chat, too, and a conversation's secret id is its key. */
const call = async (serviceAPI: string | undefined, method: string, path: string, body?: object) => {
  if (!serviceAPI) throw new Error('This build has no live chat');
  return withTimeLimit(TIMEOUT, async (signal) => {
    const response = await fetch(`${serviceAPI}/conversations${path}`, {
      method,
      signal,
      ...(body && { headers: { 'Content-Type': 'application/json' }, body: JSON.stringify(body) }),
    });
    if (!response.ok) throw new Refusal(response.status);
    return response.status === 204 ? undefined : ((await response.json()) as { data?: unknown }).data;
  });
};

const pathOf = (conversationId: string) => `/${encodeURIComponent(conversationId)}`;

/** The service begins a new conversation when the one asked for is over. */
export const openConversation = async ({ serviceAPI, ...options }: ChatOptions): Promise<Conversation> => {
  const transcript = v.parse(transcriptSchema, await call(serviceAPI, 'POST', '', options));
  const path = `${pathOf(transcript.id)}/messages`;
  return {
    ...transcript,
    read: async () => {
      try {
        return v.parse(v.array(messageSchema), await call(serviceAPI, 'GET', path));
      } catch (error) {
        if (error instanceof Refusal && error.status === 404) return null;
        throw error;
      }
    },
    send: async (message) => v.parse(messageSchema, await call(serviceAPI, 'POST', path, message)),
  };
};

export const endConversation = async (serviceAPI: string | undefined, conversationId: string) => {
  await call(serviceAPI, 'DELETE', pathOf(conversationId));
};
