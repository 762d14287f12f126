import { userAccountSelector, userIdSelector } from '@/auth/account/accountSelectors';
import { userProfileSelector } from '@/auth/profile/profileSelectors';
import { UnitSystem } from '@/config/unitSystem';
import { getEntity } from '@/store/entities/entitiesReducer';
import type { EntityId } from '@/store/entities/entityActions';
import { entityTypes } from '@/store/entities/entityTypes';
import { useAppSelector } from '@/store/hooks';
import { progressFiguresOf } from './progressFigures';
import { type Embedding, WeightProgress } from './WeightProgress';

/** Without a `userId`, the signed-in member's. The screen around it loads the profile and the account. */
export const WeightProgressContainer = ({ userId, ...embedding }: Embedding & { userId?: EntityId }) => {
  const profile = useAppSelector((state) => userProfileSelector(state, { id: userId }));
  const weightUnit = useAppSelector((state) => {
    const id = userIdSelector(state, { id: userId });
    const account = id ? getEntity(state.entities, entityTypes.ACCOUNT, id) : undefined;
    // Another member's unit may not be sent.
    const unit = account?.weightUnit ?? userAccountSelector(state)?.weightUnit;
    return unit === UnitSystem.METRIC ? UnitSystem.METRIC : UnitSystem.IMPERIAL;
  });
  return (
    <WeightProgress
      {...embedding}
      {...progressFiguresOf(profile)}
      weightUnit={weightUnit}
      isPregnant={profile?.isPregnant}
    />
  );
};
