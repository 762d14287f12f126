import { requireOwnId } from '@/auth/account/requireOwnId';
import { apiGetEntity } from '@/gateway/apiGetEntity';
import { gatewayIds } from '@/gateway/gatewayIds';
import { accepting, apiDelete, apiPost } from '@/gateway/requests';
import * as s from '@/gateway/schema';
import { debugLog } from '@/platform/reporting/debugLog';
import { messageOf } from '@/platform/reporting/messageOf';
import { getEntity } from '@/store/entities/entitiesReducer';
import { setEntity } from '@/store/entities/entityActions';
import { entityTypes } from '@/store/entities/entityTypes';
import type { AppThunk } from '@/store/types';
import {
  foodCategorySchema,
  foodGuideSchema,
  type Highlights,
  highlightsSchema,
  type ItemData,
} from './records';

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

const withWrite = (items: Highlights['items'] = [], { itemId, added }: Write) => [
  ...items.filter((item) => String(item.itemId) !== String(itemId)),
  ...added,
];

/** For each list that is on its way, what has been written since it was asked for, which it may not know. */
const writesMeanwhile = new Set<Write[]>();

export const getFoodHighlights = (parentCategoryId: number) =>
  logging('Failed fetching highlights', async (dispatch, getState) => {
    const path = `${highlightsPath(requireOwnId(getState))}/${parentCategoryId}`;
    const writes: Write[] = [];
    writesMeanwhile.add(writes);
    try {
      await dispatch(
        apiGetEntity(GET_HIGHLIGHTS, COMMUNITY, path, FOOD_GUIDE_HIGHLIGHTS, parentCategoryId, {
          answer: s.wrapped(highlightsSchema),
          // A record that a write began holds only that write.
          caching: (stored) => !stored?._source,
          transformEntity: (list) => ({
            ...list,
            items: writes
              .filter((write) => write.parentCategoryId === parentCategoryId)
              .reduce(withWrite, list.items),
          }),
        }),
      );
    } finally {
      writesMeanwhile.delete(writes);
    }
  });

const rewriteHighlights =
  (write: Write): AppThunk =>
  (dispatch, getState) => {
    const { parentCategoryId } = write;
    for (const writes of writesMeanwhile) writes.push(write);
    const stored = getEntity(getState().entities, FOOD_GUIDE_HIGHLIGHTS, parentCategoryId);
    const items = withWrite(stored?.items, write);
    const change = { id: stored?.id ?? parentCategoryId, items, _updated: Date.now() };
    dispatch(setEntity(FOOD_GUIDE_HIGHLIGHTS, parentCategoryId, change, true));
  };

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
