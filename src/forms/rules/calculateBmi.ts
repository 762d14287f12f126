import { marketConfig } from '@/config/marketConfig';
import { UnitSystem } from '@/config/unitSystem';

export const calculateBmiMetric = (kilograms: number, centimeters: number) =>
  kilograms / (centimeters / 100) ** 2;

export const calculateBmiImperial = (pounds: number, inches: number) => (pounds / inches ** 2) * 703;

/** Metric unless the unit system says imperial. */
export const calculateBmi = (unitSystem: number | undefined, weight: number, height: number) =>
  (unitSystem === UnitSystem.IMPERIAL ? calculateBmiImperial : calculateBmiMetric)(weight, height);

type Measure = number | string | null | undefined;

const toNumber = (measure: Measure) => (measure === undefined ? Number.NaN : Number(measure));

/** An absent measure makes every test false; an empty one counts as 0. */
const bmi = (kilograms: Measure, centimeters: Measure) =>
  // Without the division's rounding error, which would put an index that is exactly on a limit beyond it.
  Number(calculateBmiMetric(toNumber(kilograms), toNumber(centimeters)).toFixed(9));

export const canRegister = (kilograms: Measure, centimeters: Measure) =>
  bmi(kilograms, centimeters) >= marketConfig.registerBMI;

export const canWeighIn = (kilograms: Measure, centimeters: Measure) =>
  bmi(kilograms, centimeters) >= marketConfig.weighInBMI;

export const isAtRisk = (kilograms: Measure, centimeters: Measure) =>
  bmi(kilograms, centimeters) <= marketConfig.atRiskBMI;

export const isDangerous = (kilograms: Measure, centimeters: Measure) =>
  bmi(kilograms, centimeters) < marketConfig.dangerousBMI;
