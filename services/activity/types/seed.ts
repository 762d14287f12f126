import type { ActivityType } from './records';

const strengthening = 1;

const activityTypes: ActivityType[] = (
  [
    ['Walking', 0],
    ['Brisk walking', 0],
    ['Running', 0],
    ['Cycling', 0],
    ['Swimming', 0],
    ['Dancing', 0],
    ['Gardening', 0],
    ['Housework', 0],
    ['Yoga', strengthening],
    ['Pilates', strengthening],
    ['Weight training', strengthening],
    ['Resistance bands', strengthening],
    ['Football', 0],
    ['Badminton', 0],
    ['Bowls', 0],
    ['Climbing stairs', 0],
  ] as const
).map(([title, categories], index) => ({
  id: String(401 + index),
  title,
  description: '',
  categories,
  isSystem: true,
}));

export function activityTypeCalled(title: string) {
  const type = activityTypes.find((candidate) => candidate.title === title);
  if (!type) throw new Error(`No activity is called "${title}"`);
  return type;
}

export const seedActivityTypes = () => ({ activityTypes: structuredClone(activityTypes) });
