/*
 * Defines the awards part of the store: the type to filter by and the answer with the learning
 * awards. The declarations below add its payloads and state to the store's shared types.
 */
import * as v from 'valibot';
import { fieldHandlers, handleActionsAsync } from '@/store/handleActionsAsync';
import { savedAs } from '@/store/savedSlices';

export const UPDATE_AWARD_TAB = 'awardActions/UPDATE_AWARD_TAB';
export const LEARNING_CONTENT_AWARDS = 'awardActions/LEARNING_CONTENT_AWARDS';

/**
 * One schema yields the state's type and describes the saved form, so a change here affects both.
 */
const stateShape = v.object({
  awardType: v.nullable(v.union([v.string(), v.number()])),
  learningAwards: v.nullable(v.object({ data: v.optional(v.array(v.unknown())) })),
});
export type AwardsState = v.InferOutput<typeof stateShape>;
export const savedAwards = savedAs(1, stateShape);

declare module '@/store/actions' {
  interface Payloads {
    [UPDATE_AWARD_TAB]: AwardsState['awardType'];
    [LEARNING_CONTENT_AWARDS]: Promise<{ data: unknown[] }>;
  }
}

declare module '@/store/rootState' {
  interface RootState {
    awards: AwardsState;
  }
}

const { set } = fieldHandlers<AwardsState>();

/**
 * Begins without a filter. The answer is stored whole, so the awards themselves sit under `data`.
 */
export const awardsReducer = handleActionsAsync<AwardsState>(
  { [UPDATE_AWARD_TAB]: set('awardType'), [LEARNING_CONTENT_AWARDS]: { resolved: set('learningAwards') } },
  { awardType: null, learningAwards: null },
);
