import { fieldHandlers, handleActionsAsync } from '@/store/handleActionsAsync';

export const UPDATE_AWARD_TAB = 'awardActions/UPDATE_AWARD_TAB';
export const LEARNING_CONTENT_AWARDS = 'awardActions/LEARNING_CONTENT_AWARDS';

export type AwardsState = {
  awardType: string | number | null;
  /** Only an answer has `data`; readers look at nothing else. */
  learningAwards: { data?: unknown[] } | null;
};

declare module '@/store/rootState' {
  interface RootState {
    awards: AwardsState;
  }
}

const { set } = fieldHandlers<AwardsState>();

export const awardsReducer = handleActionsAsync<AwardsState>(
  { [UPDATE_AWARD_TAB]: set('awardType'), [LEARNING_CONTENT_AWARDS]: { resolved: set('learningAwards') } },
  { awardType: null, learningAwards: null },
);
