import { cleanGoalText, type GoalEntry } from '@/common/goals/records';
import type { AppThunk } from '@/store/types';
import { changeCommitmentAction, finishWeighIn, saveCommitment, saveGoals } from '../../weighInActions';

export type GoalsValues = { commitment: number; goals?: GoalEntry[] };

/** Goals that the service already has aren't sent again. */
const executeRemaining =
  ({ goals: entries = [] }: GoalsValues): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const goals = entries
      .map(({ text, achieved = false }) => ({ text: cleanGoalText(text), achieved }))
      .filter(({ text }) => text);
    const saved = getState().weighIn.savedWeighIn?.goals ?? [];
    if (goals.some((goal) => !saved.some(({ text }) => text === goal.text))) await dispatch(saveGoals(goals));

    await dispatch(finishWeighIn());
  };

/** The week is complete only when all of this is. After a failure it can be run again. */
export const closeWeek =
  (values: GoalsValues): AppThunk<Promise<void>> =>
  async (dispatch) => {
    dispatch(changeCommitmentAction(values.commitment));
    await dispatch(saveCommitment(values.commitment));
    await dispatch(executeRemaining(values));
  };
