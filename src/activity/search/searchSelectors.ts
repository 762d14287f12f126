import { createSelector } from 'reselect';
import { collectionViewIds } from '@/store/collections/collectionViewIds';
import { makeCollectionPaginationViewSelector } from '@/store/collections/paginationViews';
import { entityTypes } from '@/store/entities/entityTypes';
import { identityOf, isOwnType } from './searchItems';

const typesView = makeCollectionPaginationViewSelector(
  collectionViewIds.PLANNER_ACTIVITY_TYPES,
  entityTypes.PLANNER_ACTIVITY_TYPE,
);
const recentView = makeCollectionPaginationViewSelector(
  collectionViewIds.RECENT_PLANNER_ACTIVITIES,
  entityTypes.RECENT_PLANNER_ACTIVITY,
);

/** What the search offers while nothing is searched for. */
export const activityListsSelector = createSelector(
  [typesView, recentView],
  ({ entities: types }, { entities: recent }) => {
    const customActivities = types.filter(isOwnType);
    const bookmarkActivities = types.filter(({ favourite }) => favourite);
    const loggable = recent.filter(({ isReadOnly }) => !isReadOnly);
    const identities = loggable.map(identityOf);
    return {
      defaultActivities: [...types].sort(({ title: a = '' }, { title: b = '' }) => a.localeCompare(b)),
      customActivities,
      bookmarkActivities,
      recentActivities: loggable.filter((item, index) => identities.indexOf(identityOf(item)) === index),
      showActivityFilterTabs: [recent, bookmarkActivities, customActivities].some(({ length }) => length > 0),
    };
  },
);
