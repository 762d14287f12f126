import { screenIds } from '@/config/screenIds';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { useAppDispatch } from '@/store/hooks';
import { useWrite } from '@/ui/loading/useWrite';
import {
  cancelActivityGoal,
  checkActivitiesInProgress,
  postActivityGoal,
} from '../goals/plannerActivityAwardsActions';
import type { ActivityGoal } from '../goals/records';

/**
 * What `AwardModalCard` does. It stands outside the card, so that a card opened again knows what is under way.
 * `closeCard` is to leave other dialogs alone, as the answer may come late.
 */
export const useAwardChange = (item: ActivityGoal, closeCard: () => void, onRestarted: () => void) => {
  const dispatch = useAppDispatch();
  const { popTo } = useLocaleAndNavigation();
  // The new goal may take the owner away, so what follows is part of the write.
  const restart = useWrite(
    (startDateUTC: string) =>
      dispatch(
        postActivityGoal({ activityGoalType: item.activityGoalType, startDateUTC, restartGoalId: item.id }),
      ).then(() => {
        closeCard();
        onRestarted();
      }),
    {
      reportAs: 'Error restarting an award (AwardModalCard)',
      onFailed: () => {
        // An earlier try may have arrived.
        void dispatch(checkActivitiesInProgress());
        closeCard();
      },
    },
  );
  // Sent whether or not the move is let through: the expired card has no other way out.
  const cancel = useWrite(() => {
    popTo(screenIds.PLANNER);
    return cancelActivityGoal(item.id);
  });
  const running = restart.isPending ? restart : cancel;

  return {
    running: restart.isPending ? 'restart' : cancel.isPending ? 'cancel' : undefined,
    isOverdue: running.isPending && !running.mustWait,
    restartAward: restart.run,
    cancelAward: cancel.run,
  } as const;
};
