import { useEffect } from 'react';
import { setTrackingPageData } from '@/analytics/tracking';
import { type SearchQuery, updateSearchQuery } from '@/common/search/searchQuery';
import { type BoundFormProps, enhancedFormBinder } from '@/forms/state/enhancedFormBinder';
import { sortOrders } from '@/store/collections/queryTables';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { useLoad } from '@/ui/loading/useLoad';
import { ArticleOverview, type OverviewLook } from './ArticleOverview';
import type { ArticleQueries } from './articleQueries';

type OverviewOptions = { queries: ArticleQueries; look: OverviewLook; category: string; loadFailure: string };

/** Makes the screen of one kind of article. Its list follows the stored query, whoever changes that. */
export const connectOverview = ({ queries, look, category, loadFailure }: OverviewOptions) => {
  const Overview = ({ isSubPage, handleSubmit }: { isSubPage?: boolean } & BoundFormProps) => {
    const dispatch = useAppDispatch();
    const query = useAppSelector(queries.querySelector);
    const listId = useAppSelector(queries.collectionIdSelector);
    const items = useAppSelector(queries.articlesSelector);
    const pagination = useAppSelector((state) => queries.collectionSelector(state)?.pagination);
    const load = useLoad<unknown>(
      (isRefresh) => (isRefresh ? queries.refresh() : queries.getWithQuery({ query })),
      [listId],
      { reportAs: loadFailure },
    );

    useEffect(() => {
      dispatch(setTrackingPageData({ category, contentGroupName: category }));
    }, [dispatch]);

    return (
      <ArticleOverview
        {...look}
        isSubPage={isSubPage}
        load={load}
        items={items}
        pagination={pagination}
        loadMore={() => queries.getWithQuery({ loadMore: true })}
        filterType={queries.filterType}
        filterValues={query}
        listId={listId}
        // The same search once more is a retry.
        handleSubmit={() => handleSubmit().then(load.status === 'failed' ? load.retry : undefined)}
      />
    );
  };

  return enhancedFormBinder<SearchQuery>({
    form: queries.form,
    destroyOnUnmount: false,
    generalErrorMessage: 'general.forms.generalErrorMessage',
    onSubmit: (dispatch, values) => {
      const sort = values.query ? sortOrders.RELEVANCE : sortOrders.NEWEST;
      dispatch(updateSearchQuery({ query: { ...values, sort }, type: queries.type }));
    },
  })(Overview);
};
