import type { FeatureScreens, PropsOf, UnsettledProps } from '@/navigation/screens';
import { NotHereYet } from '@/ui/loading/NotHereYet';
import { ActivityDetailContainer } from './detail/ActivityDetailContainer';
import { CustomActivityWithLocale } from './own/CustomActivityWithLocale';

declare module '@/navigation/screens' {
  interface Screens {
    ACTIVITY_SEARCH: UnsettledProps;
    ACTIVITY_DETAIL: PropsOf<typeof ActivityDetailContainer>;
    CUSTOM_ACTIVITY: PropsOf<typeof CustomActivityWithLocale>;
    ACTIVITY_BOOKMARKS: UnsettledProps;
    ACTIVITY_VIDEO_DETAIL: UnsettledProps;
    MOVESSA_AWARD_SUMMARY: UnsettledProps;
    MOVESSA_HUB: UnsettledProps;
    MOVESSA_VIDEO_FILTERS: UnsettledProps;
    MOVESSA_VIDEO_SEARCH: UnsettledProps;
    MOVESSA_VIDEO_DETAIL: UnsettledProps;
    MOVESSA_COOL_DOWN_LIST: UnsettledProps;
    DISCLAIMER: UnsettledProps;
  }
}

export const screens: FeatureScreens<'activity'> = {
  ACTIVITY_SEARCH: NotHereYet,
  ACTIVITY_DETAIL: ActivityDetailContainer,
  CUSTOM_ACTIVITY: CustomActivityWithLocale,
  ACTIVITY_BOOKMARKS: NotHereYet,
  ACTIVITY_VIDEO_DETAIL: NotHereYet,
  MOVESSA_AWARD_SUMMARY: NotHereYet,
  MOVESSA_HUB: NotHereYet,
  MOVESSA_VIDEO_FILTERS: NotHereYet,
  MOVESSA_VIDEO_SEARCH: NotHereYet,
  MOVESSA_VIDEO_DETAIL: NotHereYet,
  MOVESSA_COOL_DOWN_LIST: NotHereYet,
  DISCLAIMER: NotHereYet,
};
