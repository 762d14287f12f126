import {
  type FilterContentType,
  type FilterOption,
  filterContentTypes,
} from '@/common/search/searchFilterDefinitions';
import { marketConfig } from '@/config/marketConfig';

type Exclusions = Partial<Record<FilterContentType, Partial<Record<string, readonly string[]>>>>;

/** Whether this market offers the filter. */
export const isFilterIncluded = (
  { key }: FilterOption,
  type: FilterContentType,
  groupKey: string,
): boolean => {
  const exclusions: Exclusions = marketConfig.excludedFilters;
  const ofType = exclusions[type === filterContentTypes.RECIPE_PLANNER ? filterContentTypes.RECIPES : type];
  return !ofType?.[groupKey]?.some((name) => name.toLowerCase() === key.toLowerCase());
};
