/*
 * Remembers for each member the day of the last e-mail reminder.
 */
import { dayjs } from '@/platform/dates';
import { storage } from '@/platform/storage/storage';

/**
 * Joins the first and last four characters; short ids overlap, so '10017' gives '10010017'.
 */
const splitUserId = (userId: string) => userId.slice(0, 4) + userId.slice(-4);
const keyOf = (shortId: string) => `VERIFY_EMAIL_DATES${shortId}`;
const getLastSeenModalDateForId = (shortId: string) => storage.get(keyOf(shortId));
const setLastSeenDateForId = (date: string, shortId: string) => storage.set(keyOf(shortId), date);

/** Says yes once in a calendar day. */
export const shouldShowConfirmEmailModalToday = async (userId: string): Promise<boolean> => {
  const shortId = splitUserId(String(userId));
  const today = dayjs().format('YYYY-MM-DD');
  const lastSeen = await getLastSeenModalDateForId(shortId);
  // Dates in this format sort as text, so a stored day later than today also says no.
  if (lastSeen && lastSeen >= today) return false;
  // Asking uses up the day, whether or not the prompt is then shown.
  await setLastSeenDateForId(today, shortId);
  return true;
};
