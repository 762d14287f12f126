/*
 * Supplies the action plans that the community state starts with, and the last goal id they use.
 */
import { idOf } from '../../club/members';

export type Goal = { id: string; text: string; achieved: boolean };

const goals: Record<string, Goal[]> = {
  [idOf('GraceWalksOn')]: [
    { id: '4', text: 'Take the long way round with the dog', achieved: false },
    { id: '3', text: 'Make a big pot of soup on Sunday', achieved: true },
    { id: '2', text: 'Keep the fruit bowl full', achieved: false },
    { id: '1', text: 'Stay to the end of group night', achieved: false },
  ],
  [idOf('CarolCarriesOn')]: [{ id: '5', text: 'Plan my meals on Sunday', achieved: false }],
};

/**
 * The plans are cloned because the routes change goals in place. `lastGoalId` must not be below
 * the highest id above, as the next goal takes the number after it.
 */
export const seedGoals = () => ({
  /** The action plans, by member, newest first. */
  goals: structuredClone(goals),
  lastGoalId: 5,
});
