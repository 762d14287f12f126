import { seedActivities } from './activities/seed';
import { seedDevices } from './devices/seed';
import { seedActivityGoals } from './goals/seed';
import { seedImports } from './imports/seed';
import { seedActivityTypes } from './types/seed';

export const seedActivity = (now: Date) => ({
  ...seedActivities(now),
  ...seedActivityGoals(now),
  ...seedActivityTypes(),
  ...seedDevices(),
  ...seedImports(),
});
