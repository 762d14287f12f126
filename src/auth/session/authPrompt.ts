import { screenIds } from '@/config/screenIds';
import type { ShowModal } from '@/navigation/localeAndNavigation';

/** Asks the signed-in member for the password; `onAuth` runs once it has been accepted. */
export const authPrompt = (showModal: ShowModal<unknown>, onAuth: () => void, pageName: string): void => {
  showModal(screenIds.AUTHENTICATION_PROMPT, { passProps: { onAuth, pageName } });
};
