import { seedActivities } from './activities/seed';
import { seedActivityTypes } from './types/seed';

export const seedActivity = (now: Date) => ({
  ...seedActivities(now),
  ...seedActivityTypes(),
});
