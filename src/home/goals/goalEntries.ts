import { deleteGoal, saveGoal, updateGoalAchieved } from '@/common/goals/goalActions';
import { goalEntriesSelector } from '@/common/goals/goalSelectors';
import { cleanGoalText, type Goal, type GoalEntry, goalFields } from '@/common/goals/records';
import { changeField } from '@/forms/state/formState';
import { formNames } from '@/forms/tables/formNames';
import type { AppThunk } from '@/store/types';

export const setGoalEntries = (entries: GoalEntry[]) =>
  changeField(formNames.WI_GOALS, goalFields.GOALS, entries);

/** `outdated` are the goals with this entry's earlier wordings, still to be deleted. */
export type SavedEntry = GoalEntry & { outdated?: Goal['id'][] };

/**
 * Makes the member's goals what the editor shows, top first. No request rewords a goal, so a new one takes its
 * place. Each step is noted in the form: after a failure, a second try repeats nothing. Once the editor has
 * closed, the form is the weigh-in's, which would save these goals again.
 */
export const saveGoalEntries =
  (isEditorOpen: () => boolean): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const stored = (id?: Goal['id']) => (id === undefined ? undefined : getState().entities.goal?.[id]);
    let entries: SavedEntry[] = goalEntriesSelector(getState());

    for (const [position, entry] of entries.entries()) {
      const text = cleanGoalText(entry.text);
      let { id, outdated = [] } = entry;
      if (cleanGoalText(stored(id)?.text) !== text) {
        if (id !== undefined) outdated = [...outdated, id];
        id = text ? (await dispatch(saveGoal(text)))[0]?.id : undefined;
        entries = entries.map((other, index) => (index === position ? { text, id, outdated } : other));
        if (isEditorOpen()) dispatch(setGoalEntries(entries));
      }
      for (const oldId of outdated.filter(stored)) {
        if (id !== undefined && stored(oldId)?.achieved && !stored(id)?.achieved) {
          await dispatch(updateGoalAchieved(id));
        }
        await dispatch(deleteGoal(oldId));
      }
    }
  };

/** Deletes what the service still holds of an entry. */
export const deleteGoalEntry =
  ({ id, outdated = [] }: SavedEntry): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    for (const goalId of [...outdated, id]) {
      if (goalId !== undefined && getState().entities.goal?.[goalId]) await dispatch(deleteGoal(goalId));
    }
  };

export const putGoalEntryBack =
  (entry: SavedEntry): AppThunk =>
  (dispatch, getState) => {
    dispatch(setGoalEntries([...goalEntriesSelector(getState()), entry]));
  };
