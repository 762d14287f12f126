import { useState } from 'react';
import { userIdSelector } from '@/auth/account/accountSelectors';
import { activityTypesCollectionId } from '@/store/collections/collectionIds';
import { makeCollectionSelector } from '@/store/collections/collectionSelector';
import { collectionViewIds } from '@/store/collections/collectionViewIds';
import { entityTypes } from '@/store/entities/entityTypes';
import { useAppSelector } from '@/store/hooks';
import { useLoad } from '@/ui/loading/useLoad';
import { getActivityTypes } from '../types/activityTypeActions';
import { videoSorts } from '../videos/movessaVideoActions';
import { useVideoList } from '../videos/useVideoList';
import { NO_FILTERS } from '../videos/videoFilters';
import { DefaultLimitQuery, SEARCH_TAB_IDS } from './searchConstants';

const { ACTIVITY, VIDEOS } = SEARCH_TAB_IDS;
const limit = DefaultLimitQuery.ACTIVITY_TYPES_SEARCH;
const selectFoundTypes = makeCollectionSelector(entityTypes.SEARCH_PLANNER_ACTIVITY_TYPE);

const getSearchActivityTypes = (query: string, loadMore: boolean) =>
  getActivityTypes({ query }, limit, loadMore, true);

/** A text's results among types and videos, and which of the two is shown. */
export const useSearching = () => {
  const [{ query, turn }, setSearch] = useState({ query: '', turn: 0 });
  const searching = query !== '';

  // The text's own list: a late answer to an earlier search can't take its place.
  const found = useAppSelector((state) =>
    selectFoundTypes(state, {
      collectionId: activityTypesCollectionId({ limit, profileId: userIdSelector(state), query }),
    }),
  );
  const typesLoad = useLoad(() => getSearchActivityTypes(query, false), [query, turn], { when: searching });
  const searchActivities = found.entities.filter((type) => type !== null);
  // An own type that has been deleted since still holds its place.
  const deleted = found.entities.length - searchActivities.length;
  const searchActivitiesTotal = (found.pagination.total ?? 0) - deleted;

  const videoList = useVideoList(
    { query, sort: videoSorts.NEWEST, ...NO_FILTERS },
    collectionViewIds.MOVESSA_VIDEO_PLANNER_SEARCH,
    { when: searching, turn },
  );
  const { videos: searchVideoActivities, total: searchVideoTotal = 0 } = videoList;

  // The member's choice of tab lasts until the results change.
  const results = `${turn} ${searchActivities.length} ${searchVideoTotal}`;
  const [choice, setChoice] = useState<{ results: string; tab: number }>();
  const tabWithResults = searchActivities.length === 0 && searchVideoTotal > 0 ? VIDEOS : ACTIVITY;
  const searchTab = choice?.results === results ? choice.tab : tabWithResults;

  const shown =
    searchTab === VIDEOS
      ? { ...videoList, items: searchVideoActivities }
      : {
          items: searchActivities,
          load: typesLoad,
          hasMore: searchActivities.length < searchActivitiesTotal,
          loadMore: () => getSearchActivityTypes(query, true),
        };

  return {
    searching,
    query,
    searchTab,
    searchActivitiesTotal,
    searchVideoTotal,
    items: shown.items,
    load: shown.load,
    loadMore: shown.hasMore ? () => shown.load.more(shown.loadMore) : undefined,
    selectTab: (tab: number) => setChoice({ results, tab }),
    submit: (text: string) => {
      if (text.trim()) setSearch({ query: text.trim(), turn: turn + 1 });
    },
    cancel: () => setSearch({ query: '', turn }),
  };
};

export type Searching = ReturnType<typeof useSearching>;
