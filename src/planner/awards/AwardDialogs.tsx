import { AwardModalCardContainer } from '@/activity/awardCards/AwardModalCardContainer';
import { CancelAwardAlert } from '@/activity/awardCards/CancelAwardAlert';
import { MovessaCards } from '@/activity/awardCards/MovessaCards';
import { selectAllAwards } from '@/activity/goals/activitySelectors';
import { cancelActivityGoal } from '@/activity/goals/plannerActivityAwardsActions';
import { getPlannerDayActivity } from '@/common/diary/plannerActivityActions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { TransparentModal } from '@/ui/dialogs/TransparentModal';
import { useWrite } from '@/ui/loading/useWrite';
import type { DayAwards } from './useDayAwards';

/** What the member opens from the day to start, restart or give up an award. */
export const AwardDialogs = ({
  asked,
  currentActivityGoal: goal,
  close,
  activeDay,
}: DayAwards & { activeDay: string }) => {
  const dispatch = useAppDispatch();
  const movessaAwards = useAppSelector(selectAllAwards);
  const cancel = useWrite(cancelActivityGoal, { onDone: close, onFailed: close });
  return (
    <>
      <TransparentModal visible={asked === 'cards'} enableHorizontalScroll onClose={close}>
        <MovessaCards movessaAwards={movessaAwards} closeMovessaModal={close} />
      </TransparentModal>
      {goal && (
        <>
          <TransparentModal visible={asked === 'restart'} enableWhiteBackground onClose={close}>
            <AwardModalCardContainer
              variant="restart"
              item={goal}
              movessaAwards={movessaAwards}
              closeModal={close}
              // Their stars go by the new goal.
              onRestarted={() => void dispatch(getPlannerDayActivity(activeDay, true))}
            />
          </TransparentModal>
          <CancelAwardAlert
            goal={goal}
            visible={asked === 'cancel'}
            isRunning={cancel.isPending}
            onOkPress={() => cancel.run(goal.id)}
            onCancelPress={close}
          />
        </>
      )}
    </>
  );
};
