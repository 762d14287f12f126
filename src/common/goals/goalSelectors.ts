import { createSelector } from 'reselect';
import { userIdSelector } from '@/auth/account/accountSelectors';
import { formValueSelector } from '@/forms/state/formSelectors';
import { formNames } from '@/forms/tables/formNames';
import { goalsCollectionId } from '@/store/collections/collectionIds';
import { makeCollectionSelector } from '@/store/collections/collectionSelector';
import { entityTypes } from '@/store/entities/entityTypes';
import type { RootState } from '@/store/types';
import { type Goal, type GoalEntry, goalFields } from './records';

export type GoalItem = { id: Goal['id']; value: string; isFinished: boolean };

export const goalsSelector = createSelector([(goals: (Goal | null)[]) => goals], (goals): GoalItem[] =>
  goals.flatMap((goal) => (goal ? [{ id: goal.id, value: goal.text, isFinished: !!goal.achieved }] : [])),
);

const collectionSelector = makeCollectionSelector(entityTypes.GOAL);

export const ownGoalsSelector = (state: RootState): GoalItem[] => {
  const collectionId = goalsCollectionId({ userId: userIdSelector(state) });
  return goalsSelector(collectionSelector(state, { collectionId }).entities);
};

export const areGoalsOutdatedSelector = (state: RootState): boolean =>
  state.collections[goalsCollectionId({ userId: userIdSelector(state) })]?.pagination.total === null;

const noEntries: GoalEntry[] = [];

/** What stands in a goal editor's form. */
export const goalEntriesOf = (form: string) => {
  const entries = formValueSelector(form, goalFields.GOALS);
  return (state: RootState) => (entries(state) as GoalEntry[] | undefined) ?? noEntries;
};

/** What the weigh-in will save. */
export const goalEntriesSelector = goalEntriesOf(formNames.WI_GOALS);
