import { debugLog } from '@/platform/reporting/debugLog';
import { storage } from '@/platform/storage/storage';

const log = debugLog('checkIsFirstTimeLoggingIn');

/** The last member whose first login on this phone has been noted. */
const LAST_MEMBER = '@userid';

let isFirstTimeScreenWanted = false;

export const setShouldShowFirstTimeScreen = (value: boolean): boolean => {
  isFirstTimeScreenWanted = value;
  return value;
};
export const shouldShowFirstTimeScreen = (): boolean => isFirstTimeScreenWanted;

/** Whether this account has never been signed in on this phone, or another one has since. Never rejects. */
export const checkIsFirstTimeLoggingIn = async (userId: string | number | undefined): Promise<boolean> => {
  try {
    if (userId === undefined) throw new Error('There is no account id');
    if ((await storage.get(LAST_MEMBER)) === String(userId)) return false;
    await storage.set(LAST_MEMBER, String(userId));
    return true;
  } catch (error) {
    log('Error checking for first time login', error);
    return false;
  }
};

/** Never rejects. */
export const clearStoredUserId = (): Promise<void> =>
  storage.remove(LAST_MEMBER).catch((error) => log('Error forgetting the last member', error));
