import { type SearchQuery, updateSearchQuery } from '@/common/search/searchQuery';
import { type BoundFormProps, enhancedFormBinder } from '@/forms/state/enhancedFormBinder';
import { emptyCollection } from '@/store/collections/collectionReducer';
import { sortOrders } from '@/store/collections/queryTables';
import { useAppSelector } from '@/store/hooks';
import { useLoad } from '@/ui/loading/useLoad';
import { useNewVisits } from '@/ui/loading/useNewVisits';
import { ArticleOverview, type OverviewLook } from './ArticleOverview';
import type { ArticleQueries } from './articleQueries';
import { usePageData } from './usePageData';

export type OverviewKind = {
  queries: ArticleQueries;
  look: OverviewLook;
  category: string;
  loadFailure: string;
};

type Props = OverviewKind & { isSubPage?: boolean };

const Overview = ({
  queries,
  look,
  category,
  loadFailure,
  isSubPage,
  handleSubmit,
}: Props & BoundFormProps) => {
  const query = useAppSelector(queries.querySelector);
  const listId = useAppSelector(queries.collectionIdSelector);
  const items = useAppSelector(queries.articlesSelector);
  const { refs, pagination } = useAppSelector(queries.collectionSelector) ?? emptyCollection;
  const hasMore = refs.length < (pagination.total ?? 0);
  const load = useLoad<unknown>(
    (isRefresh) => (isRefresh ? queries.refresh() : queries.getWithQuery({ query })),
    [listId],
    { reportAs: loadFailure },
  );
  useNewVisits(load);

  usePageData(category);

  return (
    <ArticleOverview
      {...look}
      isSubPage={isSubPage}
      load={load}
      items={items}
      pagination={pagination}
      loadMore={hasMore ? () => queries.getWithQuery({ loadMore: true }) : undefined}
      filterType={queries.filterType}
      filterValues={query}
      listId={listId}
      // The same search once more is a retry.
      handleSubmit={() => handleSubmit().then(load.status === 'failed' ? load.retry : undefined)}
    />
  );
};

const BoundOverview = enhancedFormBinder<SearchQuery, Props>({
  destroyOnUnmount: false,
  generalErrorMessage: 'general.forms.generalErrorMessage',
  onSubmit: (values, dispatch, { queries }) => {
    const sort = values.query ? sortOrders.RELEVANCE : sortOrders.NEWEST;
    dispatch(updateSearchQuery({ query: { ...values, sort }, type: queries.type }));
  },
})(Overview);

/** Its list follows the stored query, whoever changes that. */
export const ArticleOverviewContainer = (props: Props) => (
  <BoundOverview {...props} form={props.queries.form} />
);
