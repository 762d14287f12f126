import { captureErrorReport } from '@/platform/reporting/crashReporter';
import type { AddListener } from '@/store/listeners';

/** Registers listeners that turn a feature's actions into events; `failure` names the report of one that throws. */
export type ListenerModule = (
  addListener: AddListener<{ failure?: string | ((error: unknown) => string) }>,
) => void;

/** Listeners run inside the dispatch, before the reducers: one that threw would swallow its action. */
export const guarded =
  (addListener: AddListener): Parameters<ListenerModule>[0] =>
  ({ failure, filter = [], ...spec }, handler) =>
    addListener(spec, (action, getState, dispatch) => {
      try {
        if ([filter].flat().every((holds) => holds(action, getState, dispatch)))
          handler(action, getState, dispatch);
      } catch (errorObject) {
        const message = typeof failure === 'function' ? failure(errorObject) : failure;
        captureErrorReport({ errorMessage: message ?? `Error tracking ${action.type}`, errorObject });
      }
    });
