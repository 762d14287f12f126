import type { WeighInGoal, WeighInRecord } from '@/auth/profile/records';
import type { Whole } from '../../whole';
import type { AwardRecord } from '../awards/records';

export type WeighIn = Whole<Omit<WeighInRecord, 'skippingReason'>> &
  Pick<WeighInRecord, 'skippingReason'> & { id: string; goals: WeighInGoal[]; awards: AwardRecord[] };
