import { useEffect } from 'react';
import { screenIds } from '@/config/screenIds';
import { navigation } from '@/navigation/layer';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { lockToLandscape, lockToPortrait } from '@/platform/display/orientation';
import { reportAs } from '@/platform/reporting/reportAs';
import { isAndroid } from '@/platform/system/platformFlags';
import { useAppDispatch } from '@/store/hooks';
import { getUserFullWeighInHistory } from '../weighInActions';

/** Either opens the weigh-in as a modal. */
export type WeighInOrigin = { fromNotifications?: boolean; fromProgressChart?: boolean };

/** The phone has begun to turn before the chart comes into view. */
const TURNING_TIME = isAndroid ? 100 : 150;

/** The way back to where the weigh-in was opened. The chart lies on its side; the weigh-in stands upright. */
export const useCloseWeighIn = ({ fromNotifications, fromProgressChart }: WeighInOrigin) => {
  const { goBack, dismissModal } = useLocaleAndNavigation();
  const dispatch = useAppDispatch();
  useEffect(() => {
    if (fromProgressChart && !isAndroid) lockToPortrait();
  }, [fromProgressChart]);

  return () => {
    if (fromNotifications) return dismissModal();
    if (!fromProgressChart) return goBack();
    dispatch(getUserFullWeighInHistory()).catch(reportAs('Error reloading the weigh-in history'));
    if (isAndroid) {
      navigation
        .mergeOptions(screenIds.PROGRESS_CHART, { layout: { orientation: 'landscape' } })
        .catch(reportAs('Error turning the chart'));
    } else lockToLandscape();
    setTimeout(() => dismissModal(), TURNING_TIME);
  };
};
