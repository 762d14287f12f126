import { type PlannerAreaType, PlannerAreaTypes } from '@/common/diary/records';
import { BookmarkInteraction } from '@/common/interactions/BookmarkInteraction';
import { ConnectedInteractionToggle } from '@/common/interactions/ConnectedInteractionToggle';
import { InteractionType, RelatedEntityKind } from '@/common/interactions/interactionKinds';
import { screenIds } from '@/config/screenIds';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import type { GoalCheck } from '../activities/records';
import { ActivityDetailPickerContainer } from '../picker/ActivityDetailPickerContainer';
import type { PickerItem } from '../picker/pickerItem';
import { ActivityExplanation } from './ActivityExplanation';
import { ActivityPage } from './ActivityPage';

export type ActivityDetailProps = {
  itemToDisplay: PickerItem & { id: string | number };
  plannerAreaType?: PlannerAreaType;
  isCustomActivity?: boolean;
};

/** One activity, to be added, changed or removed. */
export const ActivityDetail = ({
  itemToDisplay: item,
  plannerAreaType,
  isCustomActivity,
}: ActivityDetailProps) => {
  const { goBack, popTo, showModal } = useLocaleAndNavigation();
  const edit = () =>
    showModal(screenIds.CUSTOM_ACTIVITY, { passProps: { editCustomActivity: true, itemToDisplay: item } });
  // The day screen celebrates.
  const handleNavigation = ({ completed }: GoalCheck, showStridon: boolean) =>
    completed || showStridon ? popTo(screenIds.PLANNER) : goBack();

  return (
    <ActivityPage
      title={item.activityTypeTitle || item.title}
      onEdit={isCustomActivity ? edit : undefined}
      bookmark={
        !item.isReadOnly && (
          <ConnectedInteractionToggle
            interactionType={InteractionType.FAVOURITE}
            targetId={String(item.activityTypeId ?? item.id)}
            targetType={RelatedEntityKind.PLANNER_ACTIVITY}
            component={BookmarkInteraction}
            useReachable
          />
        )
      }
      picker={
        <ActivityDetailPickerContainer
          itemToDisplay={item}
          isEdit={plannerAreaType === PlannerAreaTypes.SUMMARY}
          isCustomActivity={isCustomActivity}
          handleNavigation={handleNavigation}
        />
      }
    >
      <ActivityExplanation item={item} />
    </ActivityPage>
  );
};
