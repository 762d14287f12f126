import { SearchInputContainer } from '@/forms/fields/SearchInputContainer';
import { filterCount } from './filterConfigs';
import { ResultCount } from './ResultCount';
import type { SearchQuery } from './searchQuery';

type ArticleListHeaderProps = {
  /** The stored query. */
  filterValues: SearchQuery;
  placeholder: string;
  handleSubmit: () => unknown;
  pagination?: { total?: number | null } | null;
  isSearching?: boolean;
  isLoading?: boolean;
  searchTestID?: string;
};

/** The search box over a list of articles, and how many a search or filter has left. Stands in a bound form. */
export const ArticleListHeader = ({
  filterValues,
  placeholder,
  handleSubmit,
  pagination,
  isSearching = true,
  isLoading,
  searchTestID,
}: ArticleListHeaderProps) => {
  const { query } = filterValues;
  const total = pagination?.total ?? 0;
  const isNarrowed = Boolean(query) || filterCount(filterValues) > 0;
  return (
    <>
      <SearchInputContainer
        placeholder={placeholder}
        handleSubmit={handleSubmit}
        isSearching={isSearching && Boolean(query)}
        testID={searchTestID}
      />
      {total > 0 && isNarrowed && !isLoading && <ResultCount total={total} query={query} />}
    </>
  );
};
