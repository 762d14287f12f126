import { AppRecordingScreenNames } from '@/analytics/recordingScreenNames';
import { screenIds } from '@/config/screenIds';
import type { GoToPage } from '@/navigation/localeAndNavigation';
import type { MovessaVideo } from './records';

/** What the video screens hand each other. */
export type VideoTrail = {
  /** Where the member returns once a video is added to the planner. */
  pageToPopTo?: string;
  /** Opens the cool-downs from the screen on which the member began. */
  navigateToCoolDowns?: () => void;
  /** The member is in the middle of planning a video, so none can be added. */
  fromPlannedActivity?: boolean;
};

export const openVideoDetail = (
  goToPage: GoToPage,
  { id, title = '' }: MovessaVideo,
  trail: VideoTrail,
  recordingName: string = AppRecordingScreenNames.MOVESSA_VIDEO,
) =>
  goToPage(screenIds.MOVESSA_VIDEO_DETAIL, {
    passProps: { id, ...trail, recordingScreenName: `${recordingName} - ${title}` },
  });
