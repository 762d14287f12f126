import { instantOf } from '@/platform/dates';
import type { AppThunk, RootState } from '@/store/types';
import { mayHaveArrived } from './GatewayError';

/** How far the phone's clock may be ahead of the service's. */
const CLOCK_SLACK_MS = 5 * 60_000;

/** A try to create something, with all that the app held before it. */
export type Attempt<Draft> = { draft: Draft; sentAt: number; before: RootState };

export type Sending<Draft, Written, Result> = {
  /** Rejects when the service doesn't take the draft. */
  create: (draft: Draft) => AppThunk<Promise<Result>>;
  /** Reads what stands where the draft would be, had it arrived. Rejects when that can't be read. */
  read: (draft: Draft) => AppThunk<Promise<Written[]>>;
  /** The member may well have made the same before. */
  isFrom: (written: Written, attempt: Attempt<Draft>) => boolean;
  /** In place of `create`, for what was found; the draft may have changed since that attempt. */
  adopt: (written: Written, draft: Draft, attempt: Attempt<Draft>) => AppThunk<Promise<Result>>;
};

/** Whether a time of the service's is later than the attempt. */
export const isSince = (time: string | undefined, { sentAt }: Pick<Attempt<unknown>, 'sentAt'>): boolean =>
  instantOf(time) > sentAt - CLOCK_SLACK_MS;

/**
 * The service may have taken something whose answer was lost, and sending it again would double it. So it is
 * looked for after such a failure, and before every retry; a retry that can't look sends nothing. The doubt lasts
 * as long as the function that this gives. A screen keeps one for itself, so that a later opening may repeat what
 * this one has made:
 *
 *     const [addFood] = useState(() => sendOnce(foodSending));
 */
export const sendOnce = <Draft, Written, Result>({
  create,
  read,
  isFrom,
  adopt,
}: Sending<Draft, Written, Result>): ((draft: Draft) => AppThunk<Promise<Result>>) => {
  let inDoubt: Attempt<Draft>[] = [];

  return (draft) => async (dispatch, getState) => {
    const look = async () => {
      for (const attempt of inDoubt) {
        const written = (await dispatch(read(attempt.draft))).find((each) => isFrom(each, attempt));
        if (written) return { attempt, adoption: adopt(written, draft, attempt) };
      }
      return undefined;
    };
    const finish = async (work: AppThunk<Promise<Result>>) => {
      const result = await dispatch(work);
      inDoubt = [];
      return result;
    };

    const earlier = await look();
    const { sentAt, before } = earlier?.attempt ?? { sentAt: Date.now(), before: getState() };
    try {
      return await finish(earlier?.adoption ?? create(draft));
    } catch (error) {
      if (!mayHaveArrived(error)) throw error;
      inDoubt = [...inDoubt, { draft, sentAt, before }];
      const found = await look().catch(() => undefined);
      if (!found) throw error;
      return finish(found.adoption);
    }
  };
};

/**
 * For a change that may be asked for twice without harm. After a failure that is no refusal, what the service then
 * holds decides: `look` gives the result if the change has been made, else nothing.
 */
export const sendThenLook =
  <Result>(
    change: AppThunk<Promise<Result>>,
    look: AppThunk<Promise<Result | undefined>>,
  ): AppThunk<Promise<Result>> =>
  async (dispatch) => {
    try {
      return await dispatch(change);
    } catch (error) {
      if (!mayHaveArrived(error)) throw error;
      const found = await dispatch(look).catch(() => undefined);
      if (found === undefined) throw error;
      return found;
    }
  };
