import { type Handled, handleActionsAsync } from '@/store/handleActionsAsync';

export const SET_FEATURE_ACCESS = 'betaFeatureActions/SET_FEATURE_ACCESS';

/** Which features still being tried out this member may use. */
export type BetaFeatureState = Record<string, boolean>;

declare module '@/store/rootState' {
  interface RootState {
    betaFeature: BetaFeatureState;
  }
}

export const betaFeatureReducer = handleActionsAsync<BetaFeatureState>(
  {
    [SET_FEATURE_ACCESS]: (state, { payload }: Handled<BetaFeatureState>) => ({ ...state, ...payload }),
  },
  {},
);
