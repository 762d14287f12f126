import { screenIds } from '@/config/screenIds';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { useAppDispatch } from '@/store/hooks';
import { useWrite } from '@/ui/loading/useWrite';
import {
  checkActivitiesInProgress,
  postActivityGoal,
  setAwardExpiredModalDisplayed,
  setCriteriaWarningModalDisplayed,
} from '../goals/plannerActivityAwardsActions';
import { MovessaCardItem, type MovessaCardItemProps } from './MovessaCardItem';

type Props = Pick<MovessaCardItemProps, 'index' | 'item' | 'movessaAwards'> & {
  closeMovessaModal: () => void;
};

export const MovessaCardItemContainer = ({ closeMovessaModal, ...card }: Props) => {
  const dispatch = useAppDispatch();
  const { goToPage } = useLocaleAndNavigation();
  const close = () => {
    // After a failure, too: the start may have arrived, or been made on another phone.
    void dispatch(checkActivitiesInProgress());
    closeMovessaModal();
  };
  const start = useWrite(postActivityGoal, {
    reportAs: 'Error starting an award (MovessaCardItem)',
    onFailed: close,
    onDone: () => {
      close();
      // A start that lies back is not greeted with a warning.
      dispatch(setAwardExpiredModalDisplayed());
      dispatch(setCriteriaWarningModalDisplayed());
      goToPage(screenIds.MOVESSA_AWARD_SUMMARY);
    },
  });
  return <MovessaCardItem {...card} isStarting={start.isPending} onStart={start.run} />;
};
