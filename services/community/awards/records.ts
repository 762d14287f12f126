/*
 * Adds an id, a date and any weight loss to a weigh-in's award.
 */
import type { WeighInRecord } from '@/auth/profile/records';

export type AwardRecord = NonNullable<WeighInRecord['awards']>[number] & {
  id: string;
  weightLossAward?: { weightLoss: number; unitOfMeasure: 0 | 1 };
  createdDateUTC: string;
};
