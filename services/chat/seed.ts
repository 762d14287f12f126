import type { Transcript } from '@/platform/chat/chatService';
import type { Prechat } from '@/platform/liveChat';

export type KeptConversation = Transcript & { prechat?: Prechat; startedUTC: string; endedUTC?: string };

export const seedChat = () => ({ conversations: {} as Record<string, KeptConversation> });
