import { unitConversions } from '@/config/unitConversions';
import { UnitSystem } from '@/config/unitSystem';
import { getWeightValue } from '@/ui/numbers/getWeightValue';

/** Stories tell their weights in pounds, and every reader sees stones and pounds. */
export const storyWeight = (pounds: number): string =>
  getWeightValue({ weight: unitConversions.poundsToKilograms(pounds), weightUnit: UnitSystem.IMPERIAL });
