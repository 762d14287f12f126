import { apiGetCollection, nextOrAnew } from '@/gateway/apiGetCollection';
import { apiGetEntity } from '@/gateway/apiGetEntity';
import { gatewayIds } from '@/gateway/gatewayIds';
import * as s from '@/gateway/schema';
import { activityVideosCollectionId } from '@/store/collections/collectionIds';
import { type CollectionViewId, collectionViewIds } from '@/store/collections/collectionViewIds';
import { entityTypes } from '@/store/entities/entityTypes';
import type { AppThunk } from '@/store/types';
import { hubPageSchema, movessaVideoSchema } from './records';
import type { VideoMasks } from './videoFilters';

export const GET_MOVESSA_VIDEOS = 'movessaVideoActions/GET_MOVESSA_VIDEOS';
export const GET_VIDEO_DETAIL = 'movessaVideoActions/GET_VIDEO_DETAIL';
export const GET_MOVESSA_HUB = 'movessaVideoActions/GET_MOVESSA_HUB';

export const HUB_SLUG = 'movessa-essentials';
/** The service knows them by just these spellings. */
export const videoSorts = { NEWEST: '-CreatedDateUTC', OLDEST: 'CreatedDateUtc' } as const;

const PAGE_SIZE = 4;
const { GATEWAY_CONTENT_AUTH: CONTENT, GATEWAY_CONTENT_V2_AUTH: CONTENT_V2 } = gatewayIds;
const { MOVESSA_VIDEO, PAGE } = entityTypes;

export type VideoRequest = VideoMasks & { query: string; sort: string; isInitialLoad?: boolean };

export const getAllMovessaVideos = (
  request: VideoRequest,
  loadMore = false,
  viewId: CollectionViewId = collectionViewIds.MOVESSA_VIDEO_SEARCH,
): AppThunk<Promise<unknown>> =>
  apiGetCollection(
    GET_MOVESSA_VIDEOS,
    CONTENT,
    'activity-videos',
    activityVideosCollectionId(request),
    nextOrAnew(PAGE_SIZE, loadMore),
    {
      requestData: { ...request },
      answer: s.page(s.feed(movessaVideoSchema)),
      entityType: MOVESSA_VIDEO,
      caching: false,
      updatePaginationView: { target: viewId, extend: true },
    },
  );

/** The id may come from a link. */
export const getVideoDetail = (id: string) =>
  apiGetEntity(GET_VIDEO_DETAIL, CONTENT, `activity-videos/${encodeURIComponent(id)}`, MOVESSA_VIDEO, id, {
    answer: s.wrapped(movessaVideoSchema),
    caching: false,
  });

/** Fetched once in a run. */
export const getMovessaHub = (slug = HUB_SLUG) =>
  apiGetEntity(GET_MOVESSA_HUB, CONTENT_V2, `pages/${slug}`, PAGE, slug, {
    answer: s.wrapped(hubPageSchema),
  });
