import { createSelector } from 'reselect';
import { userIdSelector } from '@/auth/account/accountSelectors';
import { awardsCollectionId } from '@/store/collections/collectionIds';
import { makeCollectionSelector } from '@/store/collections/collectionSelector';
import type { EntityId } from '@/store/entities/entityActions';
import { entityTypes } from '@/store/entities/entityTypes';
import type { RootState } from '@/store/types';
import { AwardType, awardCollection } from './awardCatalogue';
import type { HeldAward } from './records';

/** Without an id, the signed-in member's. */
type Whose = { userId?: EntityId | null };

export const awardsCollectionSelector = makeCollectionSelector(entityTypes.AWARD);

const memberOf = (state: RootState, whose?: Whose) => String(whose?.userId || userIdSelector(state));

const listedAwards = (state: RootState, whose?: Whose) =>
  awardsCollectionSelector(state, { collectionId: awardsCollectionId({ userId: memberOf(state, whose) }) })
    .entities;

/** Those in the store are the signed-in member's, and adorn nobody else. */
const learningAwards = (state: RootState, whose?: Whose) =>
  memberOf(state, whose) === userIdSelector(state) ? state.awards.learningAwards?.data : undefined;

/** The awards of the open tab in the service's order, those for learning last. */
export const awardsSelector = createSelector(
  [listedAwards, (state: RootState) => state.awards.awardType, learningAwards],
  (listed, type, learnt = []): HeldAward[] => [
    ...listed
      .filter((award) => award !== null)
      .filter((award) => type === null || awardCollection[type].includes(award.type.id)),
    ...(type === null || type === AwardType.NORMAL ? learnt : []),
  ],
);
