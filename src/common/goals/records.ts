import * as s from '@/gateway/schema';

/** Something a member means to do this week to stay on track. */
export const goalSchema = s.record({ id: s.id, text: s.text }, { achieved: s.flag });
export type Goal = s.Infer<typeof goalSchema>;

declare module '@/store/entities/entityTypes' {
  interface Entities {
    goal: Goal;
  }
}

export const goalFields = { GOALS: 'goals' } as const;

/** A row of the form "goals". Only a goal that the service holds has an id. */
export type GoalEntry = { id?: Goal['id']; text?: string; achieved?: boolean };

export const cleanGoalText = (text = ''): string => text.trim().replace(/\s+/g, ' ');
