import { apiGetCollection, type CollectionFetchResult, GET_NEXT } from '@/gateway/apiGetCollection';
import { apiGetEntity } from '@/gateway/apiGetEntity';
import { gatewayIds } from '@/gateway/gatewayIds';
import { apiGet } from '@/gateway/requests';
import * as s from '@/gateway/schema';
import { debugLog } from '@/platform/reporting/debugLog';
import { searchResultsCollectionId } from '@/store/collections/collectionIds';
import { type CollectionViewId, collectionViewIds } from '@/store/collections/collectionViewIds';
import { dedupeAsyncThunk } from '@/store/dedupeAsyncThunk';
import { getEntity } from '@/store/entities/entitiesReducer';
import { entityTypes } from '@/store/entities/entityTypes';
import type { AppThunk } from '@/store/types';
import { CONTENT_PAGE_SIZE, type ContentQuery, keepingDetail, withContentSort } from './contentSearch';
import { contentSlots, GET_SUCCESS_STORIES_DETAIL } from './contentSlots';
import { type SuccessStory, successStorySchema } from './records';
import { SearchType } from './searchQuery';
import { getStaticContent } from './staticContentActions';
import { TOTAL_SUCCESS_STORIES_COUNT } from './supplementary';

export const GET_SUCCESS_STORIES = 'successStoryActions/GET_SUCCESS_STORIES';

const CONTENT = gatewayIds.GATEWAY_CONTENT_V2_AUTH;
const { SUCCESS_STORY } = entityTypes;
const log = debugLog('successStoriesActions');

type ReadStory = { entity: SuccessStory; fromCache: boolean };

const requestStory = dedupeAsyncThunk((slug: string): AppThunk<Promise<ReadStory>> => {
  const link = `/success-stories/${slug}`;
  return apiGetEntity(
    GET_SUCCESS_STORIES_DETAIL,
    CONTENT,
    link,
    SUCCESS_STORY,
    { findEntity: (story) => story.link === link, getId: ({ id }) => id },
    {
      answer: s.wrapped(successStorySchema),
      caching: (stored) => stored?._source?.actionType !== GET_SUCCESS_STORIES_DETAIL,
      updateEntityView: contentSlots.SUCCESS_STORY,
    },
  );
}, true);

/** Fetched once in a run. Gives nothing after a failure. */
export const getSuccessStoriesDetail =
  (slug: string): AppThunk<Promise<ReadStory | undefined>> =>
  async (dispatch) => {
    try {
      return await dispatch(requestStory(slug));
    } catch (error) {
      log(`Unable to get the success story ${slug}`, error);
      return undefined;
    }
  };

export const getSuccessStories =
  (
    query: ContentQuery = {},
    loadMore = false,
    viewId: CollectionViewId = collectionViewIds.SUCCESS_STORIES_LANDING,
  ): AppThunk<Promise<CollectionFetchResult<typeof SUCCESS_STORY>>> =>
  (dispatch, getState) => {
    const requestData = withContentSort(query);
    return dispatch(
      apiGetCollection(
        GET_SUCCESS_STORIES,
        CONTENT,
        '/success-stories/search',
        searchResultsCollectionId({ ...requestData, type: SearchType.SUCCESS_STORY }),
        { limit: query.limit ?? CONTENT_PAGE_SIZE, offset: loadMore ? GET_NEXT : 0 },
        {
          requestData,
          answer: s.page(s.feed(successStorySchema)),
          entityType: SUCCESS_STORY,
          caching: false,
          transformEntity: (tile) =>
            keepingDetail(
              GET_SUCCESS_STORIES_DETAIL,
              getEntity(getState().entities, SUCCESS_STORY, tile.id),
              tile,
            ),
          updatePaginationView: { target: viewId, extend: true },
        },
      ),
    );
  };

export const getSuccessStoriesLandingPage = () => getStaticContent('success-stories');

export const getTotalSuccessStoriesCount = () =>
  apiGet(TOTAL_SUCCESS_STORIES_COUNT, CONTENT, '/success-stories/count', null, {
    answer: s.wrapped(s.record({ count: s.number })),
  });
