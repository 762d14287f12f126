import { type PaginationRecord, paginationTypes } from '@/store/collections/collectionReducer';
import type { Load } from '@/ui/loading/useLoad';

/** A cursor knows its end; the total moves while others post and delete. */
export const hasMorePosts = (held: number, { type, atEnd, total }: PaginationRecord) =>
  type === paginationTypes.PAGINATION_PARTITION ? !atEnd : held < (total ?? 0);

/** For a list whose end is told by `hasMorePosts`. */
export const unbounded = { total: Number.POSITIVE_INFINITY };

/** Neither posts, nor an answer that there are none. */
export const isEmptied = (held: number, { total }: PaginationRecord) => held === 0 && total === undefined;

/** Other screens empty a list to fill it anew, which must not look like a list without posts. */
export const loadOfEmptied = (load: Load, isOnItsWay: boolean, retry = load.retry): Load =>
  load.status === 'loaded'
    ? { ...load, status: isOnItsWay || load.isRefreshing ? 'loading' : 'failed', retry }
    : load;
