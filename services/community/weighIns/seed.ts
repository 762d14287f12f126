/*
 * Invents a member's weigh-ins for a journey, one week at a time, and returns them with the awards
 * earned and the closing weight. Two figures run through the loop: `weight` drifts unrounded,
 * while `last` is the latest weight as the scales showed it, from which losses are counted.
 */
import { UnitSystem } from '@/config/unitSystem';
import { randomNumbers } from '../../club/random';
import { weekMs } from '../../time';
import type { AwardRecord } from '../awards/records';
import { weightAwards } from '../awards/weightAwards';
import type { Journey } from '../journeys/records';
import { pound, round, type WeighIn, weightChangeBucket } from './records';

/**
 * 90 kg is 198.416 pounds, which becomes 198.5 pounds and is stored as 90.0381 kg.
 */
const halfPounds = (kilograms: number) => round(Math.round((kilograms / pound) * 2) * (pound / 2));

/** As the member's scales show it: in tenths of a kilogram, or in half pounds. */
export const asWeighed = (kilograms: number, weightUnit?: number) =>
  weightUnit === UnitSystem.METRIC ? Math.round(kilograms * 10) / 10 : halfPounds(kilograms);

/** A club year: quick first weeks, slower later, holidays and the odd missed week between. */
export function weightStory(memberId: number, journey: Journey, weeks: number, weightUnit?: number) {
  const random = randomNumbers(memberId * 7919);
  const { startWeight, targetWeight, startDateUTC } = journey;
  const weighIns: WeighIn[] = [];
  const awards: AwardRecord[] = [];
  let weight = startWeight;
  let last = startWeight;

  for (let week = 1; week <= weeks; week++) {
    const date = new Date(Date.parse(startDateUTC) + (week - 1) * weekMs).toISOString();
    const isHoliday = week % 17 === 0;
    // A share of what is left to lose, so progress slows towards the target: with 20 kg to go it
    // is 1.1 kg in week 2 and 0.7 kg from week 4. Without a target it is 0.
    const pull = (weight - (targetWeight ?? weight)) * (week < 4 ? 0.055 : 0.035);
    if (week > 1) weight += isHoliday ? 0.9 + random() * 0.6 : (random() - 0.42) * 0.9 - pull;
    // The first three weeks and the last two are never missed.
    const isMissed = week > 3 && week < weeks - 1 && random() < 0.06;
    // Repeating the last weight makes a missed week's loss 0 and lets the next one count from the
    // last real weight.
    const measured = isMissed ? last : asWeighed(weight, weightUnit);
    const earned = weightAwards(journey, awards, measured, date, weightUnit);
    const weightLoss = round(last - measured);
    awards.push(...earned);
    // Put in front, because the list is kept newest first.
    weighIns.unshift({
      id: `${memberId}${String(week).padStart(3, '0')}`,
      weight: isMissed ? null : measured,
      weighingDateUTC: date,
      weekNumber: week,
      emotion: isMissed ? null : Math.min(4, Math.max(0, Math.round(2 - weightLoss * 2))),
      commitment: isMissed ? null : asWeighed(0.45 + Math.round(random()) * 0.5, weightUnit),
      goals:
        week % 5 === 0 && !isMissed ? [{ text: 'Plan my meals on Sunday', achieved: random() > 0.4 }] : [],
      awards: earned,
      weightLoss,
      bucket: weightChangeBucket(weightLoss),
      isFinished: true,
      ...(isMissed ? { skippingReason: 1 } : {}),
    });
    last = measured;
  }
  return { weighIns, awards, currentWeight: last };
}
