import type { UnitSystem } from '@/config/unitSystem';
import { FADED_DATES, type Measures, pointRadius, startPointRadius, xSpacing } from './measures';
import { DEFAULT_OBJECT, type Slot } from './slots';
import { getConvertedWeight, getYAxisData } from './weightAxis';

/** Kilograms. A pregnant member has no Dekla weight. */
export type FlagWeights = {
  initialWeight?: number;
  targetWeight?: number | null;
  deklaWeight?: number | null;
};
export type ChartData = FlagWeights & { weighIns: Slot[] };

/** `y` is the height above the lowest weight label; null without a weight. */
export type Point = { x: number; y: number | null };

const faded = Array.from({ length: FADED_DATES }, () => DEFAULT_OBJECT);

export const frameSlots = (slots: Slot[]): Slot[] => [...faded, ...slots, ...faded];

export const isFaded = (index: number, framedCount: number) =>
  index < FADED_DATES || index >= framedCount - FADED_DATES;

/** Where the row of columns may rest. */
export const getSnapPoints = (framedCount: number, columns: number) =>
  Array.from({ length: Math.max(framedCount - columns, 0) + 1 }, (_, index) => ({ x: 0 - index * xSpacing }));

/** Everything that depends on the weeks in view, which begin at the framed slot `firstIndex`. */
export const calculatePoints = (
  slots: Slot[],
  firstIndex: number,
  weightUnit: UnitSystem,
  useStones: boolean,
  { initialWeight, deklaWeight, targetWeight }: FlagWeights,
  { columns, canvasHeight, canvasPaddingTop }: Measures,
) => {
  const framed = frameSlots(slots);
  const weights = framed.map(({ weight }) => weight);
  const inView = weights.slice(firstIndex, firstIndex + columns);
  const fitted = [inView, [initialWeight], weights, [targetWeight]].find((each) => each.some(Boolean));
  const { data, min, max } = getYAxisData(fitted ?? [], weightUnit, useStones);
  const axisHeight = canvasHeight - 2 * pointRadius;
  const relativeYPos = (weight?: number | null) =>
    weight ? ((getConvertedWeight(weight, weightUnit, useStones) - min) * axisHeight) / (max - min) : null;
  // The top label may lie below the heaviest week in view, whose dot must still be seen.
  const ceiling = axisHeight + canvasPaddingTop - startPointRadius;

  return {
    points: framed.map(({ weight }, index): Point => {
      const y = relativeYPos(weight);
      const isInView = index >= firstIndex && index < firstIndex + columns;
      return { x: xSpacing * index, y: y !== null && isInView ? Math.min(y, ceiling) : y };
    }),
    yLabels: data.map(({ label }, index) => ({ label, key: `y-axis-pos-${index}-value-${label}` })),
    flags: {
      initialWeight: relativeYPos(initialWeight),
      dekla: relativeYPos(deklaWeight),
      target: relativeYPos(targetWeight),
    },
  };
};

export type Geometry = ReturnType<typeof calculatePoints>;
