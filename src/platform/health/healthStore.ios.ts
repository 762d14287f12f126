import {
  AuthorizationRequestStatus,
  getRequestStatusForAuthorization,
  isHealthDataAvailable,
  queryStatisticsCollectionForQuantity,
  queryWorkoutSamples,
  requestAuthorization,
  WorkoutActivityType,
} from '@kingstinct/react-native-healthkit';
import type { HealthStore } from './healthStore';

const STEPS = 'HKQuantityTypeIdentifierStepCount';
const access = { toRead: ['HKWorkoutTypeIdentifier', STEPS] } as const;

const hasAskedForAccess = async () =>
  isHealthDataAvailable() &&
  (await getRequestStatusForAuthorization(access)) === AuthorizationRequestStatus.unnecessary;

/** A query before the question would crash the app. */
const requireAccess = async () => {
  if (!(await hasAskedForAccess())) throw new Error('Access to the health store has not been asked for');
};

/** "crossTraining" is "Cross Training". */
const nameOf = (type: WorkoutActivityType) =>
  (WorkoutActivityType[type] ?? 'other')
    .replace(/[A-Z]/g, ' $&')
    .replace(/^./, (first) => first.toUpperCase());

export const healthStore: HealthStore = {
  hasAskedForAccess,

  requestAccess: async () => {
    if (!(await requestAuthorization(access)))
      throw new Error('Unable to ask for access to the health store');
  },

  getWorkouts: async (date) => {
    await requireAccess();
    const workouts = await queryWorkoutSamples({ filter: { date }, limit: 0, ascending: true });
    return workouts.map(({ uuid, startDate, endDate, workoutActivityType }) => ({
      id: uuid,
      start: startDate.toISOString(),
      end: endDate.toISOString(),
      activityId: workoutActivityType,
      activityName: nameOf(workoutActivityType),
    }));
  },

  getDailySteps: async (date) => {
    await requireAccess();
    // The store's own sums count a step once, though both the phone and a watch recorded it.
    const days = await queryStatisticsCollectionForQuantity(
      STEPS,
      ['cumulativeSum'],
      date.startDate,
      { day: 1 },
      { filter: { date }, unit: 'count' },
    );
    // A recording that runs across the first midnight brings the day before along, with its own steps alone.
    return days.flatMap(({ startDate, sumQuantity }) =>
      startDate && startDate >= date.startDate && sumQuantity
        ? [{ startDate: startDate.toISOString(), value: Math.round(sumQuantity.quantity) }]
        : [],
    );
  },
};
