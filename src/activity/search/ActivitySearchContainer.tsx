import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { useBackKey } from '@/navigation/useBackKey';
import { isAndroid } from '@/platform/system/platformFlags';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { checkActivitiesInProgress } from '../goals/plannerActivityAwardsActions';
import { ActivitySearch } from './ActivitySearch';
import { useBrowsing } from './useBrowsing';
import { useSearching } from './useSearching';

export type ActivitySearchScreenProps = {
  /** Opened from the award's summary. */
  fromAward?: boolean;
  reloadAwardActivities?: () => void;
};

export const ActivitySearchContainer = ({ fromAward, reloadAwardActivities }: ActivitySearchScreenProps) => {
  const dispatch = useAppDispatch();
  const { goBack } = useLocaleAndNavigation();
  const isConnected = useAppSelector(({ network }) => network.isConnected);
  const browsing = useBrowsing();
  const search = useSearching();

  useBackKey(isAndroid, () => {
    void dispatch(checkActivitiesInProgress());
    goBack();
  });
  const backToAward = () => {
    goBack();
    reloadAwardActivities?.();
  };

  return (
    <ActivitySearch
      browsing={browsing}
      search={search}
      isConnected={isConnected}
      onBack={fromAward ? backToAward : undefined}
    />
  );
};
