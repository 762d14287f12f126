import { unitConversions } from '@/config/unitConversions';
import { UnitSystem } from '@/config/unitSystem';
import { roundNumberToOneDecimal, roundNumberToTwoDecimals } from '@/ui/numbers/rounding';

const counted = (amount: number, unit: string) => `${amount} ${unit}${amount === 1 ? '' : 's'}`;

/** Screen readers spell "10st 3lbs" out letter by letter. */
export const getAccessibilityWeightValue = (
  pounds: number,
  unit: UnitSystem = UnitSystem.IMPERIAL,
): string => {
  if (pounds <= 0) return '';
  if (unit === UnitSystem.METRIC) {
    return counted(roundNumberToTwoDecimals(unitConversions.poundsToKilograms(pounds)), 'kilogram');
  }
  const [stones, rest] = unitConversions.poundsToStones(pounds);
  if (rest === 0) return `${stones} stone`;
  const poundPart = counted(roundNumberToOneDecimal(rest), 'pound');
  return stones === 0 ? poundPart : `${stones} stone ${poundPart}`;
};

/** Takes "5ft 6ins". */
export const getAccessibilityHeightLabel = (height = ''): string => {
  const [feet = '', inches] = height.split(' ');
  const spokenFeet = feet.replace('ft', ' foot');
  if (!inches) return spokenFeet;
  return `${spokenFeet} ${inches.replace('ins', Number.parseInt(inches, 10) === 1 ? ' inch' : ' inches')}`;
};
