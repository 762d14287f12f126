import type { ImportedSteps, ImportedWorkout } from '../records';

/** What the app does with a tracker. `lastSyncedDateUTC` is where the reading begins. */
export type WearableManager = {
  /** Rejects when the member refuses. */
  connect: () => Promise<void>;
  disconnect: () => Promise<void>;
  hasActiveConnection: () => Promise<boolean>;
  /** The workouts that have ended since; notes the end of the last one. */
  getData: (since: { lastSyncedDateUTC: string; userId: string }) => Promise<ImportedWorkout[]>;
  /** An entry for each day up to today. */
  fetchSteps: (since: { lastSyncedDateUTC: string }) => Promise<ImportedSteps[]>;
};

/** For each request of a sync: later ones join the one under way, so it must come to an end. */
export const READING_TIMEOUT = 30_000;

/** The message of a reading that failed because the tracker no longer lets the app in. */
export const UNAUTHORIZED = 'Unauthorized';
