import { trackEvent } from '@/analytics/dataLayer';
import { Category, DataLayerKeys } from '@/analytics/dataLayerConstants';
import { setTrackingPageData } from '@/analytics/tracking';
import { userProfileSelector } from '@/auth/profile/profileSelectors';
import { instantOf } from '@/platform/dates';
import { debugLog } from '@/platform/reporting/debugLog';
import type { AppThunk } from '@/store/types';

const DAY_MS = 86_400_000;
const homePage = { category: Category.HOMEPAGE, contentGroupName: Category.HOMEPAGE };
const log = debugLog('TrackingActions');

export const popUpIconEvent = (key: string, value: string) =>
  trackEvent(DataLayerKeys.POP_UP_ICON_VIEWED, { category: Category.MOVESSA, [key]: value });

export const completeAwardEvent = (name: string) =>
  trackEvent(DataLayerKeys.AWARD_COMPLETED, {
    category: Category.MOVESSA,
    [DataLayerKeys.AWARD_COMPLETED]: name,
  });

export const trackMemberWeekDays = (): AppThunk => (dispatch, getState) => {
  dispatch(setTrackingPageData(homePage));
  const created = userProfileSelector(getState())?.createdDateUTC;
  if (!created) return log('Error tracking MemberWeekDays @Home, profile`s createdDateUTC is null');
  const days = Math.floor((Date.now() - instantOf(created)) / DAY_MS);
  dispatch(
    trackEvent(DataLayerKeys.MEMBER_WEEK_DAYS, { ...homePage, [DataLayerKeys.MEMBER_WEEK_DAYS]: days }),
  );
};
