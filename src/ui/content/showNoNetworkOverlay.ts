import { screenIds } from '../../config/screenIds';
import { captureErrorReport } from '../../platform/crashReporter';
import { navigation } from '../../platform/navigation/layer';

/** Lays the offline banner over whatever is shown; touches beside it reach the screen below. */
export const showNoNetworkOverlay = (): void => {
  const id = screenIds.NO_NETWORK_BANNER;
  navigation
    .showOverlay({ component: { id, name: id, options: { layout: { backgroundColor: 'transparent' } } } })
    .catch((errorObject) =>
      captureErrorReport({ errorMessage: 'error showing network error overlay', errorObject }),
    );
};
