import { screenIds } from '@/config/screenIds';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { showModal } from '@/navigation/moves';
import { reportAs } from '@/platform/reporting/reportAs';
import type { LoginRedirect } from './WizardFrame';

const failed = reportAs('Error leaving the registration');

/** Each closes the wizard first. What follows opens past the screen's gate, which the closing has just shut. */
export const useWaysOut = ({ redirectToLogin }: LoginRedirect = {}) => {
  const { dismissModal } = useLocaleAndNavigation();
  return {
    toLogin: () => dismissModal(undefined, () => redirectToLogin?.()),
    toContactUs: () =>
      dismissModal(undefined, () => {
        showModal(screenIds.CONTACT_US, { passProps: { isModal: true } }).catch(failed);
      }),
    toRecovery: () =>
      dismissModal(undefined, () => {
        showModal(screenIds.ACCOUNT_RECOVERY, { passProps: { redirectToLogin } }).catch(failed);
      }),
  };
};
