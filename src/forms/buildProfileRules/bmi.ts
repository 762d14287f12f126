// Nothing calls these. The health limits in force are those of forms/rules/calculateBmi.
import { calculateBmiMetric } from '../rules/calculateBmi';

export const calculateBmi = calculateBmiMetric;

const bmiTest = (holds: (bmi: number) => boolean) => (kilograms: number, centimeters: number) =>
  holds(calculateBmi(kilograms, centimeters));

// The same in every market, unlike those of the forms' rules.
export const canWeighIn = bmiTest((bmi) => bmi >= 17);
export const isAtRisk = bmiTest((bmi) => bmi <= 20);
export const isDangerous = bmiTest((bmi) => bmi < 18.5);
export const isBmiRangeSafe = bmiTest((bmi) => bmi >= 23);
export const isTransferBmiRangeSafe = bmiTest((bmi) => bmi >= 20);
