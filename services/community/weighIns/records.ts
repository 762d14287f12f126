import type { WeighInGoal, WeighInRecord } from '@/auth/profile/records';
import type { Whole } from '../../whole';
import type { AwardRecord } from '../awards/records';

export type WeighIn = Whole<Omit<WeighInRecord, 'skippingReason'>> &
  Pick<WeighInRecord, 'skippingReason'> & {
    id: string;
    goals: WeighInGoal[];
    awards: AwardRecord[];
    /** False from the saving of the weight until the member has been through the remaining steps. */
    isFinished: boolean;
  };

export const bmi = (kilograms: number, centimetres: number) => kilograms / (centimetres / 100) ** 2;

export const pound = 0.45359237;

export const round = (kilograms: number) => Math.round(kilograms * 1e4) / 1e4;

export const weightChangeBucket = (loss: number) => {
  if (loss >= 1) return 'great-loss';
  if (loss > 0) return 'loss';
  return loss === 0 ? 'same' : 'gain';
};
