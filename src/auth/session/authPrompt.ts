import { type ScreenId, screenIds } from '@/config/screenIds';
import type { PageOptions } from '@/navigation/localeAndNavigation';

/** Asks the signed-in member for the password; `onAuth` runs once it has been accepted. */
export const authPrompt = (
  showModal: (screenId: ScreenId, options: PageOptions) => unknown,
  onAuth: () => void,
  pageName: string,
): void => {
  showModal(screenIds.AUTHENTICATION_PROMPT, { passProps: { onAuth, pageName } });
};
