import { type PlannerAreaType, PlannerAreaTypes } from '@/common/diary/records';
import { BookmarkInteraction } from '@/common/interactions/BookmarkInteraction';
import { ConnectedInteractionToggle } from '@/common/interactions/ConnectedInteractionToggle';
import { InteractionType, RelatedEntityKind } from '@/common/interactions/interactionKinds';
import { ActivityPage } from '../../detail/ActivityPage';
import {
  ActivityDetailPickerContainer,
  type ActivityDetailPickerContainerProps,
} from '../../picker/ActivityDetailPickerContainer';
import { VideoSummary } from './VideoSummary';

export type ActivityVideoDetailProps = Pick<
  ActivityDetailPickerContainerProps,
  'itemToDisplay' | 'handleNavigation'
> & {
  plannerAreaType?: PlannerAreaType;
};

/** A video as an entry of the planner. The item is the video, or an activity that holds a copy of it. */
export const ActivityVideoDetail = ({
  itemToDisplay,
  plannerAreaType,
  handleNavigation,
}: ActivityVideoDetailProps) => {
  const video = itemToDisplay.activityMetadata ?? itemToDisplay;
  const isEdit = plannerAreaType === PlannerAreaTypes.SUMMARY;
  return (
    <ActivityPage
      title={video.title}
      bookmark={
        <ConnectedInteractionToggle
          interactionType={InteractionType.BOOKMARK}
          targetId={String(video.id)}
          targetTitle={video.title}
          targetType={RelatedEntityKind.MOVESSA_VIDEO}
          component={BookmarkInteraction}
          useReachable
        />
      }
      picker={
        <ActivityDetailPickerContainer
          isVideo
          isEdit={isEdit}
          itemToDisplay={isEdit ? itemToDisplay : video}
          handleNavigation={handleNavigation}
        />
      }
    >
      <VideoSummary video={video} />
    </ActivityPage>
  );
};
