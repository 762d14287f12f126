import { type Handled, handleActionsAsync } from '@/store/handleActionsAsync';

export const SET_ACTIVITY_IMPORT_ID = 'appActivityActions/SET_ACTIVITY_IMPORT_ID';

export type ActivityImportsState = {
  /** "Loading" while an import is being asked for, then the id of the one whose outcome is awaited. */
  activityImportId: string | null;
};

declare module '@/store/rootState' {
  interface RootState {
    activityImports: ActivityImportsState;
  }
}

export const activityImportsReducer = handleActionsAsync<ActivityImportsState>(
  {
    [SET_ACTIVITY_IMPORT_ID]: (_state, { payload }: Handled<string | null>) => ({
      activityImportId: payload,
    }),
  },
  { activityImportId: null },
);
