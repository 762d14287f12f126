import { requireOwnId } from '@/auth/account/requireOwnId';
import { apiGetEntity } from '@/gateway/apiGetEntity';
import { statusOf } from '@/gateway/GatewayError';
import { gatewayIds } from '@/gateway/gatewayIds';
import { accepting, apiDelete, apiPost } from '@/gateway/requests';
import * as s from '@/gateway/schema';
import { debugLog } from '@/platform/reporting/debugLog';
import { messageOf } from '@/platform/reporting/messageOf';
import { setEntity } from '@/store/entities/entityActions';
import { entityTypes } from '@/store/entities/entityTypes';
import type { AppThunk } from '@/store/types';
import { foodCategorySchema, foodGuideSchema, highlightsSchema, type ItemData } from './records';

export const GET_FOOD_CATEGORIES = 'foodGuide/GET_FOOD_CATEGORIES';
export const GET_HIGHLIGHTS = 'foodGuide/GET_HIGHLIGHTS';
export const SET_HIGHLIGHTED = 'foodGuide/SET_HIGHLIGHTED';
export const CLEAR_HIGHLIGHTED = 'foodGuide/CLEAR_HIGHLIGHTED';

const { GATEWAY_CONTENT_V2_AUTH: CONTENT, GATEWAY_COMMUNITY_AUTH: COMMUNITY } = gatewayIds;
const { FOOD_TYPE_PARENT_CATEGORIES, FOOD_TYPE_CATEGORIES, FOOD_GUIDE_HIGHLIGHTS } = entityTypes;
const log = debugLog('foodGuideActions');

/** Never rejects: resolves with whether the call worked. */
const logging =
  (failure: string, call: AppThunk<Promise<unknown>>): AppThunk<Promise<boolean>> =>
  async (dispatch) => {
    try {
      await dispatch(call);
      return true;
    } catch (error) {
      log(`${failure} - ${messageOf(error)}`);
      return false;
    }
  };

const highlightsPath = (memberId: string) => `/profiles/${memberId}/highlighted-food-guide-items`;

export const getFoodParentCategories = (groupSlug: string) =>
  logging(
    'Failed to get food guide parentCategories',
    apiGetEntity(
      GET_FOOD_CATEGORIES,
      CONTENT,
      `/food-guides/${groupSlug}`,
      FOOD_TYPE_PARENT_CATEGORIES,
      groupSlug,
      {
        answer: s.wrapped(foodGuideSchema),
      },
    ),
  );

export const getFoodCategories = (groupSlug: string, categorySlug: string) =>
  logging(
    'Failed to get food guide categories',
    apiGetEntity(
      GET_FOOD_CATEGORIES,
      CONTENT,
      `/food-guides/${groupSlug}/${categorySlug}`,
      FOOD_TYPE_CATEGORIES,
      { findEntity: () => false, getId: ({ id }) => id },
      { answer: s.wrapped(foodCategorySchema) },
    ),
  );

type Write = { parentCategoryId: number; itemId: number; added: ItemData[] };

export const getFoodHighlights = (parentCategoryId: number) =>
  logging('Failed fetching highlights', async (dispatch, getState) => {
    const path = `${highlightsPath(requireOwnId(getState))}/${parentCategoryId}`;
    try {
      await dispatch(
        apiGetEntity(GET_HIGHLIGHTS, COMMUNITY, path, FOOD_GUIDE_HIGHLIGHTS, parentCategoryId, {
          answer: s.wrapped(s.orElse(highlightsSchema, {})),
          // A record that a write began holds only that write.
          caching: (stored) => !stored?._source,
        }),
      );
    } catch (error) {
      // She has highlighted nothing yet.
      if (statusOf(error) !== 404) throw error;
    }
  });

const rewriteHighlights = (write: Write) =>
  setEntity(
    FOOD_GUIDE_HIGHLIGHTS,
    write.parentCategoryId,
    write,
    ({ id, items = [], ...stored }, { parentCategoryId, itemId, added }) => ({
      ...stored,
      id: id ?? parentCategoryId,
      items: [...items.filter((item) => String(item.itemId) !== String(itemId)), ...added],
    }),
  );

export const highlightItem = (
  parentCategoryId: number,
  categoryId: number,
  subCategoryId: number,
  itemId: number,
) =>
  logging('Failed to highlight item', async (dispatch, getState) => {
    const item = { parentCategoryId, categoryId, subCategoryId, itemId };
    const path = highlightsPath(requireOwnId(getState));
    await dispatch(
      apiPost(SET_HIGHLIGHTED, COMMUNITY, path, { ...item, subjectKind: 'FoodList' }, accepting(204)),
    );
    dispatch(rewriteHighlights({ parentCategoryId, itemId, added: [item] }));
  });

export const unHighlightItem = (parentCategoryId: number, itemId: number) =>
  logging('Failed delete highlight', async (dispatch, getState) => {
    const path = `${highlightsPath(requireOwnId(getState))}/${itemId}`;
    await dispatch(apiDelete(CLEAR_HIGHLIGHTED, COMMUNITY, path, null, accepting(204)));
    dispatch(rewriteHighlights({ parentCategoryId, itemId, added: [] }));
  });
