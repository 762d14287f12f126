/*
 * Loads a member's awards and feeds them from the store to the preview, together with the next
 * award and pregnancy flag from the profile. Awards already in the store are drawn at once, while
 * a fresh request runs.
 */
import { userProfileSelector } from '@/auth/profile/profileSelectors';
import type { EntityId } from '@/store/entities/entityActions';
import { useAppSelector } from '@/store/hooks';
import { makeIsLoadingSelector } from '@/store/slices/async';
import { Loaded } from '@/ui/loading/Loaded';
import { useIsAwaited } from '@/ui/loading/useIsAwaited';
import { useLoad } from '@/ui/loading/useLoad';
import { AwardsPreview, type AwardsPreviewProps } from './AwardsPreview';
import { GET_AWARDS, getAllAwards } from './awardActions';
import { awardsSelector } from './awardSelectors';
import { isLearningAward } from './records';

type Props = { userId?: EntityId } & Pick<
  AwardsPreviewProps,
  'isOwnUserProfile' | 'isHomeScreen' | 'isPreview'
>;

const isLoadingSelector = makeIsLoadingSelector(GET_AWARDS);

/**
 * `every` is true for an empty list too, so the waiting view stands in until a club award is there
 * or the load is done.
 */
export const AwardsPreviewContainer = ({ userId, ...embedding }: Props) => {
  const awards = useAppSelector((state) => awardsSelector(state, { userId }));
  const profile = useAppSelector((state) => userProfileSelector(state, { id: userId }));
  const isLoading = useIsAwaited(isLoadingSelector);
  // `getAwards` catches its errors, so a failed request arrives here as the value false and not as
  // a rejection.
  const load = useLoad(() => getAllAwards(userId), []);
  // Until the list has come, nobody can say that there are none.
  if (awards.every(isLearningAward) && load.status !== 'loaded')
    return <Loaded load={load} offline={false} />;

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
