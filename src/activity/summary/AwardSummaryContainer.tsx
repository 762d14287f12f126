import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { screenIds } from '@/config/screenIds';
import { useAppearance } from '@/navigation/appearance';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { dayjs } from '@/platform/dates';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { PageHeaderContainer } from '@/ui/header/PageHeaderContainer';
import { PageHeaderButtonType, PageHeaderType } from '@/ui/header/pageHeaderTypes';
import { useLoad } from '@/ui/loading/useLoad';
import { useWrite } from '@/ui/loading/useWrite';
import { appTheme } from '@/ui/theme/appTheme';
import { getActivitiesForActivityGoal } from '../activities/appActivityActions';
import { popUpIconEvent } from '../goals/activityAwardTrackingActions';
import { selectAllAwards, shownAwardSelector } from '../goals/activitySelectors';
import { awardActivitiesSelector } from '../goals/awardSelectors';
import {
  cancelActivityGoal,
  checkActivitiesInProgress,
  setAwardExpiredModalDisplayed,
  setCriteriaWarningModalDisplayed,
} from '../goals/plannerActivityAwardsActions';
import type { ActivityGoal } from '../goals/records';
import { AwardSummary, type SummaryCard } from './AwardSummary';

const SummaryOfGoal = ({ goal }: { goal: ActivityGoal }) => {
  const dispatch = useAppDispatch();
  const { goToPage, popTo } = useLocaleAndNavigation();
  const [openedAt] = useState(() => dayjs());
  const expiredShownAt = useAppSelector(({ planner }) => planner.awardExpiredModalDisplayed);

  const load = useLoad(() => getActivitiesForActivityGoal(goal.id), [goal.id]);
  useAppearance(() => load.status !== 'loading' && load.refresh());
  // The check after the winning tick may have failed.
  useEffect(() => void dispatch(checkActivitiesInProgress()), [dispatch]);
  // The activities are read anew as the screen comes back into view.
  const reloadAwardActivities = () => void dispatch(checkActivitiesInProgress());

  // With the goal this component may go, so leaving is part of the write.
  const cancel = useWrite(() =>
    dispatch(cancelActivityGoal(goal.id)).finally(() => popTo(screenIds.PLANNER)),
  );

  const onCardClosed = (card: SummaryCard) => {
    if (card === 'expired') dispatch(setAwardExpiredModalDisplayed());
    if (card === 'criteriaWarning') dispatch(setCriteriaWarningModalDisplayed());
    void dispatch(checkActivitiesInProgress());
  };

  return (
    <AwardSummary
      currentActivityGoal={goal}
      awardActivities={useAppSelector(awardActivitiesSelector)}
      load={load}
      movessaAwards={useAppSelector(selectAllAwards)}
      showAwardExpiredModal={!expiredShownAt || openedAt.isAfter(expiredShownAt, 'day')}
      showCriteriaWarningModal={useAppSelector(({ planner }) => !planner.criteriaWarningModalDisplayed)}
      isCancelling={cancel.isPending}
      onCancelAward={cancel.run}
      onAddActivity={() =>
        goToPage(screenIds.ACTIVITY_SEARCH, { passProps: { fromAward: true, reloadAwardActivities } })
      }
      onCardClosed={onCardClosed}
      popUpIconEvent={(key, value) => dispatch(popUpIconEvent(key, value))}
    />
  );
};

export const AwardSummaryContainer = () => {
  const goal = useAppSelector(shownAwardSelector);
  if (goal) return <SummaryOfGoal goal={goal} />;
  // It has been given up, here or on another phone: only the way back is left.
  return (
    <View style={appTheme.baseStyle.pageContainer}>
      <PageHeaderContainer type={PageHeaderType.TAB_PAGE} leftButtonType={PageHeaderButtonType.BACK} />
    </View>
  );
};
