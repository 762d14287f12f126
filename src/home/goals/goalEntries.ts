import { deleteGoal, getGoals, saveGoal, updateGoalAchieved } from '@/common/goals/goalActions';
import { goalEntriesOf, ownGoalsSelector } from '@/common/goals/goalSelectors';
import { cleanGoalText, type Goal, type GoalEntry, goalFields } from '@/common/goals/records';
import { changeField } from '@/forms/state/formState';
import { sendOnce } from '@/gateway/sendOnce';
import type { AppThunk } from '@/store/types';

export const setGoalEntries = (form: string, entries: GoalEntry[]) =>
  changeField(form, goalFields.GOALS, entries);

/** `outdated` are the goals with this entry's earlier wordings, still to be deleted. */
export type SavedEntry = GoalEntry & { outdated?: Goal['id'][] };

const create =
  (text: string): AppThunk<Promise<Goal['id'] | undefined>> =>
  async (dispatch) =>
    (await dispatch(saveGoal(text)))[0]?.id;

/** For one opening of the editor: saves a goal once, also when an answer is lost between two tries. */
export const createGoalSaver = () =>
  sendOnce<string, { id: Goal['id']; value: string }, Goal['id'] | undefined>({
    create,
    read: () => async (dispatch, getState) => {
      await dispatch(getGoals(true));
      return ownGoalsSelector(getState());
    },
    isFrom: ({ id, value }, { draft, before }) => value === draft && !before.entities.goal?.[id],
    adopt:
      ({ id, value }, text) =>
      async (dispatch) => {
        if (value === text) return id;
        await dispatch(deleteGoal(id));
        return dispatch(create(text));
      },
  });

/**
 * Makes the member's goals what the editor shows, top first. No request rewords a goal, so a new one takes its
 * place. Each step is noted in the form, while that is open: after a failure, a second try repeats nothing.
 */
export const saveGoalEntries =
  (
    form: string,
    saveOnce: ReturnType<typeof createGoalSaver>,
    isEditorOpen: () => boolean,
  ): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const stored = (id?: Goal['id']) => (id === undefined ? undefined : getState().entities.goal?.[id]);
    const opened = (getState().form[form]?.initial[goalFields.GOALS] ?? []) as GoalEntry[];
    let entries: SavedEntry[] = goalEntriesOf(form)(getState());

    for (const [position, entry] of entries.entries()) {
      const text = cleanGoalText(entry.text);
      let { id, outdated = [] } = entry;
      // Binned in the list behind, which the service did only after the editor had opened.
      if (!stored(id) && opened.some((goal) => goal.id === id && cleanGoalText(goal.text) === text)) continue;
      if (cleanGoalText(stored(id)?.text) !== text) {
        if (id !== undefined) outdated = [...outdated, id];
        id = text ? await dispatch(saveOnce(text)) : undefined;
        entries = entries.map((other, index) => (index === position ? { text, id, outdated } : other));
        if (isEditorOpen()) dispatch(setGoalEntries(form, entries));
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
  (form: string, entry: SavedEntry): AppThunk =>
  (dispatch, getState) => {
    dispatch(setGoalEntries(form, [...goalEntriesOf(form)(getState()), entry]));
  };
