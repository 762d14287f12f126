import { createSelector } from 'reselect';
import { withContentSort } from '@/common/search/contentSearch';
import { filterForm, filterSearchType } from '@/common/search/searchFormConfig';
import { type SearchQuery, updateSearchQuery } from '@/common/search/searchQuery';
import { formValueSelector } from '@/forms/state/formSelectors';
import { searchFormFields } from '@/forms/tables/searchFormFields';
import { captureErrorReport } from '@/platform/reporting/crashReporter';
import { collectionClearAll } from '@/store/collections/collectionActions';
import { searchResultsCollectionId } from '@/store/collections/collectionIds';
import { dedupeAsyncThunk, SAME_MOMENT } from '@/store/dedupeAsyncThunk';
import type { AppThunk, RootState } from '@/store/types';

const noQuery: SearchQuery = {};

/** Filter groups with a choice, however many ticks each has. */
export const filterCount = (query: SearchQuery): number =>
  Object.values(query).filter((value) => value === true || (Number.isInteger(value) && Number(value) > 0))
    .length;

/** The stored query of a list of articles, and the actions that load by it. */
export const articleQueries = (
  filterType: 'successStories' | 'features',
  getPage: (query: SearchQuery, loadMore: boolean) => AppThunk<Promise<unknown>>,
  refreshFailure: (error: unknown) => string,
) => {
  const type = filterSearchType[filterType];
  const form = filterForm[filterType];
  const querySelector = (state: RootState) => state.searchQuery.queries[type] ?? noQuery;
  const collectionIdOf = (query: SearchQuery) =>
    searchResultsCollectionId({ ...withContentSort(query), type });

  // The filter screen asks for what the list, seeing the new query, asks for too.
  const getPageOnce = dedupeAsyncThunk(getPage, true, SAME_MOMENT);

  const getWithQuery =
    ({
      query = noQuery,
      loadMore = false,
    }: {
      query?: SearchQuery;
      loadMore?: boolean;
    } = {}): AppThunk<Promise<unknown>> =>
    (dispatch, getState) => {
      if (!loadMore) dispatch(updateSearchQuery({ query, type }));
      return dispatch(getPageOnce(querySelector(getState()), loadMore));
    };

  const clearCollectionIds =
    (keptId?: string): AppThunk =>
    (dispatch, getState) => {
      for (const id of Object.keys(getState().collections)) {
        if (id.startsWith(`searchResults[${type}&`) && id !== keptId) dispatch(collectionClearAll(id));
      }
    };

  /** Goes by what is typed, submitted or not. Resolves with whether it worked. */
  const refresh = (): AppThunk<Promise<boolean>> => async (dispatch, getState) => {
    const typed = formValueSelector(form, searchFormFields.QUERY)(getState()) as string | undefined;
    const query = { ...querySelector(getState()), query: typed };
    try {
      // What is on show stays until the answer replaces it.
      dispatch(clearCollectionIds(collectionIdOf(query)));
      await dispatch(getWithQuery({ query }));
      return true;
    } catch (errorObject) {
      captureErrorReport({ errorMessage: refreshFailure(errorObject), errorObject });
      return false;
    }
  };

  const collectionIdSelector = createSelector([querySelector], collectionIdOf);
  /** The stored query's own list: a late answer to an earlier one can't take its place. */
  const collectionSelector = (state: RootState) => state.collections[collectionIdSelector(state)];
  /** References only, so that a like doesn't draw the list. */
  const articlesSelector = createSelector(
    [collectionSelector],
    (list) => list?.refs.filter((ref) => ref !== null) ?? [],
  );

  return {
    filterType,
    type,
    form,
    querySelector,
    collectionIdSelector,
    collectionSelector,
    articlesSelector,
    getWithQuery,
    refresh,
    clearCollectionIds,
  };
};

export type ArticleQueries = ReturnType<typeof articleQueries>;
