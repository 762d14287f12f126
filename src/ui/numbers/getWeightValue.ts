import { marketConfig } from '@/config/marketConfig';
import { unitConversions } from '@/config/unitConversions';
import { UnitSystem } from '@/config/unitSystem';
import { getMessage as catalogueMessage, type GetMessage } from '@/messages/catalogue';
import { roundNumberToOneDecimal, roundNumberToTwoDecimals } from './rounding';

export type WeightValueOptions = {
  /** Kilograms; pounds for an imperial member when `convertWeight` is off. */
  weight: number | null | undefined;
  weightUnit?: UnitSystem;
  getMessage?: GetMessage;
  imperialWeightUseStones?: boolean;
  convertWeight?: boolean;
  numberOnly?: boolean;
  multiLine?: boolean;
  useAbbreviation?: boolean;
};

const shortUnits = {
  kilogram: 'general.measureUnit.weight.kilogram.abbreviation',
  stone: 'general.measureUnit.weight.stone.labelAbbreviation',
  pound: 'general.measureUnit.weight.pounds.abbreviation',
} as const;

const fullUnits = {
  kilogram: 'general.measureUnit.weight.kilogram.label',
  stone: 'general.measureUnit.weight.stone.label',
  pound: 'general.measureUnit.weight.pounds.label',
} as const;

/** A weight as the member reads it: in kilograms, in stones and pounds, or in pounds alone. */
export const getWeightValue = ({
  weight,
  weightUnit = UnitSystem.IMPERIAL,
  getMessage = catalogueMessage,
  imperialWeightUseStones = marketConfig.imperialWeightUseStones,
  convertWeight = true,
  numberOnly = false,
  multiLine = false,
  useAbbreviation = true,
}: WeightValueOptions): string => {
  const units = useAbbreviation ? shortUnits : fullUnits;
  const separator = multiLine ? '\n' : ' ';
  const withUnit = (WEIGHT: number, unit: 'kilogram' | 'pound', gap: string) =>
    numberOnly ? String(WEIGHT) : `${WEIGHT}${gap}${getMessage(units[unit], { WEIGHT })}`;

  if (weightUnit === UnitSystem.METRIC)
    return withUnit(roundNumberToTwoDecimals(weight), 'kilogram', separator);
  if (weightUnit !== UnitSystem.IMPERIAL) return '';

  const given = weight || 0;
  const allPounds = convertWeight ? roundNumberToOneDecimal(unitConversions.kilogramsToPounds(given)) : given;
  if (!imperialWeightUseStones) return withUnit(roundNumberToTwoDecimals(allPounds), 'pound', separator);

  const [stones, pounds] = unitConversions.poundsToStones(allPounds);
  const stoneText = numberOnly ? String(stones) : `${stones}${getMessage(units.stone)}`;
  if (pounds === 0) return stones !== 0 || weight === 0 || numberOnly ? stoneText : '';
  if (stones === 0) return withUnit(pounds, 'pound', multiLine ? '\n' : '');
  return `${stoneText}${numberOnly ? ' ' : separator}${withUnit(pounds, 'pound', '')}`;
};
