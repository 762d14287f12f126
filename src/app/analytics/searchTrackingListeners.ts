/*
 * Counts searches for recipes, food and activities as data layer events of the global search
 * category. The listeners wait for the answer, since the number of results comes from it, and read
 * the query back from the request data kept in the action's meta. Answers to later pages are
 * dropped, so a search scrolled through three pages is one event.
 */
import { GET_ACTIVITY_TYPES } from '@/activity/types/activityTypeActions';
import { dataLayerCustomEvent } from '@/analytics/dataLayer';
import { Category, DataLayerKeys } from '@/analytics/dataLayerConstants';
import type { ListenerModule } from '@/analytics/listenerModule';
import { GET_SEARCH_FOOD } from '@/common/diary/foodSearchActions';
import { GET_SEARCH_RECIPES } from '@/common/search/recipeSearchActions';
import type { CollectionAnswer } from '@/gateway/apiGetCollection';
import type { ActionMeta } from '@/store/types';

const category = Category.GLOBAL_SEARCH;

/**
 * Gives undefined when there is no request data or no query in it, and null only when the request
 * itself carries null. The recipe listener depends on that difference.
 */
const queryOf = (meta: ActionMeta | undefined) =>
  (meta?.api?.data as { query?: string | null } | null | undefined)?.query;

/** Further pages belong to a search that has been counted. */
const isFirstPage = ({ pagination }: CollectionAnswer) => !pagination?.offset;

export const searchTrackingListeners: ListenerModule = (addListener) => {
  addListener(
    { actionType: GET_SEARCH_RECIPES, phase: 'resolved', failure: 'Error tracking search recipes' },
    ({ payload, meta }, getState) => {
      const query = queryOf(meta);
      if (query === null || !isFirstPage(payload)) return;
      // The pagination's total is told here, or 0 without one, while the listeners below count the
      // items in the answer: 20 items under a total of 240 give 240 here and 20 there.
      const numResults = payload.pagination?.total ?? 0;
      dataLayerCustomEvent({ category, query, numResults }, getState(), DataLayerKeys.SEARCH_QUERY_RECIPE);
    },
  );

  addListener(
    { actionType: GET_SEARCH_FOOD, phase: 'resolved', failure: 'Error tracking food search' },
    ({ payload, meta }, getState) => {
      const query = queryOf(meta);
      if (!query || !isFirstPage(payload)) return;
      const numResults = payload.data.length;
      dataLayerCustomEvent({ category, query, numResults }, getState(), DataLayerKeys.SEARCH_QUERY_FOOD);
    },
  );

  addListener(
    { actionType: GET_ACTIVITY_TYPES, phase: 'resolved', failure: 'Error tracking activity search' },
    ({ payload, meta }, getState) => {
      // This request names its text searchText, so queryOf, which reads query, would find nothing
      // in it.
      const query = (meta?.api?.data as { searchText?: string } | undefined)?.searchText;
      if (!query || !isFirstPage(payload)) return;
      const numResults = payload.data.length;
      dataLayerCustomEvent({ category, query, numResults }, getState(), DataLayerKeys.SEARCH_QUERY_ACTIVITY);
    },
  );
};
