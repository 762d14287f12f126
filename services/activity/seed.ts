import { seedActivities } from './activities/seed';
import { seedActivityGoals } from './goals/seed';
import { seedActivityTypes } from './types/seed';

export const seedActivity = (now: Date) => ({
  ...seedActivities(now),
  ...seedActivityGoals(now),
  ...seedActivityTypes(),
});
