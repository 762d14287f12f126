import { GET_NEXT } from '@/gateway/apiGetCollection';

/** Keys under which foods and recipes are stored. */
export const correctId = (kind: 'foods' | 'recipes', id: string | number | undefined): string =>
  `${kind}-${id}`;

/** Page sizes. */
export const DefaultLimitQuery = { FOODS: 30, RECIPES: 12 } as const;
export const Filters = { RECENT: 'recent', BOOKMARKED: 'bookmarked' } as const;

export const getOffset = ({ offset }: { offset?: number }, loadMore = false): number | typeof GET_NEXT =>
  offset || (loadMore ? GET_NEXT : 0);
