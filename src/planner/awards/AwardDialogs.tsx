import { AwardModalCard } from '@/activity/awardCards/AwardModalCard';
import { CancelAwardAlert } from '@/activity/awardCards/CancelAwardAlert';
import { MovessaCards } from '@/activity/awardCards/MovessaCards';
import { useAwardChange } from '@/activity/awardCards/useAwardChange';
import { selectAllAwards } from '@/activity/goals/activitySelectors';
import { cancelActivityGoal } from '@/activity/goals/plannerActivityAwardsActions';
import type { ActivityGoal } from '@/activity/goals/records';
import { getPlannerDayActivity } from '@/common/diary/plannerActivityActions';
import { useAppearance } from '@/navigation/appearance';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { TransparentModal } from '@/ui/dialogs/TransparentModal';
import { useLatest } from '@/ui/loading/useAttempt';
import { useWrite } from '@/ui/loading/useWrite';
import type { DayAwards } from './useDayAwards';

type Props = Pick<DayAwards, 'asked' | 'close'> & { activeDay: string };

const DialogsOfGoal = ({ goal, asked, close, activeDay }: Props & { goal: ActivityGoal }) => {
  const dispatch = useAppDispatch();
  const movessaAwards = useAppSelector(selectAllAwards);
  // Their stars go by the new goal.
  const reloadStars = () => void dispatch(getPlannerDayActivity(activeDay, true));
  const nowAsked = useLatest(asked);
  const closeIfAsked = (dialog: Props['asked']) => () => nowAsked.current === dialog && close();
  const change = useAwardChange(goal, closeIfAsked('restart'), reloadStars);
  // With the goal this component goes, so closing is part of the write.
  const cancel = useWrite(() => dispatch(cancelActivityGoal(goal.id)).finally(closeIfAsked('cancel')));
  return (
    <>
      <TransparentModal visible={asked === 'restart'} enableWhiteBackground onClose={close}>
        <AwardModalCard
          {...change}
          variant="restart"
          item={goal}
          movessaAwards={movessaAwards}
          closeModal={close}
        />
      </TransparentModal>
      <CancelAwardAlert
        goal={goal}
        visible={asked === 'cancel'}
        isRunning={cancel.isPending}
        onOkPress={cancel.run}
        onCancelPress={close}
      />
    </>
  );
};

/** What the member opens from the day to start, restart or give up an award. */
export const AwardDialogs = ({
  currentActivityGoal: goal,
  ...dialogs
}: DayAwards & { activeDay: string }) => {
  const movessaAwards = useAppSelector(selectAllAwards);
  // The start that they asked for may have been answered while another screen lay over them.
  useAppearance(() => {
    if (goal && dialogs.asked === 'cards') dialogs.close();
  });
  return (
    <>
      <TransparentModal visible={dialogs.asked === 'cards'} enableHorizontalScroll onClose={dialogs.close}>
        <MovessaCards movessaAwards={movessaAwards} closeMovessaModal={dialogs.close} />
      </TransparentModal>
      {goal && <DialogsOfGoal {...dialogs} goal={goal} />}
    </>
  );
};
