import { PATIENCE } from '@/platform/patience';
import { isPromise } from './promiseActions';
import { StaleError } from './sessions';
import {
  clearNonSerializable,
  makeNonSerializableSelector,
  registerNonSerializable,
} from './slices/nonSerializable';
import type { AppDispatch, AppThunk, GetState, StoreAction } from './types';

type Fetch<R> = {
  startedAt: number;
  writesBefore: number;
  answer: Promise<R>;
  overtake: (newer: Promise<R>) => void;
};

/** For two that ask at one moment for one reason. Whoever comes later asks anew. */
export const SAME_MOMENT = 500;
/** For what is read again after a write: an answer that was asked for before may not know of it. */
export const UNTIL_WRITTEN = 'untilWritten';
/** For what had better not be written twice, but must not stay shut either when its answer never comes. */
export const A_MINUTE = 60_000;

let writes = 0;
/** Something may have changed at the services. */
export const noteWrite = () => {
  writes += 1;
};

const NAMESPACE = 'thunks';
const inFlight = makeNonSerializableSelector(NAMESPACE);
let lastSerial = 0;

/** Runs a thunk whose requests fail, instead of being stored, once their answer is no longer wanted. */
const runWhile = <R>(
  isWanted: () => boolean,
  thunk: AppThunk<R>,
  dispatch: AppDispatch,
  getState: GetState,
): R => {
  const guarded = (action: StoreAction | AppThunk<unknown>): unknown => {
    // By way of the store, which runs nothing more for a member who has gone.
    if (typeof action === 'function') return dispatch(() => action(guarded as AppDispatch, getState));
    if (!isPromise(action.payload)) return dispatch(action as never);
    const payload = action.payload.then((answer) => {
      if (isWanted()) return answer;
      throw new StaleError('A later request was answered first');
    });
    return dispatch({ ...action, payload } as never);
  };
  return thunk(guarded as AppDispatch, getState);
};

/**
 * Callers that ask for the same thing while it is being fetched share one fetch. One that may never be answered
 * isn't joined any more; should its answer come after a later one's, that one counts, for its callers, too.
 */
export const dedupeAsyncThunk = <A extends unknown[], R>(
  thunkCreator: (...args: A) => AppThunk<Promise<R>>,
  keyByArguments = false,
  /** In ms. What must never run twice is joined for ever; any other write for a minute. */
  sharedFor: number | typeof UNTIL_WRITTEN = PATIENCE,
): ((...args: A) => AppThunk<Promise<R>>) => {
  lastSerial += 1;
  const serial = lastSerial;
  const mayJoin = ({ startedAt, writesBefore }: Fetch<R>) =>
    sharedFor === UNTIL_WRITTEN
      ? writesBefore === writes && Date.now() - startedAt < PATIENCE
      : Date.now() - startedAt < sharedFor;
  return (...args) =>
    (dispatch, getState) => {
      const key = keyByArguments ? `${serial}${JSON.stringify(args)}` : String(serial);
      const held = () => inFlight(getState().nonSerializable, { key }) as Fetch<R>[] | undefined;
      const unanswered = held() ?? [];
      const latest = unanswered.at(-1);
      if (latest && mayJoin(latest)) return latest.answer;

      let isWanted = true;
      let overtake: Fetch<R>['overtake'] = () => {};
      const answer = new Promise<R>((resolve, reject) => {
        overtake = (newer) => {
          isWanted = false;
          resolve(newer);
        };
        runWhile(() => isWanted, thunkCreator(...args), dispatch, getState).then(resolve, reject);
      });
      const fetch: Fetch<R> = { startedAt: Date.now(), writesBefore: writes, answer, overtake };
      unanswered.push(fetch);
      if (!latest) dispatch(registerNonSerializable(key, unanswered, NAMESPACE));

      const end = (isAnswered: boolean) => {
        const place = unanswered.indexOf(fetch);
        if (place < 0) return;
        unanswered.splice(place, 1);
        if (isAnswered) for (const older of unanswered.splice(0, place)) older.overtake(answer);
        // A logout in between may have let a new fetch take the key.
        if (unanswered.length === 0 && held() === unanswered) dispatch(clearNonSerializable(key, NAMESPACE));
      };
      // Both outcomes are handled here, so that this branch never counts as a failure nobody caught.
      answer.then(
        () => end(true),
        () => end(false),
      );
      return answer;
    };
};
