import * as v from 'valibot';
import { fieldHandlers, handleActionsAsync } from '@/store/handleActionsAsync';
import { afresh, savedAs } from '@/store/savedSlices';
import type { AwardType } from './awardCatalogue';
import { type LearningAward, learningAwardSchema } from './records';

export const UPDATE_AWARD_TAB = 'awardActions/UPDATE_AWARD_TAB';
export const LEARNING_CONTENT_AWARDS = 'awardActions/LEARNING_CONTENT_AWARDS';

const stateShape = v.object({
  /** The open tab also filters the previews, so it mustn't outlive an app that was closed on it. */
  awardType: afresh<AwardType | null>(null),
  /** The signed-in member's; null while a search runs and after one has failed. */
  learningAwards: v.nullable(v.object({ data: v.array(learningAwardSchema) })),
});
type AwardsState = v.InferOutput<typeof stateShape>;
export const savedAwards = savedAs(1, stateShape);

declare module '@/store/actions' {
  interface Payloads {
    [UPDATE_AWARD_TAB]: AwardType | null;
    [LEARNING_CONTENT_AWARDS]: Promise<{ data: LearningAward[] }>;
  }
}

declare module '@/store/rootState' {
  interface RootState {
    awards: AwardsState;
  }
}

const { set } = fieldHandlers<AwardsState>();
const forget = (state: AwardsState): AwardsState => ({ ...state, learningAwards: null });

export const awardsReducer = handleActionsAsync<AwardsState>(
  {
    [UPDATE_AWARD_TAB]: set('awardType'),
    [LEARNING_CONTENT_AWARDS]: { pending: forget, resolved: set('learningAwards'), rejected: forget },
  },
  { awardType: null, learningAwards: null },
);
