import {
  clearNonSerializable,
  makeNonSerializableSelector,
  registerNonSerializable,
} from './slices/nonSerializable';
import type { AppThunk } from './types';

const NAMESPACE = 'thunks';
const inFlight = makeNonSerializableSelector(NAMESPACE);
let lastSerial = 0;

/** Callers that ask for the same thing while it is being fetched share one fetch. */
export const dedupeAsyncThunk = <A extends unknown[], R>(
  thunkCreator: (...args: A) => AppThunk<Promise<R>>,
  keyByArguments = false,
): ((...args: A) => AppThunk<Promise<R>>) => {
  lastSerial += 1;
  const serial = lastSerial;
  return (...args) =>
    (dispatch, getState) => {
      const key = keyByArguments ? `${serial}${JSON.stringify(args)}` : String(serial);
      const running = inFlight(getState().nonSerializable, { key });
      if (running) return running as Promise<R>;

      const promise = thunkCreator(...args)(dispatch, getState);
      dispatch(registerNonSerializable(key, promise, NAMESPACE));
      const forget = () => {
        // A logout in between may have let a new fetch take the key.
        if (inFlight(getState().nonSerializable, { key }) === promise) {
          dispatch(clearNonSerializable(key, NAMESPACE));
        }
      };
      // Both outcomes are handled here, so that this branch never counts as a failure nobody caught.
      promise.then(forget, forget);
      return promise;
    };
};
