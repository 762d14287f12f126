import { useRef } from 'react';
import { requireOwnId } from '@/auth/account/requireOwnId';
import type { CommunityComment, CommunityPost } from '@/common/tiles/posts/records';
import { kindOf } from '@/gateway/GatewayError';
import { getEntity } from '@/store/entities/entitiesReducer';
import type { AppThunk, RootState } from '@/store/types';

/** How far the phone's clock may be ahead of the service's. */
const CLOCK_SLACK_MS = 5 * 60_000;

export type Publishing<Draft, Written, Result> = {
  entityType: 'post' | 'comment';
  create: (draft: Draft) => AppThunk<Promise<Result>>;
  /** Where it would be, had it arrived. */
  readNewest: () => AppThunk<Promise<{ data: Written[] }>>;
  hasWordsOf: (written: Written, draft: Draft) => boolean;
  /** In place of `create`, for what was found; `changed` is what the member has made of it since. */
  adopt: (written: Written, changed?: Draft) => AppThunk<Promise<Result>>;
};

type Attempt<Draft> = { draft: Draft; sentAt: number; held: RootState['entities'] };

/**
 * The service may have taken a post or comment whose answer was lost, and sending it again would double it. So
 * it is looked for after such a failure, and before every retry; a retry that can't look sends nothing.
 */
export const usePublishOnce = <Draft, Written extends CommunityPost | CommunityComment, Result>({
  entityType,
  create,
  readNewest,
  hasWordsOf,
  adopt,
}: Publishing<Draft, Written, Result>) => {
  const inDoubt = useRef<Attempt<Draft>[]>([]);

  return (draft: Draft): AppThunk<Promise<Result>> =>
    async (dispatch, getState) => {
      // The member may well have written the same words before.
      const cameOf = (attempt: Attempt<Draft>, written: Written) =>
        String(written.author?.id) === requireOwnId(getState) &&
        hasWordsOf(written, attempt.draft) &&
        !getEntity(attempt.held, entityType, written.id) &&
        Date.parse(written.createdDate ?? '') > attempt.sentAt - CLOCK_SLACK_MS;

      const look = async () => {
        const { data } = await dispatch(readNewest());
        for (const attempt of inDoubt.current) {
          const written = data.find((each) => cameOf(attempt, each));
          const isChanged = JSON.stringify(attempt.draft) !== JSON.stringify(draft);
          if (written) return adopt(written, isChanged ? draft : undefined);
        }
        return undefined;
      };

      const earlier = inDoubt.current.length > 0 && (await look());
      if (earlier) return dispatch(earlier);

      const attempt = { draft, sentAt: Date.now(), held: getState().entities };
      try {
        return await dispatch(create(draft));
      } catch (error) {
        if (kindOf(error) === 'refused' || kindOf(error) === 'stale') throw error;
        inDoubt.current = [attempt, ...inDoubt.current];
        const found = await look().catch(() => undefined);
        if (!found) throw error;
        return dispatch(found);
      }
    };
};
