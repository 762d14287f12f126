import { sortOrders } from '@/store/collections/queryTables';
import type { Stamp } from '@/store/entities/entityActions';
import type { SearchQuery } from './searchQuery';

export const CONTENT_PAGE_SIZE = 8;

export type ContentQuery = SearchQuery & { limit?: number };

/** The content service knows two orders: by relevance, which is asked for by none, and newest first. */
export const withContentSort = (query: ContentQuery): ContentQuery => ({
  ...query,
  sort: query.sort && query.sort !== '0' ? sortOrders.NEWEST : undefined,
});

/** A list's tile mustn't take the text from under an article that is being read. */
export const keepingDetail = <E extends Stamp>(detailAction: string, stored: E | undefined, tile: E): E =>
  stored?._source?.actionType === detailAction ? { ...tile, ...stored } : tile;
