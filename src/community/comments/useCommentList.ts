import { communityCommentsCollectionId } from '@/store/collections/collectionIds';
import { emptyCollection, paginationTypes } from '@/store/collections/collectionReducer';
import type { EntityId } from '@/store/entities/entityActions';
import { useAppSelector } from '@/store/hooks';
import { useLoad } from '@/ui/loading/useLoad';
import {
  getDiscussionComments,
  getDiscussionCommentsForDeeplink,
  ownRepliesCollectionId,
} from '../api/commentActions';
import { eachOnce } from '../api/postSelectors';

const COMMENTS_PER_PAGE = 3;
const REPLIES_PER_PAGE = 5;

/** Loads and pages a post's comments or a comment's replies: from their start, or around a linked one. */
export const useCommentList = (parentId: EntityId, parentIsComment: boolean, linkedId?: EntityId) => {
  const limit = parentIsComment ? REPLIES_PER_PAGE : COMMENTS_PER_PAGE;
  const page = (direction: { next?: boolean; previous?: boolean } = {}) =>
    linkedId
      ? getDiscussionCommentsForDeeplink(parentId, parentIsComment, linkedId, direction)
      : getDiscussionComments(parentId, parentIsComment, direction.next, limit);
  const load = useLoad<unknown>(() => page(), [parentId, linkedId]);

  const collectionId = communityCommentsCollectionId({
    parentId,
    parentIsComment,
    deeplink: Boolean(linkedId),
  });
  const { refs, pagination } = useAppSelector(
    ({ collections }) => collections[collectionId] ?? emptyCollection,
  );
  const own = useAppSelector(
    ({ collections }) => collections[ownRepliesCollectionId(parentId)] ?? emptyCollection,
  );
  const ids = eachOnce([...refs, ...[...own.refs].reverse()]).map(({ id }) => id);
  const { total } = pagination;
  const isAroundLink = pagination.type === paginationTypes.PAGINATION_PARTITION;
  // Where the service doesn't say how many there are, more may come until a page comes short.
  const holdsLess = (held: number) => typeof total !== 'number' || held < total;
  const isIncomplete = holdsLess(ids.length);

  return {
    load,
    ids,
    total,
    hasPrevious: isAroundLink && isIncomplete && !pagination.atBegin,
    hasNext: isIncomplete && (isAroundLink ? !pagination.atEnd : holdsLess(refs.length)),
    loadPrevious: () => load.more(() => page({ previous: true })),
    loadNext: () => load.more(() => page({ next: true })),
  };
};

export type CommentListState = ReturnType<typeof useCommentList>;
