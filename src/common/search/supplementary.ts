import * as v from 'valibot';
import type { Handled } from '@/store/actions';
import { fieldHandlers, handleActionsAsync } from '@/store/handleActionsAsync';
import { savedAs } from '@/store/savedSlices';

export const TOTAL_RECIPE_COUNT = 'recipeActions/TOTAL_RECIPE_COUNT';
export const TOTAL_FEATURE_COUNT = 'featureActions/TOTAL_FEATURE_COUNT';
export const TOTAL_SUCCESS_STORIES_COUNT = 'successStoryActions/TOTAL_SUCCESS_STORIES_COUNT';
export const IMPORT_LEGACY_WEIGH_IN_HISTORY = 'profileActions/IMPORT_LEGACY_WEIGH_IN_HISTORY';
export const DONT_IMPORT_LEGACY_WEIGH_IN_HISTORY = 'profileActions/DONT_IMPORT_LEGACY_WEIGH_IN_HISTORY';
export const DISPLAY_ERROR_IMPORTING_MESSAGE = 'profileActions/DISPLAY_ERROR_IMPORTING_MESSAGE';
export const GET_PROFILE_HEIGHT = 'profileActions/GET_PROFILE_HEIGHT';

/** Counts that screens mention, and how the import of an older weigh-in history went. */
const stateShape = v.object({
  totalRecipes: v.number(),
  totalFeatures: v.number(),
  totalSuccessStories: v.number(),
  dontImport: v.boolean(),
  targetWeight: v.nullish(v.number()),
  weeksCount: v.nullish(v.number()),
  importError: v.boolean(),
  profileHeight: v.nullish(v.number()),
});
type SupplementaryState = v.InferOutput<typeof stateShape>;
export const savedSupplementary = savedAs(1, stateShape);

type Count = { data: { count: number } };

declare module '@/store/actions' {
  interface Payloads {
    [TOTAL_RECIPE_COUNT]: Promise<Count>;
    [TOTAL_FEATURE_COUNT]: Promise<Count>;
    [TOTAL_SUCCESS_STORIES_COUNT]: Promise<Count>;
    [IMPORT_LEGACY_WEIGH_IN_HISTORY]: Promise<{
      data: Pick<SupplementaryState, 'weeksCount' | 'targetWeight'>;
    }>;
    [DONT_IMPORT_LEGACY_WEIGH_IN_HISTORY]: undefined | Promise<unknown>;
    [DISPLAY_ERROR_IMPORTING_MESSAGE]: undefined;
    [GET_PROFILE_HEIGHT]: Promise<{ data: number | null }>;
  }
}

declare module '@/store/rootState' {
  interface RootState {
    supplementary: SupplementaryState;
  }
}

const count = (field: 'totalRecipes' | 'totalFeatures' | 'totalSuccessStories') => ({
  resolved: (state: SupplementaryState, { payload }: Handled<Count>) => ({
    ...state,
    [field]: payload.data.count,
  }),
});

export const supplementaryReducer = handleActionsAsync<SupplementaryState>(
  {
    [TOTAL_RECIPE_COUNT]: count('totalRecipes'),
    [TOTAL_FEATURE_COUNT]: count('totalFeatures'),
    [TOTAL_SUCCESS_STORIES_COUNT]: count('totalSuccessStories'),
    [IMPORT_LEGACY_WEIGH_IN_HISTORY]: (state, { payload }) => ({
      ...state,
      weeksCount: payload?.data?.weeksCount,
      targetWeight: payload?.data?.targetWeight,
      dontImport: false,
      importError: false,
    }),
    [DONT_IMPORT_LEGACY_WEIGH_IN_HISTORY]: (state) => ({ ...state, dontImport: true }),
    [DISPLAY_ERROR_IMPORTING_MESSAGE]: (state) => ({ ...state, importError: true }),
    [GET_PROFILE_HEIGHT]: { resolved: fieldHandlers<SupplementaryState>().setData('profileHeight') },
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
