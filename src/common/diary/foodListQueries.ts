import { DefaultLimitQuery, Filters } from '@/common/search/listQueries';
import { customFoodSortType, type FoodRecord, type ListedFoodRow } from './records';

export type FoodListQuery = {
  limit?: number;
  offset?: number;
  query?: string;
  filters?: string;
  sort?: string;
};

/** How a member's food lists are asked for, everywhere: a list's id is made from its query. */
export const recentFoodsQuery = { limit: DefaultLimitQuery.FOODS, filters: Filters.RECENT };
export const bookmarkedFoodsQuery = { limit: DefaultLimitQuery.FOODS, filters: Filters.BOOKMARKED };
export const customFoodsQuery = { limit: DefaultLimitQuery.FOODS, sort: customFoodSortType };

/** A listed food's own id gives way to its details' fields of the same name. */
export const withProductDetails = ({ id, productDetails }: ListedFoodRow): FoodRecord => ({
  id,
  ...productDetails,
});
