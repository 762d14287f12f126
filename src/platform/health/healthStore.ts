type Period = { startDate: Date; endDate: Date };

/** `activityId` is the kind of workout, by Apple's numbers; the times are ISO 8601. */
export type HealthWorkout = {
  id: string;
  start: string;
  end: string;
  activityId: number;
  activityName: string;
};
type DailySteps = { startDate: string; value: number };

export type HealthStore = {
  /** Asks, once, to read workouts and steps. The phone never tells what the member chose. */
  requestAccess: () => Promise<void>;
  /** Whether access has been asked for; this can be told on a locked phone, too. */
  hasAskedForAccess: () => Promise<boolean>;
  /** Earliest first. Like the steps, they can't be read on a locked phone. */
  getWorkouts: (period: Period) => Promise<HealthWorkout[]>;
  /** A total for each local day with steps, earliest first. The period begins at a midnight. */
  getDailySteps: (period: Period) => Promise<DailySteps[]>;
};

const unavailable = () => Promise.reject(new Error('This device has no health store'));

/** Only iPhones have one. */
export const healthStore: HealthStore = {
  requestAccess: unavailable,
  hasAskedForAccess: async () => false,
  getWorkouts: unavailable,
  getDailySteps: unavailable,
};
