import { createSelector } from 'reselect';
import { userAccountSelector } from '@/auth/account/accountSelectors';
import { userProfileSelector } from '@/auth/profile/profileSelectors';
import type { RootState } from '@/store/types';

export const weighInDataSelector = createSelector(
  [
    (state: RootState) => userProfileSelector(state)?.weighInSituation,
    (state: RootState) => userAccountSelector(state)?.timeZoneId,
  ],
  (situation, timeZoneId) => ({
    nextWeighInDay: situation?.nextPossibleWeighInDate,
    weighInDate: situation?.dateOfNextWeighInDay ?? null,
    timeZoneId: timeZoneId ?? '',
    // Null says that there is no weigh-in this week, false that one was begun.
    isCurrentWeighInFinished: situation ? situation.isCurrentWeighInFinished : false,
    isWeighInAllowed: situation?.isWeighInAllowed ?? false,
  }),
);
