import { useState } from 'react';
import { activityVideosCollectionId } from '@/store/collections/collectionIds';
import { makeCollectionSelector } from '@/store/collections/collectionSelector';
import type { CollectionViewId } from '@/store/collections/collectionViewIds';
import { entityTypes } from '@/store/entities/entityTypes';
import { useAppSelector } from '@/store/hooks';
import { useLoad } from '@/ui/loading/useLoad';
import { getAllMovessaVideos, type VideoRequest } from './movessaVideoActions';

/** The videos that a request finds, page by page. `turn` asks the same once more. */
export const useVideoList = (
  request: VideoRequest,
  viewId: CollectionViewId,
  { when = true, turn = 0 } = {},
) => {
  const [selectCollection] = useState(() => makeCollectionSelector(entityTypes.MOVESSA_VIDEO));
  // The request's own list, not the view's: a late answer to an earlier request can't take its place.
  const collectionId = activityVideosCollectionId(request);
  const { entities, pagination } = useAppSelector((state) => selectCollection(state, { collectionId }));
  const load = useLoad(() => getAllMovessaVideos(request, false, viewId), [collectionId, turn], { when });
  const further = request.isInitialLoad ? { ...request, isInitialLoad: false } : request;

  return {
    load,
    videos: entities.filter((video) => video !== null),
    total: pagination.total ?? undefined,
    hasMore: entities.length < (pagination.total ?? 0),
    loadMore: () => getAllMovessaVideos(further, true, viewId),
  };
};

export type VideoList = ReturnType<typeof useVideoList>;
