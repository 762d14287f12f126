import { unitConversions } from '@/config/unitConversions';
import { UnitSystem } from '@/config/unitSystem';
import { getMessage } from '@/messages/catalogue';
import type { Pair } from '@/ui/inputs/usePairPicker';
import { composeHeightImperialToMetric } from '../tables/compositeInputs';

export const feetString = (feet: number) => `${feet}'`;
export const inchString = (inches: number) => `${inches}"`;
export const metersString = (meters: number) => `${meters}m`;
export const centimetersString = (centimeters: number) => `${centimeters}cm`;

const entries = (count: number, text: (index: number) => string) =>
  Array.from({ length: count }, (_, index) => text(index));

const imperialColumns = [entries(10, feetString), entries(24, (halves) => inchString(halves / 2))] as const;
const metricColumns = [entries(3, metersString), entries(100, centimetersString)] as const;

export const createDefaultData = (unit: UnitSystem) =>
  unit === UnitSystem.IMPERIAL ? imperialColumns : metricColumns;

export const measureUnitLabel = (unit: UnitSystem): Pair =>
  unit === UnitSystem.IMPERIAL
    ? [
        getMessage('general.measureUnit.height.feet.labelAbbreviation'),
        getMessage('general.measureUnit.height.inches.labelAbbreviation'),
      ]
    : [
        getMessage('general.measureUnit.height.meters.labelAbbreviation'),
        getMessage('general.measureUnit.height.centimeters.labelAbbreviation'),
      ];

/** Feet and inches, or metres and centimetres. Inches are whole, unless the height was picked with a half. */
export const heightParts = (centimeters: number, unit: UnitSystem): Pair<number> => {
  if (unit === UnitSystem.METRIC) return unitConversions.centimetersToMeters(Math.round(centimeters));
  const exact = Math.round(unitConversions.centimetersToInches(centimeters) * 1000) / 1000;
  const inches = exact % 1 === 0.5 ? exact : Math.floor(exact);
  return [Math.floor(inches / 12), inches % 12];
};

export const heightEntries = (centimeters: number, unit: UnitSystem): Pair => {
  const [large, small] = heightParts(centimeters, unit);
  return unit === UnitSystem.IMPERIAL
    ? [feetString(large), inchString(small)]
    : [metersString(large), centimetersString(small)];
};

export const toCentimeters = (chosen: Pair, unit: UnitSystem): number => {
  const [large = 0, small = 0] = chosen.map((entry) => Number.parseFloat(entry));
  return unit === UnitSystem.IMPERIAL
    ? (composeHeightImperialToMetric({ feet: String(large), inches: String(small) }) ?? 0)
    : large * 100 + small;
};

/** "5 6" or "1m 70cm". */
export const formatHeight = (centimeters: number, unit: UnitSystem) =>
  (unit === UnitSystem.IMPERIAL
    ? heightParts(centimeters, unit).map(Math.floor)
    : heightEntries(centimeters, unit)
  ).join(' ');
