import * as v from 'valibot';
import { handleActionsAsync } from '@/store/handleActionsAsync';
import { savedAs } from '@/store/savedSlices';

export const SET_FEATURE_ACCESS = 'betaFeatureActions/SET_FEATURE_ACCESS';

/** Which features still being tried out this member may use. */
const stateShape = v.record(v.string(), v.boolean());
type BetaFeatureState = v.InferOutput<typeof stateShape>;
export const savedBetaFeature = savedAs(1, stateShape);

declare module '@/store/actions' {
  interface Payloads {
    [SET_FEATURE_ACCESS]: BetaFeatureState;
  }
}

declare module '@/store/rootState' {
  interface RootState {
    betaFeature: BetaFeatureState;
  }
}

export const betaFeatureReducer = handleActionsAsync<BetaFeatureState>(
  {
    [SET_FEATURE_ACCESS]: (state, { payload }) => ({ ...state, ...payload }),
  },
  {},
);
