import { dayjs } from '@/platform/dates';
import { type HealthWorkout, healthStore } from '@/platform/health/healthStore';
import { debugLog } from '@/platform/reporting/debugLog';
import { messageOf } from '@/platform/reporting/messageOf';
import { withTimeLimit } from '@/platform/withTimeLimit';
import { WearableDeviceNames } from '../deviceNames';
import { noteLastEnd } from '../storedValues';
import { endsWithin, isOfSaneLength, MINUTE_MS, stepsEntry, toISO, workoutEntry } from './entries';
import { READING_TIMEOUT, type WearableManager } from './wearableManager';

export const AppleHealthErrors = { DEVICE_LOCK: 'Code=6' } as const;

const log = debugLog('AppleWearable');

const logged = (error: unknown): never => {
  log(messageOf(error));
  throw error;
};

const read = <T>(query: () => Promise<T>) => withTimeLimit(READING_TIMEOUT, query).catch(logged);

const endOf = ({ end }: HealthWorkout) => dayjs(end).valueOf();
const minutesOf = ({ start, end }: HealthWorkout) => dayjs(end).diff(start, 'minute');

export const AppleWearable: WearableManager = {
  connect: () => healthStore.requestAccess().catch(logged),

  // The permission can be taken back only in the phone's settings.
  disconnect: async () => {},

  hasActiveConnection: () =>
    healthStore
      .hasAskedForAccess()
      .catch((error) => messageOf(error).includes(AppleHealthErrors.DEVICE_LOCK)),

  async getData({ lastSyncedDateUTC, userId }) {
    const now = Date.now();
    const period = { startDate: new Date(lastSyncedDateUTC), endDate: new Date(now) };
    const workouts = (await read(() => healthStore.getWorkouts(period)))
      .filter((workout) => minutesOf(workout) > 0 && isOfSaneLength(minutesOf(workout) * MINUTE_MS))
      .filter((workout) => endsWithin(endOf(workout), lastSyncedDateUTC, now))
      .sort((a, b) => dayjs(a.start).diff(b.start));

    await noteLastEnd(userId, workouts.map(endOf));
    return workouts.map((workout) =>
      workoutEntry(workout.start, `PT${minutesOf(workout)}M`, {
        source: WearableDeviceNames.APPLE_HEALTH,
        startDateTime: toISO(workout.start),
        ...workout,
      }),
    );
  },

  async fetchSteps({ lastSyncedDateUTC }) {
    const startDate = dayjs(lastSyncedDateUTC).startOf('day').toDate();
    const days = await read(() =>
      healthStore.getDailySteps({ startDate, endDate: dayjs().endOf('day').toDate() }),
    );
    return days.map((day) => stepsEntry(day.startDate, day.value));
  },
};
