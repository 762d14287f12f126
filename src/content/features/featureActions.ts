import { CONTENT_PAGE_SIZE, withContentSort } from '@/common/search/contentSearch';
import { type SearchQuery, SearchType } from '@/common/search/searchQuery';
import { TOTAL_FEATURE_COUNT } from '@/common/search/supplementary';
import { apiGetCollection, GET_NEXT } from '@/gateway/apiGetCollection';
import { apiGetEntity } from '@/gateway/apiGetEntity';
import { GatewayError } from '@/gateway/GatewayError';
import { gatewayIds } from '@/gateway/gatewayIds';
import { apiGet } from '@/gateway/requests';
import * as s from '@/gateway/schema';
import { searchResultsCollectionId } from '@/store/collections/collectionIds';
import { collectionViewIds } from '@/store/collections/collectionViewIds';
import { dedupeAsyncThunk } from '@/store/dedupeAsyncThunk';
import { getEntity } from '@/store/entities/entitiesReducer';
import { setEntity } from '@/store/entities/entityActions';
import { entityTypes } from '@/store/entities/entityTypes';
import type { AppThunk } from '@/store/types';
import { GET_FEATURE_DETAIL } from '../contentViews';
import { type Feature, featureSchema } from './records';

const GET_FEATURES = 'featureActions/GET_FEATURES';
const GET_FEATURES_PAGE = 'featureActions/GET_FEATURES_PAGE';

const CONTENT = gatewayIds.GATEWAY_CONTENT_V2_AUTH;
const { FEATURE, FEATURE_DETAIL, PAGE } = entityTypes;

/** Fetched once in a run. Gives `true` where there is no such feature. */
export const getFeatureDetail = dedupeAsyncThunk(
  (slug: string): AppThunk<Promise<{ entity: Feature; fromCache: boolean } | true>> =>
    async (dispatch, getState) => {
      const link = `/features/${slug}`;
      try {
        const result = await dispatch(
          apiGetEntity(
            GET_FEATURE_DETAIL,
            CONTENT,
            link,
            FEATURE_DETAIL,
            { findEntity: (feature) => feature.link === link, getId: ({ id }) => id },
            {
              answer: s.wrapped(featureSchema),
              caching: (stored) => stored?._source?.actionType !== GET_FEATURE_DETAIL,
              updateEntityView: 'view.pages.featuresDetail.feature',
            },
          ),
        );
        // Likes are counted on the list's record, which a feature reached by a link doesn't have yet.
        const feature: Feature = result.entity;
        if (!getEntity(getState().entities, FEATURE, feature.id))
          dispatch(setEntity(FEATURE, feature.id, feature));
        return result;
      } catch (error) {
        if (error instanceof GatewayError && error.response?.status === 404) return true;
        throw error;
      }
    },
  true,
);

export const getFeatures = (query: SearchQuery = {}, loadMore = false) => {
  const requestData = withContentSort(query);
  return apiGetCollection(
    GET_FEATURES,
    CONTENT,
    '/features/search',
    searchResultsCollectionId({ ...requestData, type: SearchType.FEATURE }),
    { limit: CONTENT_PAGE_SIZE, offset: loadMore ? GET_NEXT : 0 },
    {
      requestData,
      answer: s.page(s.feed(featureSchema)),
      entityType: FEATURE,
      caching: false,
      updatePaginationView: { target: collectionViewIds.FEATURES_LANDING, extend: true },
    },
  );
};

/** The landing page, and then the first page of the whole list. */
export const getFeaturePage =
  (count = 10): AppThunk<Promise<unknown>> =>
  async (dispatch) => {
    await dispatch(
      apiGetEntity(GET_FEATURES_PAGE, CONTENT, '/pages/features', PAGE, 'features', {
        answer: s.wrapped(s.record({})),
        requestData: { count },
      }),
    );
    return dispatch(getFeatures());
  };

export const getFeatureTotalCount = () =>
  apiGet(TOTAL_FEATURE_COUNT, CONTENT, '/features/count', null, {
    answer: s.wrapped(s.record({ count: s.number })),
  });
