import type { SchemaForm } from '@/forms/stepper/useSchemaForm';

export const restartJourneyFields = {
  START_DATE: 'startDateUTC',
  CURRENT_HEIGHT: 'currentHeight',
  START_WEIGHT: 'startWeight',
  TARGET_WEIGHT: 'targetWeight',
} as const;

export type RestartValues = {
  /** The picked calendar day, "YYYY-MM-DD". */
  startDateUTC?: string;
  currentHeight?: number;
  startWeight?: number;
  /** Null when a group member has skipped it. */
  targetWeight?: number | null;
};

export type RestartStepProps = { form: SchemaForm<RestartValues> };
