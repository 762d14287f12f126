import { dayjs } from '@/platform/dates';
import { storage } from '@/platform/storage/storage';

const splitUserId = (userId: string) => userId.slice(0, 4) + userId.slice(-4);

/** Says yes once in a calendar day. */
export const shouldShowConfirmEmailModalToday = async (userId: string): Promise<boolean> => {
  const key = `VERIFY_EMAIL_DATES${splitUserId(String(userId))}`;
  const today = dayjs().format('YYYY-MM-DD');
  const lastSeen = await storage.get(key);
  if (lastSeen && lastSeen >= today) return false;
  await storage.set(key, today);
  return true;
};
