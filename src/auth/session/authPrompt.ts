import { screenIds } from '@/config/screenIds';
import type { ShowModal } from '@/navigation/localeAndNavigation';
import { reportAs } from '@/platform/reporting/reportAs';

/** Asks the signed-in member for the password; `onAuth` runs once it has been accepted. */
export const authPrompt = (showModal: ShowModal<unknown>, onAuth: () => void, pageName: string): void => {
  const shown = showModal(screenIds.AUTHENTICATION_PROMPT, { passProps: { onAuth, pageName } });
  Promise.resolve(shown).catch(reportAs('Error asking for the password'));
};
