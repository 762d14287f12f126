import { NativeModules } from 'react-native';
import type { LiveChatSettings } from '@/config/buildConfig';

export type ChatOptions = Partial<LiveChatSettings> & {
  /** Resumes this conversation. */
  conversationId?: string;
  prechat?: { firstName?: string; lastName?: string; email?: string };
};

type LiveChatModule = {
  startChat: (options: ChatOptions) => Promise<{ conversationId?: string } | undefined>;
  endChat: (options: { conversationId: string }) => Promise<void>;
  /** Only on Android: there the chat sends its push messages itself. */
  registerDeviceToken?: (token: string) => Promise<void>;
};

const getModule = (): LiveChatModule | undefined => NativeModules.LiveChatModule;

const requireModule = (): LiveChatModule => {
  const module = getModule();
  if (!module) throw new Error('This build has no live chat');
  return module;
};

/** The club's chat comes with the phone builds that were given its SDK. */
export const hasLiveChat = (): boolean => getModule() !== undefined;

/** Shows the conversation to the member. */
export const startChat = async (options: ChatOptions) => requireModule().startChat(options);
export const endChat = async (options: { conversationId: string }) => requireModule().endChat(options);
export const registerDeviceToken = async (token: string) => getModule()?.registerDeviceToken?.(token);
