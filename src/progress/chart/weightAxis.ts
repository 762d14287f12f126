/*
 * Works out the labels and the ends of the chart's weight axis from the weights it has to show.
 * Weights are converted to the unit of the axis, and their lowest and highest then choose a scale:
 * halves for a small span, whole steps for a larger one, and sevenths for a narrow span in stones.
 * Each scale gives a step and a minimum, from which a fixed number of evenly spaced values is
 * built.
 */
import { unitConversions } from '@/config/unitConversions';
import { UnitSystem } from '@/config/unitSystem';
import { Y_NUM } from './measures';

const STEPS = Y_NUM - 1;
const POUNDS_PER_STONE = 14;
const SMALL_SPAN = STEPS / 2;

export const roundValue = (value: number, factor: number, rounding: (value: number) => number) =>
  rounding(value * factor) / factor;

/** Kilograms in the unit of the axis. */
export const getConvertedWeight = (weight: number, weightUnit: UnitSystem, useStones: boolean) => {
  if (weightUnit !== UnitSystem.IMPERIAL) return weight;
  return useStones ? unitConversions.kilogramsToStones(weight) : unitConversions.kilogramsToPounds(weight);
};

const inHalves = (low: number, span: number) => ({
  step: 0.5,
  min: roundValue(low - (SMALL_SPAN - span) / 2, 2, Math.floor),
});

/**
 * Spreads the spare room over both ends. If STEPS were 6, 70.2 to 79.5 would give a range of 10
 * and a step of 2; the 2 units left over are halved, so the axis runs from 69 to 81.
 */
const inWholes = (low: number, high: number) => {
  const range = Math.ceil(high) - Math.floor(low);
  const step = Math.ceil(range / STEPS);
  return { step, min: Math.floor(low) - Math.ceil((step * STEPS - range) / 2) };
};

const decimalScale = (low: number, high: number) => {
  const span = Math.ceil(high - low);
  return span <= SMALL_SPAN ? inHalves(low, span) : inWholes(low, high);
};

/** A seventh of a stone is two pounds. */
const stoneScale = (lowest: number, highest: number) => {
  const [low, high] = [roundValue(lowest, 7, Math.floor), roundValue(highest, 7, Math.ceil)];
  const span = high - low;
  // Places the weights near the middle of one stone. From 11 with a span of 2/7, half the spare
  // room is 2.5 sevenths, which floor takes to 3, so min is 10 4/7, labelled "10.8".
  if (span <= 1) return { step: 1 / 7, min: low + roundValue((span - 1) / 2, 7, Math.floor) };
  return span <= SMALL_SPAN ? inHalves(low, span) : inWholes(low, high);
};

/** "11.6" is 11 stone 6 pounds. */
const stoneLabel = (value: number) => {
  // Rounding to whole pounds before the split hides the inexact sevenths and carries over: 11.99
  // stone is 167.86 pounds, rounded to 168, which reads "12".
  const pounds = Math.round(value * POUNDS_PER_STONE);
  const [stones, rest] = [Math.floor(pounds / POUNDS_PER_STONE), pounds % POUNDS_PER_STONE];
  return rest === 0 ? String(stones) : `${stones}.${rest}`;
};

/** The labels, highest first, for these kilograms; values and ends are in the unit of the axis. */
export const getYAxisData = (
  weights: (number | null | undefined)[],
  weightUnit: UnitSystem,
  useStones: boolean,
) => {
  // Drops null, undefined and 0, so a week without a weight can't drag the axis down to zero.
  const known = weights.flatMap((weight) =>
    weight ? [getConvertedWeight(weight, weightUnit, useStones)] : [],
  );
  if (known.length === 0) return { data: [], min: 0, max: 0 };
  const isInStones = weightUnit === UnitSystem.IMPERIAL && useStones;
  const { step, min } = (isInStones ? stoneScale : decimalScale)(Math.min(...known), Math.max(...known));
  const data = Array.from({ length: Y_NUM }, (_, index) => {
    const value = min + step * (STEPS - index);
    return { value, label: isInStones ? stoneLabel(value) : String(value) };
  });
  return { data, min, max: min + step * STEPS };
};
