import { useState } from 'react';
import { requireOwnId } from '@/auth/account/requireOwnId';
import type { CommunityComment, CommunityPost } from '@/common/tiles/posts/records';
import { isSince, sendOnce } from '@/gateway/sendOnce';
import { A_MINUTE, dedupeAsyncThunk } from '@/store/dedupeAsyncThunk';
import { getEntity } from '@/store/entities/entitiesReducer';
import type { AppThunk } from '@/store/types';

export type Publishing<Draft, Written, Result> = {
  entityType: 'post' | 'comment';
  create: (draft: Draft) => AppThunk<Promise<Result>>;
  /** Where it would be, had it arrived. */
  readNewest: () => AppThunk<Promise<{ data: Written[] }>>;
  hasWordsOf: (written: Written, draft: Draft) => boolean;
  /** In place of `create`, for what was found; `changed` is what the member has made of it since. */
  adopt: (written: Written, changed?: Draft) => AppThunk<Promise<Result>>;
};

/**
 * A composer that is left goes on sending: the next one waits for that, if it would send the same to the same place.
 * Only the draft makes the key, in which a function leaves no trace.
 */
const createTogether = dedupeAsyncThunk(
  (_draft: unknown, create: AppThunk<Promise<unknown>>) => create,
  true,
  A_MINUTE,
);

/** For a composer, whose post or comment must not be doubled after a lost answer. */
export const usePublishOnce = <Draft, Written extends CommunityPost | CommunityComment, Result>({
  entityType,
  create,
  readNewest,
  hasWordsOf,
  adopt,
}: Publishing<Draft, Written, Result>) => {
  const [publish] = useState(() =>
    sendOnce<Draft, Written, Result>({
      create: (draft) => createTogether(draft, create(draft)) as AppThunk<Promise<Result>>,
      read: () => async (dispatch) => (await dispatch(readNewest())).data,
      isFrom: (written, attempt) =>
        String(written.author?.id) === requireOwnId(() => attempt.before) &&
        hasWordsOf(written, attempt.draft) &&
        !getEntity(attempt.before.entities, entityType, written.id) &&
        isSince(written.createdDate, attempt),
      adopt: (written, draft, attempt) =>
        adopt(written, JSON.stringify(attempt.draft) === JSON.stringify(draft) ? undefined : draft),
    }),
  );
  return publish;
};
