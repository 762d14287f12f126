// All that the app knows of live chat. A vendor's kit would be called from here, in place of `./chat`.
import { CONFIG, type LiveChatSettings } from '@/config/buildConfig';
import { chatWindow } from './chat/chatWindow';

export type Prechat = { firstName?: string; lastName?: string; email?: string };

export type ChatOptions = Partial<LiveChatSettings> & {
  /** Resumes this conversation. */
  conversationId?: string;
  prechat?: Prechat;
};

const service = () => import('./chat/chatService');

export const hasLiveChat = (): boolean => CONFIG.liveChat !== undefined;

/** Shows the conversation to the member. */
export const startChat = async (options: ChatOptions): Promise<{ conversationId?: string }> => {
  const conversation = await (await service()).openConversation(options);
  chatWindow.show(conversation);
  return { conversationId: conversation.id };
};

/** Takes the conversation off the screen; at the service it stays open. */
export const hideChat = (): void => chatWindow.hide();

export const endChat = async ({ conversationId }: { conversationId: string }): Promise<void> =>
  (await service()).endConversation(CONFIG.liveChat?.serviceAPI, conversationId);

/** For a kit that sends push messages of its own. Ours sends none. */
export const registerDeviceToken = async (_token: string): Promise<void> => undefined;
