import { createSelector } from 'reselect';
import { userAccountSelector } from '@/auth/account/accountSelectors';
import { userProfileSelector } from '@/auth/profile/profileSelectors';
import { instantOf } from '@/platform/dates';
import { collectionIds } from '@/store/collections/collectionIds';
import { recordsOf } from '@/store/entities/entitiesReducer';
import type { RootState } from '@/store/types';
import type { NotificationRecord } from './records';

/** Newest first, each with the member's own record of the award that it tells of. */
export const createNotificationAwardFullSelector = createSelector(
  [({ entities }: RootState) => entities.notification, ({ entities }: RootState) => entities.award],
  (notifications, awards) =>
    recordsOf(notifications)
      .sort(
        (a, b) => instantOf(b.createdDateUTC) - instantOf(a.createdDateUTC) || Number(b.id) - Number(a.id),
      )
      .map((notification): NotificationRecord => {
        const award = notification.award && awards?.[notification.award.id];
        return award ? { ...notification, award: { ...award, id: award.type.id } } : notification;
      }),
);

export const showLoadMoreSelector = ({ collections }: RootState) => {
  const held = collections[collectionIds.NOTIFICATIONS];
  // The total also counts those that have come since the first page, which paging never reaches.
  return Boolean(held && !held.pagination.atEnd && held.refs.length < (held.pagination.total ?? 0));
};

export const weighInFactsSelector = createSelector(
  [
    (state: RootState) => userProfileSelector(state)?.weighInSituation,
    (state: RootState) => userAccountSelector(state)?.timeZoneId,
    (state: RootState) => state.weighIn.savedWeighIn,
  ],
  (situation, timeZoneId, savedWeighIn) => ({
    weighInDate: situation?.nextPossibleWeighInDate,
    isWeighInAllowed: situation?.isWeighInAllowed,
    isCurrentWeighInFinished: situation?.isCurrentWeighInFinished,
    timeZoneId,
    savedWeighIn,
  }),
);
