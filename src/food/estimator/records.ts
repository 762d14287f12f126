import * as s from '@/gateway/schema';
import type { PlainMessageKey } from '@/messages/catalogue';

/** What the values on a label refer to. */
export const PortionMeasureUnit = { G: 0, ML: 1, SERVING: 2 } as const;
export const TypeOfCalories = { KCAL: 0, KJ: 1 } as const;

/** A unit as the form holds it, as it is shown, and as the service is told. */
type Unit = { code: number; label: PlainMessageKey; requestText: string };
/** The first is the usual one. */
export type Units = readonly [Unit, ...Unit[]];

export const portionMeasureUnits: Units = [
  { code: PortionMeasureUnit.G, label: 'general.measureUnit.energy.100g', requestText: 'Per100g' },
  { code: PortionMeasureUnit.ML, label: 'general.measureUnit.energy.100ml', requestText: 'Per100ml' },
  {
    code: PortionMeasureUnit.SERVING,
    label: 'general.measureUnit.energy.serving',
    requestText: 'PerPortion',
  },
];
export const energyUnits: Units = [
  { code: TypeOfCalories.KCAL, label: 'general.measureUnit.energy.kcal', requestText: 'KCal' },
  { code: TypeOfCalories.KJ, label: 'general.measureUnit.energy.kj', requestText: 'Kj' },
];

export const unitOf = (units: Units, code: number): Unit =>
  units.find((unit) => unit.code === code) ?? units[0];

/** A Zerofood that may make up a part of the product. */
export type ZerofoodOption = { title: string; value: string | number };

export const zetsEstimatorFields = {
  PRODUCT_NAME: 'productName',
  ZEROFOOD_ALLOWANCE: 'zerofoodAllowance',
  TYPE_OF_CALORIES: 'typeOfCalories',
  CALORIES: 'calories',
  TYPE_OF_VALUE: 'typeOfValue',
  FAT: 'fat',
  CARBOHYDRATE: 'carbohydrate',
  SUGAR: 'sugar',
  PROTEIN: 'protein',
  PORTION_SIZE: 'portionSize',
} as const;

/** The label's values go to the service as they were typed. */
type LabelValues = Record<
  'productName' | 'calories' | 'fat' | 'carbohydrate' | 'sugar' | 'protein' | 'portionSize',
  string
>;

export type EstimatorValues = LabelValues & {
  zerofoodAllowance: ZerofoodOption | null;
  typeOfCalories: number;
  typeOfValue: number;
};

/** What an estimate is asked for with. */
export type NutritionalInfo = LabelValues & {
  typeOfValue: string;
  typeOfCalories: string;
  numberOfPortions: number;
  /** Absent without a Zerofood. */
  allowanceId?: string | number;
};

/** The Zets of the number of portions that was asked for. */
export const zetsEstimateSchema = s.record({ zetsPerPortion: s.textOrNumber });
export type ZetsEstimate = s.Infer<typeof zetsEstimateSchema>;

export const allowanceSchema = s.record({ id: s.id, description: s.text });

declare module '@/store/entities/entityTypes' {
  interface Entities {
    zerofoodAllowance: s.Infer<typeof allowanceSchema>;
  }
}

export const nutritionalInfoOf = (values: EstimatorValues): NutritionalInfo => {
  const { productName, calories, fat, carbohydrate, sugar, protein, portionSize } = values;
  const allowanceId = values.zerofoodAllowance?.value;
  return {
    productName,
    calories,
    fat,
    carbohydrate,
    sugar,
    protein,
    portionSize,
    typeOfValue: unitOf(portionMeasureUnits, values.typeOfValue).requestText,
    typeOfCalories: unitOf(energyUnits, values.typeOfCalories).requestText,
    numberOfPortions: 1,
    ...(allowanceId !== 0 && { allowanceId }),
  };
};

const DECIMAL = /^[+-]?(\d+(\.\d+)?|\.\d+)$/;

export const isDecimal = (value: unknown): boolean => DECIMAL.test(String(value ?? ''));

/** The amounts that an estimate can be asked for. */
const portionSteps = [0.25, 0.33, 0.5, 0.67, 0.75, 1, 2, 3, 4, 5, 6, 7, 8, 9, 10];

/** The next amount up or down; nothing at the ends. */
export const stepPortions = (portions: number, change: 1 | -1): number | undefined =>
  portionSteps[portionSteps.indexOf(portions) + change];
