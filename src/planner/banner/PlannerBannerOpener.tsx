import { useEffect, useRef } from 'react';
import { useSelector } from 'react-redux';
import { screenIds } from '../../config/screenIds';
import { debugLog } from '../../platform/debugLog';
import { showOverlay } from '../../platform/navigation/moves';
import type { RootState } from '../../store/types';
import type { BannerInfo } from '../plannerNativeSlice';

const log = debugLog('plannerBannerUtil');

export const showPlannerBanner = (bannerInfo: BannerInfo): void => {
  showOverlay(screenIds.PLANNER_BANNER, bannerInfo).catch((error) =>
    log('error showing planner overlay: ', error),
  );
};

/** Stands in the home tab, which stays mounted, and shows each banner that is asked for from then on. */
export const PlannerBannerOpener = () => {
  const bannerInfo = useSelector(({ plannerNative }: RootState) => plannerNative.bannerInfo);
  const seen = useRef(bannerInfo);
  useEffect(() => {
    if (seen.current === bannerInfo) return;
    seen.current = bannerInfo;
    if (bannerInfo.showBanner) showPlannerBanner(bannerInfo);
  }, [bannerInfo]);
  return null;
};
