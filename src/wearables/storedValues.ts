import { storage } from '@/platform/storage/storage';

export const getStoredValue = async (key: string): Promise<string | null> => (key ? storage.get(key) : null);

export const setStoredValue = async (key: string, value: string): Promise<null> => {
  if (key) await storage.set(key, value);
  return null;
};

/** Holds the end of the latest workout that was read from the member's tracker. */
export const lastActivityKey = (userId: string) => `${userId}-lastActivity`;
