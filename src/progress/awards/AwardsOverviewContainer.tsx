import { useEffect } from 'react';
import { GET_AWARDS, getAllAwards, updateAwardTab } from '@/common/awards/awardActions';
import { getTabByType, tabs } from '@/common/awards/awardCatalogue';
import { awardsSelector } from '@/common/awards/awardSelectors';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { makeIsLoadingSelector } from '@/store/slices/async';
import { useIsAwaited } from '@/ui/loading/useIsAwaited';
import { useLoad } from '@/ui/loading/useLoad';
import { AwardsOverview } from './AwardsOverview';

const isLoadingSelector = makeIsLoadingSelector(GET_AWARDS);

/** Always the signed-in member's awards. */
export const AwardsOverviewContainer = () => {
  const dispatch = useAppDispatch();
  const awards = useAppSelector((state) => awardsSelector(state));
  const tabId = useAppSelector((state) => getTabByType(state.awards.awardType));
  const isLoading = useIsAwaited(isLoadingSelector);
  const load = useLoad(() => getAllAwards(), []);
  // The previews go by the same tab.
  useEffect(() => () => void dispatch(updateAwardTab(null)), [dispatch]);

  return (
    <AwardsOverview
      awards={awards}
      isLoading={isLoading}
      load={load}
      tabId={tabId}
      updateQuery={(query) => dispatch(updateAwardTab(tabs[query.tabId]?.type ?? null))}
    />
  );
};
