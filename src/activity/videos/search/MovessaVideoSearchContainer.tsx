import { useEffect, useState } from 'react';
import { checkIfStridonAwardAwarded } from '@/common/awards/awardActions';
import { collectionViewIds } from '@/store/collections/collectionViewIds';
import { useAppDispatch } from '@/store/hooks';
import { checkAnyExistingCompletedActivities } from '../../activities/appActivityActions';
import { videoSorts } from '../movessaVideoActions';
import { useVideoList } from '../useVideoList';
import type { VideoMasks } from '../videoFilters';
import { MovessaVideoSearch } from './MovessaVideoSearch';

export const MovessaVideoSearchContainer = ({
  activityType = 0,
  movessaLevel = 0,
  segmentDuration = 0,
}: Partial<VideoMasks>) => {
  const dispatch = useAppDispatch();
  const [{ filters, turn }, setSearch] = useState({
    filters: { activityType, movessaLevel, segmentDuration },
    turn: 0,
  });
  const list = useVideoList(
    { query: '', sort: videoSorts.NEWEST, ...filters, isInitialLoad: true },
    collectionViewIds.MOVESSA_VIDEO_SEARCH,
    { turn },
  );
  // Whether a video that is added from here earns the entry award rests on these two.
  useEffect(() => {
    dispatch(checkIfStridonAwardAwarded());
    void dispatch(checkAnyExistingCompletedActivities());
  }, [dispatch]);

  return (
    <MovessaVideoSearch
      list={list}
      filters={filters}
      onFiltersChange={(next) => setSearch((last) => ({ filters: next, turn: last.turn + 1 }))}
    />
  );
};
