import { storage } from '@/platform/storage/storage';

export const getStoredValue = async (key: string): Promise<string | null> => (key ? storage.get(key) : null);

export const setStoredValue = async (key: string, value: string): Promise<null> => {
  if (key) await storage.set(key, value);
  return null;
};

/** Holds the latest end of a workout that was read from the member's tracker. */
export const lastActivityKey = (userId: string) => `${userId}-lastActivity`;

export const noteLastEnd = async (userId: string, ends: number[]): Promise<void> => {
  if (ends.length > 0)
    await setStoredValue(lastActivityKey(userId), new Date(Math.max(...ends)).toISOString());
};
