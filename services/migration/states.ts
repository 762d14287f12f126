import type { MigrationState as AppStates } from '@/registration/migration/records';

/** Repeated here because the app's module needs a phone to load. */
export const MigrationState = {
  INITIAL: 1,
  SECURITY_ANSWER_NOT_SET: 3,
  SECURITY_ANSWER_SET: 4,
  LEGACY_DATA_LOADED: 9,
  COMPLETED: 15,
} as const satisfies Partial<typeof AppStates>;
