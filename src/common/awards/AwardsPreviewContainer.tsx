import { userProfileSelector } from '@/auth/profile/profileSelectors';
import type { EntityId } from '@/store/entities/entityActions';
import { useAppSelector } from '@/store/hooks';
import { makeIsLoadingSelector } from '@/store/slices/async';
import { useLoad } from '@/ui/loading/useLoad';
import { AwardsPreview, type AwardsPreviewProps } from './AwardsPreview';
import { GET_AWARDS, getAllAwards } from './awardActions';
import { awardsSelector } from './awardSelectors';

type Props = { userId?: EntityId } & Pick<
  AwardsPreviewProps,
  'isOwnUserProfile' | 'isHomeScreen' | 'isPreview'
>;

const isLoadingSelector = makeIsLoadingSelector(GET_AWARDS);

export const AwardsPreviewContainer = ({ userId, ...embedding }: Props) => {
  const awards = useAppSelector((state) => awardsSelector(state, { userId }));
  const profile = useAppSelector((state) => userProfileSelector(state, { id: userId }));
  const isLoading = useAppSelector(isLoadingSelector);
  useLoad(() => getAllAwards(userId), []);

  return (
    <AwardsPreview
      {...embedding}
      awards={awards}
      nextAward={profile?.weighInSituation?.nextPossibleAward}
      isPregnant={profile?.isPregnant}
      isLoading={isLoading}
    />
  );
};
