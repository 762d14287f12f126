import { randomNumbers } from '../../club/random';
import { daysBefore } from '../../time';
import type { AwardRecord } from '../awards/records';
import type { Journey } from '../journeys/records';
import type { WeighIn } from './records';

const pound = 0.45359237;
const halfPounds = (kilograms: number) =>
  Math.round(Math.round((kilograms / pound) * 2) * (pound / 2) * 1e4) / 1e4;

type Story = { memberId: string; weeks: number; start: number; target: number; height: number };

export const weightChangeBucket = (loss: number) => {
  if (loss >= 1) return 'great-loss';
  if (loss > 0) return 'loss';
  return loss === 0 ? 'same' : 'gain';
};

/** A club year: quick first weeks, slower later, holidays and the odd missed week between. */
export function weightStory(now: Date, { memberId, weeks, start, target }: Story) {
  const random = randomNumbers(Number(memberId) * 7919);
  const startWeight = halfPounds(start);
  const weighIns: WeighIn[] = [];
  const awards: AwardRecord[] = [];
  let weight = startWeight;
  let last = startWeight;
  let stars = 0;

  const award = (id: number, week: number, weightLoss?: number): AwardRecord => ({
    id: `${memberId}-${id}-${awards.length + 1}`,
    type: { id },
    ...(weightLoss === undefined ? {} : { weightLossAward: { weightLoss, unitOfMeasure: 0 as const } }),
    createdDateUTC: daysBefore(now, (weeks - week) * 7 + 7),
  });

  for (let week = 1; week <= weeks; week++) {
    const date = daysBefore(now, (weeks - week + 1) * 7);
    const isHoliday = week % 17 === 0;
    const pull = (weight - target) * (week < 4 ? 0.055 : 0.035);
    weight += isHoliday ? 0.9 + random() * 0.6 : (random() - 0.42) * 0.9 - pull;
    const isMissed = week > 3 && week < weeks - 1 && random() < 0.06;
    const measured = halfPounds(weight);
    const earned: AwardRecord[] = [];
    if (!isMissed && week > 1) {
      const lost = startWeight - measured;
      while (lost >= (stars + 1) * 7 * pound) {
        stars += 1;
        earned.push(award(255, week, Math.round(stars * 7 * pound * 1e4) / 1e4));
        awards.push(...earned.slice(-1));
      }
      if (lost >= startWeight * 0.1 && !awards.some(({ type }) => type.id === 21)) {
        earned.push(award(21, week));
        awards.push(...earned.slice(-1));
      }
      if (measured <= target && !awards.some(({ type }) => type.id === 8)) {
        earned.push(award(8, week));
        awards.push(...earned.slice(-1));
      }
    }
    const value = week === 1 ? startWeight : measured;
    const weightLoss = isMissed ? 0 : Math.round((last - value) * 1e4) / 1e4;
    if (week === 1) weight = startWeight;
    weighIns.unshift({
      id: `${memberId}${String(week).padStart(3, '0')}`,
      weight: isMissed ? null : value,
      weighingDateUTC: date,
      weekNumber: week,
      emotion: isMissed ? null : Math.min(4, Math.max(0, Math.round(2 - weightLoss * 2))),
      commitment: isMissed ? null : halfPounds(0.45 + Math.round(random()) * 0.45),
      goals:
        week % 5 === 0 && !isMissed ? [{ text: 'Plan my meals on Sunday', achieved: random() > 0.4 }] : [],
      awards: earned,
      weightLoss,
      bucket: weightChangeBucket(weightLoss),
      ...(isMissed ? { skippingReason: 1 } : {}),
    });
    if (!isMissed) last = value;
  }

  const journey: Journey = {
    id: `${memberId}1`,
    startWeight,
    targetWeight: halfPounds(target),
    currentWeight: last,
    startDateUTC: daysBefore(now, weeks * 7),
    startDetailsConfirmed: true,
  };
  return { weighIns, awards, journey };
}
