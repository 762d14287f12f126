import { marketConfig } from '@/config/marketConfig';
import { DEFAULT_OBJECT, later, PointTypes, type Slot, WEEK_MS } from './slots';

/** How many weights the trend is taken from, and how many weeks it is carried on. */
export const MIN_PREDICTION_LENGTH = 3;
export const PREDICTION_LENGTH = 4;

/** The least-squares slope. */
export const trendLine = (points: { x: number; y: number }[]): number => {
  const meanX = points.reduce((sum, { x }) => sum + x, 0) / points.length;
  // Counted from the first weight, so that equal weights give exactly 0.
  const base = points[0]?.y ?? 0;
  const rise = points.reduce((sum, { x, y }) => sum + (x - meanX) * (y - base), 0);
  return rise / points.reduce((sum, { x }) => sum + (x - meanX) ** 2, 0);
};

/** Carries a falling or level trend on, in the markets that allow it. */
export const addPredictedWeighIns = (slots: Slot[] | null, isPregnant?: boolean) => {
  const weighIns = slots ?? [];
  const none = { hasPredictions: false, weighIns };
  const recent = weighIns.slice(-MIN_PREDICTION_LENGTH);
  const last = recent.at(-1);
  if (marketConfig.disableProgressChartPredictions || isPregnant) return none;
  if (!last || recent.length < 2 || recent.some(({ weight }) => !weight)) return none;

  const slope = trendLine(recent.map(({ weight }, x) => ({ x, y: Number(weight) })));
  if (slope > 0) return none;
  const predicted = Array.from({ length: PREDICTION_LENGTH }, (_, index): Slot => {
    const weeks = index + 1;
    return {
      ...DEFAULT_OBJECT,
      type: PointTypes.PREDICTION,
      weight: Number(last.weight) + slope * weeks,
      weekNumber: last.weekNumber + weeks,
      startOfUserWeekUtc: later(last.startOfUserWeekUtc, weeks * WEEK_MS),
      weighingDateUTC: last.weighingDateUTC && later(last.weighingDateUTC, weeks * WEEK_MS),
    };
  });
  return { hasPredictions: true, weighIns: [...weighIns, ...predicted] };
};
