import { unitConversions } from '@/config/unitConversions';
import { UnitSystem } from '@/config/unitSystem';
import { getMessage, type PlainMessageKey } from '@/messages/catalogue';
import type { Pair } from '@/ui/inputs/usePairPicker';

const { kilogramsToPounds, poundsToKilograms, poundsToStones, stonesToPounds } = unitConversions;

/** One way of picking a weight: its two columns, and the way between an entry of each and kilograms. */
type WeightScale = {
  columns: Pair<readonly string[]>;
  listTitles: Pair<PlainMessageKey>;
  /** The entries nearest to a weight. */
  parseWeight: (kilograms: number) => Pair;
  toKilograms: (chosen: Pair) => number;
};

const entries = (count: number, text: (index: number) => string = String) =>
  Array.from({ length: count }, (_, index) => text(index));

const HALF = '½';
const wholesAndTenths = [entries(400), entries(10, (tenths) => `.${tenths}`)] as const;

const inTenths = (amount: number): Pair => {
  const tenths = Math.min(Math.round(amount * 10), 3999);
  return [String(Math.floor(tenths / 10)), `.${tenths % 10}`];
};

const kilograms: WeightScale = {
  columns: wholesAndTenths,
  listTitles: ['weighInInput.kiloValue', 'weighInInput.decimalValue'],
  parseWeight: inTenths,
  toKilograms: (chosen) => Number(chosen.join('')),
};

const pounds: WeightScale = {
  columns: wholesAndTenths,
  listTitles: ['weighInInput.poundsValue', 'weighInInput.decimalValue'],
  parseWeight: (weight) => inTenths(kilogramsToPounds(weight)),
  toKilograms: (chosen) => poundsToKilograms(chosen.join('')),
};

const stones: WeightScale = {
  columns: [entries(60), entries(28, (halves) => (halves / 2).toFixed(1))],
  listTitles: ['weighInInput.stonesValue', 'weighInInput.poundsValue'],
  parseWeight: (weight) => {
    const [whole, rest] = poundsToStones(kilogramsToPounds(weight));
    return [String(whole), rest.toFixed(1)];
  },
  toKilograms: ([whole, rest]) => poundsToKilograms(stonesToPounds(whole) + Number(rest)),
};

const poundsAndHalves: WeightScale = {
  columns: [entries(100), ['0', HALF]],
  listTitles: ['weighInInput.poundsValue', 'weighInInput.fractionValue'],
  parseWeight: (weight) => {
    const halves = Math.round(kilogramsToPounds(weight) * 2);
    return [String(Math.floor(halves / 2)), halves % 2 ? HALF : '0'];
  },
  toKilograms: ([whole, half]) => poundsToKilograms(Number(whole) + (half === HALF ? 0.5 : 0)),
};

export const weightScaleFor = (
  weightUnit: UnitSystem,
  useStones: boolean,
  poundsOnly = false,
): WeightScale => {
  if (weightUnit === UnitSystem.METRIC) return kilograms;
  if (!useStones) return pounds;
  return poundsOnly ? poundsAndHalves : stones;
};

export const createDefaultData = (...mode: Parameters<typeof weightScaleFor>) =>
  weightScaleFor(...mode).columns;

/** The entries to start from; zeros without a weight. */
export const parseWeight = (weight: number | null | undefined, ...mode: Parameters<typeof weightScaleFor>) =>
  weightScaleFor(...mode).parseWeight(weight ?? 0);

export const measureUnitLabel = (weightUnit: UnitSystem) =>
  getMessage(
    `general.measureUnit.weight.${weightUnit === UnitSystem.METRIC ? 'kilogram' : 'pounds'}.labelAbbreviation`,
  );

export const spokenUnit = (weightUnit: UnitSystem) =>
  getMessage(
    weightUnit === UnitSystem.METRIC ? 'weighIn.accessibility.kg' : 'general.measureUnit.weight.pounds.label',
  );
