import { useState } from 'react';
import { checkIfStridonAwardAwarded } from '@/common/awards/awardActions';
import { collectionViewIds } from '@/store/collections/collectionViewIds';
import { useLoad } from '@/ui/loading/useLoad';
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
  const [{ filters, turn }, setSearch] = useState({ filters: { activityType, movessaLevel, segmentDuration }, turn: 0 });
  const list = useVideoList(
    { query: '', sort: videoSorts.NEWEST, ...filters, isInitialLoad: true },
    collectionViewIds.MOVESSA_VIDEO_SEARCH,
    { turn },
  );
  // Whether a video that is added from here earns the entry award rests on these two.
  useLoad(() => checkIfStridonAwardAwarded(), []);
  useLoad(() => checkAnyExistingCompletedActivities(), []);

  return (
    <MovessaVideoSearch
      list={list}
      filters={filters}
      onFiltersChange={(next) => setSearch((last) => ({ filters: next, turn: last.turn + 1 }))}
    />
  );
};
