import type { FeatureScreens, PropsOf } from '@/navigation/screens';
import { ActivityDetailContainer } from './detail/ActivityDetailContainer';
import { CustomActivityWithLocale } from './own/CustomActivityWithLocale';
import { ActivityBookmarksContainer } from './search/ActivityBookmarksContainer';
import { ActivitySearchContainer, type ActivitySearchScreenProps } from './search/ActivitySearchContainer';
import { AwardSummaryContainer } from './summary/AwardSummaryContainer';
import { MovessaCoolDownListContainer } from './videos/coolDowns/MovessaCoolDownListContainer';
import { Disclaimer } from './videos/detail/Disclaimer';
import {
  MovessaVideoDetailContainer,
  type VideoDetailScreenProps,
} from './videos/detail/MovessaVideoDetailContainer';
import { MovessaVideoFilters } from './videos/filters/MovessaVideoFilters';
import { MovessaHubContainer } from './videos/hub/MovessaHubContainer';
import {
  ActivityVideoDetailContainer,
  type ActivityVideoScreenProps,
} from './videos/planned/ActivityVideoDetailContainer';
import { MovessaVideoSearchContainer } from './videos/search/MovessaVideoSearchContainer';

declare module '@/navigation/screens' {
  interface Screens {
    ACTIVITY_SEARCH: ActivitySearchScreenProps;
    ACTIVITY_DETAIL: PropsOf<typeof ActivityDetailContainer>;
    CUSTOM_ACTIVITY: PropsOf<typeof CustomActivityWithLocale>;
    ACTIVITY_BOOKMARKS: PropsOf<typeof ActivityBookmarksContainer>;
    ACTIVITY_VIDEO_DETAIL: ActivityVideoScreenProps;
    MOVESSA_AWARD_SUMMARY: PropsOf<typeof AwardSummaryContainer>;
    MOVESSA_HUB: PropsOf<typeof MovessaHubContainer>;
    MOVESSA_VIDEO_FILTERS: PropsOf<typeof MovessaVideoFilters>;
    MOVESSA_VIDEO_SEARCH: PropsOf<typeof MovessaVideoSearchContainer>;
    MOVESSA_VIDEO_DETAIL: VideoDetailScreenProps;
    MOVESSA_COOL_DOWN_LIST: PropsOf<typeof MovessaCoolDownListContainer>;
    DISCLAIMER: PropsOf<typeof Disclaimer>;
  }
}

export const screens: FeatureScreens<'activity'> = {
  ACTIVITY_SEARCH: ActivitySearchContainer,
  ACTIVITY_DETAIL: ActivityDetailContainer,
  CUSTOM_ACTIVITY: CustomActivityWithLocale,
  ACTIVITY_BOOKMARKS: ActivityBookmarksContainer,
  ACTIVITY_VIDEO_DETAIL: ActivityVideoDetailContainer,
  MOVESSA_AWARD_SUMMARY: AwardSummaryContainer,
  MOVESSA_HUB: MovessaHubContainer,
  MOVESSA_VIDEO_FILTERS: MovessaVideoFilters,
  MOVESSA_VIDEO_SEARCH: MovessaVideoSearchContainer,
  MOVESSA_VIDEO_DETAIL: MovessaVideoDetailContainer,
  MOVESSA_COOL_DOWN_LIST: MovessaCoolDownListContainer,
  DISCLAIMER: Disclaimer,
};
