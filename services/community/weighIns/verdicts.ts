/*
 * Decides whether a weight or a commitment is plausible and turns an objection into a response.
 * The two judges only return a verdict, or undefined when there is nothing to object to;
 * `refusalFor` then settles whether it stops the request. A verdict that isn't a warning always
 * does.
 */
import type { Context } from 'hono';
import { measurementLimits } from '@/forms/rules/measurementLimits';
import { general } from '@/messages/texts/general';
import { invalid } from '../../http';
import type { Profile } from '../profiles/records';
import { bmi } from './records';

export const lowestBmi = 18.5;

/** Kilograms between two weigh-ins that are worth a question, and that can only be a slip. */
const surprising = 5;
const impossible = 20;

type Verdict = { code: keyof typeof general; isWarning: boolean };

export function judgeWeight(
  { height, weighIns, currentJourney }: Profile,
  weight: number,
  before: string,
): Verdict | undefined {
  // At 170 cm the limit lies near 53.5 kg, so 53 is refused. A height of 0 skips the check.
  if (height > 0 && bmi(weight, height) < lowestBmi)
    return { code: 'general.weighIn.bmiLow', isWarning: false };
  // The list is newest first, so this finds the latest weight before the given moment. The ISO
  // dates compare correctly as text.
  const last =
    weighIns.find((entry) => entry.weight !== null && entry.weighingDateUTC < before)?.weight ??
    currentJourney?.startWeight;
  const lost = last ? last - weight : 0;
  // The wider limit is tested first, or a difference of 25 would pass as a mere warning. Exactly 5
  // raises nothing.
  if (Math.abs(lost) > impossible) {
    return {
      code: lost > 0 ? 'general.weighIn.error.lossExcess' : 'general.weighIn.error.gainExcess',
      isWarning: false,
    };
  }
  if (Math.abs(lost) > surprising) {
    return {
      code: lost > 0 ? 'general.weighIn.warning.incorrectLoss' : 'general.weighIn.warning.incorrectGain',
      isWarning: true,
    };
  }
  return undefined;
}

/**
 * Both limits are themselves excluded, and NaN fails.
 */
export const isWeight = (weight: number) =>
  weight > measurementLimits.WEIGHT_LOWER_LIMIT && weight < measurementLimits.WEIGHT_UPPER_LIMIT;

/** Kilograms in a week: a little over five pounds. */
const ambitious = 2.5;

export function judgeCommitment({ height, currentJourney }: Profile, loss: number): Verdict | undefined {
  // The negation catches NaN as well as a planned gain.
  if (!(loss >= 0)) return { code: 'general.commitment.error.gainExcess', isWarning: false };
  // 2.5 passes, 3 is a warning that can be accepted, and 6 is refused outright under the same
  // code.
  if (loss > ambitious) return { code: 'general.weighIn.warning.loss', isWarning: loss <= surprising };
  if (
    loss > 0 &&
    height > 0 &&
    currentJourney &&
    bmi(currentJourney.currentWeight - loss, height) < lowestBmi
  )
    return { code: 'general.commitment.bmiLow', isWarning: false };
  return undefined;
}

/** A mere warning counts only where the member can still be asked. */
export function refusalFor(c: Context, field: string, verdict: Verdict | undefined, withWarnings: boolean) {
  if (!verdict || (verdict.isWarning && !withWarnings)) return undefined;
  const { code, isWarning } = verdict;
  const message = general[code];
  return invalid(c, message, [{ field, code, message, exception: { data: { isWarning } } }]);
}
