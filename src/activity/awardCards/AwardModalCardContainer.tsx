import { screenIds } from '@/config/screenIds';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { useAppDispatch } from '@/store/hooks';
import { useWrite } from '@/ui/loading/useWrite';
import {
  cancelActivityGoal,
  checkActivitiesInProgress,
  postActivityGoal,
} from '../goals/plannerActivityAwardsActions';
import { AwardModalCard, type AwardModalCardProps } from './AwardModalCard';

type Props = Pick<AwardModalCardProps, 'variant' | 'item' | 'movessaAwards' | 'closeModal'> & {
  onRestarted?: () => void;
};

export const AwardModalCardContainer = ({ onRestarted, ...card }: Props) => {
  const dispatch = useAppDispatch();
  const { popTo } = useLocaleAndNavigation();
  const { item, closeModal } = card;

  // The new goal may take this card away, so what follows is part of the write.
  const restart = useWrite(
    (startDateUTC: string) =>
      dispatch(
        postActivityGoal({ activityGoalType: item.activityGoalType, startDateUTC, restartGoalId: item.id }),
      ).then(() => {
        closeModal();
        onRestarted?.();
      }),
    {
      reportAs: 'Error restarting an award (AwardModalCard)',
      onFailed: () => {
        // An earlier try may have arrived.
        void dispatch(checkActivitiesInProgress());
        closeModal();
      },
    },
  );
  // Sent whether or not the move is let through: the expired card has no other way out.
  const cancel = useWrite(() => {
    popTo(screenIds.PLANNER);
    return cancelActivityGoal(item.id);
  });

  return (
    <AwardModalCard
      {...card}
      running={restart.isPending ? 'restart' : cancel.isPending ? 'cancel' : undefined}
      restartAward={restart.run}
      cancelAward={cancel.run}
    />
  );
};
