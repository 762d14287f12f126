import { screenIds } from '@/config/screenIds';
import { showOverlay } from '@/navigation/moves';
import { reportAs } from '@/platform/reporting/reportAs';

/** Says over whatever is shown that the phone is offline. */
export const showNoNetworkOverlay = (): void => {
  showOverlay(screenIds.NO_NETWORK_BANNER).catch(reportAs('error showing network error overlay'));
};
