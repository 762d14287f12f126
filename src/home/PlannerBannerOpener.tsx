import { useEffect, useRef } from 'react';
import { useSelector } from 'react-redux';
import { screenIds } from '../config/screenIds';
import type { BannerInfo } from '../planner/plannerNativeSlice';
import { debugLog } from '../platform/debugLog';
import { navigation } from '../platform/navigation/layer';
import type { RootState } from '../store/types';

const log = debugLog('plannerBannerUtil');

/** Lays the banner over whatever is shown; touches beside it reach the screen below. */
export const showPlannerBanner = (bannerInfo: BannerInfo): void => {
  const id = screenIds.PLANNER_BANNER;
  const options = { layout: { backgroundColor: 'transparent' } };
  navigation
    .showOverlay({ component: { id, name: id, passProps: bannerInfo, options } })
    .catch((error) => log('error showing planner overlay: ', error));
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
