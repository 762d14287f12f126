import { useEffect, useRef, useState } from 'react';
import { setIfTheMemberHasAnyCompletedAwards } from '@/activity/activities/appActivityActions';
import { MovessaSuccessModal } from '@/activity/awardCards/MovessaSuccessModal';
import { StridonAwardModal } from '@/activity/awardCards/StridonAwardModal';
import { completeAwardEvent, popUpIconEvent } from '@/activity/goals/activityAwardTrackingActions';
import { achievedAwardSelector, selectAllAwards } from '@/activity/goals/activitySelectors';
import { announcedTypeOf } from '@/activity/goals/pastAwards';
import { ActivityGoalTypeStrings } from '@/activity/goals/records';
import { DataLayerKeys } from '@/analytics/dataLayerConstants';
import { checkIfStridonAwardAwarded, getAwards } from '@/common/awards/awardActions';
import { ActivityAwardKinds } from '@/common/diary/plannerNativeSlice';
import { useIsInView } from '@/navigation/appearance';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import type { RootState } from '@/store/types';
import { TransparentModal } from '@/ui/dialogs/TransparentModal';

/** The entry award, or a goal's type. */
type Gift = 'stridon' | number;

/** After a restart of the app, a goal's award waits for its record. */
export const awardToGiftSelector = (state: RootState): Gift | undefined => {
  const hasAwardToGift = state.plannerNative.hasAnyCompletedActivityAwards;
  if (hasAwardToGift === ActivityAwardKinds.MOVESSA_MOVER_AWARD) return 'stridon';
  const latestActivityGoal = achievedAwardSelector(state);
  return hasAwardToGift === ActivityAwardKinds.MOVESSA_AWARD && latestActivityGoal
    ? announcedTypeOf(latestActivityGoal, selectAllAwards(state))
    : undefined;
};

type AwardCelebrationProps = {
  /** Nothing else lies over the day. */
  isFree: boolean;
  onMovessaStart: () => void;
  onModalShow: () => void;
  onModalHide: () => void;
};

/** Congratulates once on a new award, as soon as the member is there to see it. */
export const AwardCelebration = ({
  isFree,
  onMovessaStart,
  onModalShow,
  onModalHide,
}: AwardCelebrationProps) => {
  const dispatch = useAppDispatch();
  const due = useAppSelector(awardToGiftSelector);
  const [shown, setShown] = useState<Gift>();
  const canShow = useIsInView() && isFree && shown === undefined;
  const areCardsPending = useRef(false);

  useEffect(() => {
    if (due === undefined || !canShow) return;
    setShown(due);
    onModalShow();
    dispatch(setIfTheMemberHasAnyCompletedAwards(null));
    dispatch(checkIfStridonAwardAwarded());
    void dispatch(getAwards());
    const name = due !== 'stridon' && ActivityGoalTypeStrings[due];
    if (!name) return;
    dispatch(popUpIconEvent(DataLayerKeys.AWARD_COMPLETED_POP_UP, `${name} Award`));
    dispatch(completeAwardEvent(`${name} Award`));
  }, [due, canShow, onModalShow, dispatch]);

  const close = () => setShown(undefined);
  const openCards = () => {
    areCardsPending.current = true;
    close();
  };

  return (
    <TransparentModal
      visible={shown !== undefined}
      enableWhiteBackground
      onClose={shown === 'stridon' ? undefined : close}
      // An iPhone shows no modal while another is still leaving.
      onModalHide={() => {
        if (areCardsPending.current) onMovessaStart();
        areCardsPending.current = false;
        onModalHide();
      }}
    >
      {shown === 'stridon' && <StridonAwardModal close={close} />}
      {typeof shown === 'number' && <MovessaSuccessModal activityGoalType={shown} openCards={openCards} />}
    </TransparentModal>
  );
};
