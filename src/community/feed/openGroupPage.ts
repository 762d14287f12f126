import { AppRecordingScreenNames } from '@/analytics/recordingScreenNames';
import type { CommunityGroup } from '@/common/tiles/posts/records';
import { screenIds } from '@/config/screenIds';
import type { GoToPage } from '@/navigation/localeAndNavigation';

export const openGroupPage = (goToPage: GoToPage, { id, name }: CommunityGroup) =>
  goToPage(screenIds.COMMUNITY_GROUP, {
    passProps: { id, recordingScreenName: `${AppRecordingScreenNames.COMMUNITY_GROUP_SCREEN} - ${name}` },
  });
