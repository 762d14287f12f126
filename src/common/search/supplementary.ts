import { fieldHandlers, type Handled, handleActionsAsync } from '@/store/handleActionsAsync';

export const TOTAL_RECIPE_COUNT = 'recipeActions/TOTAL_RECIPE_COUNT';
export const TOTAL_FEATURE_COUNT = 'featureActions/TOTAL_FEATURE_COUNT';
export const TOTAL_SUCCESS_STORIES_COUNT = 'successStoryActions/TOTAL_SUCCESS_STORIES_COUNT';
export const IMPORT_LEGACY_WEIGH_IN_HISTORY = 'profileActions/IMPORT_LEGACY_WEIGH_IN_HISTORY';
export const DONT_IMPORT_LEGACY_WEIGH_IN_HISTORY = 'profileActions/DONT_IMPORT_LEGACY_WEIGH_IN_HISTORY';
export const DISPLAY_ERROR_IMPORTING_MESSAGE = 'profileActions/DISPLAY_ERROR_IMPORTING_MESSAGE';
export const GET_PROFILE_HEIGHT = 'profileActions/GET_PROFILE_HEIGHT';

/** Counts that screens mention, and how the import of an older weigh-in history went. */
export type SupplementaryState = {
  totalRecipes: number;
  totalFeatures: number;
  totalSuccessStories: number;
  dontImport: boolean;
  targetWeight?: number | null;
  weeksCount?: number | null;
  importError: boolean;
  profileHeight?: number;
};

declare module '@/store/rootState' {
  interface RootState {
    supplementary: SupplementaryState;
  }
}

const count = (field: 'totalRecipes' | 'totalFeatures' | 'totalSuccessStories') => ({
  resolved: (state: SupplementaryState, { payload }: Handled<{ data: { count: number } }>) => ({
    ...state,
    [field]: payload.data.count,
  }),
});

type LegacyImport = { data?: Pick<SupplementaryState, 'weeksCount' | 'targetWeight'> } | undefined;

export const supplementaryReducer = handleActionsAsync<SupplementaryState>(
  {
    [TOTAL_RECIPE_COUNT]: count('totalRecipes'),
    [TOTAL_FEATURE_COUNT]: count('totalFeatures'),
    [TOTAL_SUCCESS_STORIES_COUNT]: count('totalSuccessStories'),
    [IMPORT_LEGACY_WEIGH_IN_HISTORY]: (state, { payload }: Handled<LegacyImport>) => ({
      ...state,
      weeksCount: payload?.data?.weeksCount,
      targetWeight: payload?.data?.targetWeight,
      dontImport: false,
      importError: false,
    }),
    [DONT_IMPORT_LEGACY_WEIGH_IN_HISTORY]: (state) => ({ ...state, dontImport: true }),
    [DISPLAY_ERROR_IMPORTING_MESSAGE]: (state) => ({ ...state, importError: true }),
    [GET_PROFILE_HEIGHT]: fieldHandlers<SupplementaryState>().setData('profileHeight'),
  },
  {
    totalRecipes: 500,
    totalFeatures: 10,
    totalSuccessStories: 10,
    dontImport: false,
    targetWeight: null,
    weeksCount: null,
    importError: false,
    profileHeight: 0,
  },
);
