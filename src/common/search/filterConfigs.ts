import type { GetMessage, PlainMessageKey } from '@/messages/catalogue';
import { sortOrders } from '@/store/collections/queryTables';
import { countBits } from '@/ui/numbers/bitwiseFilterHelpers';
import type { FilterContentType, FilterOption, FilterTree } from './searchFilterDefinitions';
import { type SortOrder, sortOptions } from './searchFormConfig';
import type { SearchQuery } from './searchQuery';

export const createCommunityFilterConfig = (tags?: FilterOption[]): FilterTree => ({
  filters: [{ name: 'searchFilter.community.tagsFilter.name', key: 'tags', filters: tags }],
});

/** Every set bit of a whole number counts, and every flag that is on. */
export const filterCount = (query: SearchQuery = {}): number =>
  Object.values(query).reduce<number>(
    (sum, value) => sum + (Number.isInteger(value) ? countBits(value as number) : Number(value === true)),
    0,
  );

const sortTitles = {
  [sortOrders.RELEVANCE]: 'general.sort.relevance',
  [sortOrders.NEWEST]: 'general.sort.newest',
  [sortOrders.OLDEST]: 'general.sort.oldest',
  [sortOrders.LATEST_ACTIVITY_DATE]: 'general.sort.latestActivity',
  [sortOrders.MOST_LIKED]: 'general.sort.mostLiked',
} as const satisfies Record<SortOrder, PlainMessageKey>;

export const filterSortOptionsData = (getMessage: GetMessage, type: FilterContentType, isSearching = false) =>
  sortOptions(type, isSearching).map((value) => ({ value, title: getMessage(sortTitles[value]) }));
