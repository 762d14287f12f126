import * as v from 'valibot';
import { creatorOf } from '@/store/actions';
import { handleActionsAsync } from '@/store/handleActionsAsync';
import { savedAs } from '@/store/savedSlices';

export const SET_ACTIVITY_IMPORT_ID = 'appActivityActions/SET_ACTIVITY_IMPORT_ID';

const stateShape = v.object({
  /** "Loading" while an import is being asked for, then the id of the one whose outcome is awaited. */
  activityImportId: v.nullable(v.string()),
});
type ActivityImportsState = v.InferOutput<typeof stateShape>;
export const savedActivityImports = savedAs(1, stateShape);

declare module '@/store/actions' {
  interface Payloads {
    [SET_ACTIVITY_IMPORT_ID]: string | null;
  }
}

declare module '@/store/rootState' {
  interface RootState {
    activityImports: ActivityImportsState;
  }
}

/** In place of the id, while the request for an import is on its way. */
export const IMPORT_LOADING = 'Loading';

export const setActivityImportId = creatorOf(SET_ACTIVITY_IMPORT_ID);

export const activityImportsReducer = handleActionsAsync<ActivityImportsState>(
  {
    [SET_ACTIVITY_IMPORT_ID]: (_state, { payload }) => ({
      activityImportId: payload,
    }),
  },
  { activityImportId: null },
);
