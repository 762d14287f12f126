import { useEffect, useRef } from 'react';
import { screenIds } from '@/config/screenIds';
import { showOverlay } from '@/navigation/moves';
import { debugLog } from '@/platform/reporting/debugLog';
import { useAppSelector } from '@/store/hooks';
import type { BannerInfo } from '@/ui/banner/bannerActions';

const log = debugLog('plannerBannerUtil');

export const showPlannerBanner = (bannerInfo: BannerInfo): void => {
  showOverlay(screenIds.PLANNER_BANNER, bannerInfo).catch((error) =>
    log('error showing planner overlay: ', error),
  );
};

/** Stands in the home tab, which stays mounted, and shows each banner that is asked for from then on. */
export const PlannerBannerOpener = () => {
  const bannerInfo = useAppSelector(({ plannerNative }) => plannerNative.bannerInfo);
  const seen = useRef(bannerInfo);
  useEffect(() => {
    if (seen.current === bannerInfo) return;
    seen.current = bannerInfo;
    if (bannerInfo.showBanner) showPlannerBanner(bannerInfo);
  }, [bannerInfo]);
  return null;
};
