import { UnitSystem } from '@/config/unitSystem';
import type { Journey } from '../journeys/records';
import { pound, round } from '../weighIns/records';
import type { AwardRecord } from './records';

const awardIds = { target: 8, tenPercent: 21, star: 255 };

/** Weights in pounds arrive as rounded kilograms; ten grams must not cost an award. */
const SLACK = 0.01;

type Earned = Pick<AwardRecord, 'type' | 'weightLossAward'>;

/** The next half stone, or three kilograms, beyond the greatest loss that has its star. */
function nextStar(held: Earned[], weightUnit?: number) {
  const unitOfMeasure = weightUnit === UnitSystem.METRIC ? UnitSystem.METRIC : UnitSystem.IMPERIAL;
  const step = unitOfMeasure === UnitSystem.METRIC ? 3 : 7 * pound;
  const reached = Math.max(0, ...held.map(({ weightLossAward }) => weightLossAward?.weightLoss ?? 0));
  const weightLoss = round((Math.floor((reached + SLACK) / step) + 1) * step);
  return { type: { id: awardIds.star }, weightLossAward: { weightLoss, unitOfMeasure } };
}

export const nextPossibleAward = (held: AwardRecord[], weightUnit?: number) => ({
  awardTypeCategory: 'Weight',
  ...nextStar(held, weightUnit),
});

/** What a weight earns beyond the awards that the member holds. */
export function weightAwards(
  journey: Journey,
  held: AwardRecord[],
  weight: number,
  createdDateUTC: string,
  weightUnit?: number,
): AwardRecord[] {
  const lost = journey.startWeight - weight + SLACK;
  const earned: Earned[] = [];
  for (
    let star = nextStar(held, weightUnit);
    star.weightLossAward.weightLoss <= lost;
    star = nextStar([star], weightUnit)
  )
    earned.push(star);
  for (const [id, neededLoss] of [
    [awardIds.tenPercent, journey.startWeight / 10],
    [awardIds.target, journey.startWeight - (journey.targetWeight ?? 0)],
  ] as const) {
    if (lost >= neededLoss && !held.some(({ type }) => type.id === id)) earned.push({ type: { id } });
  }
  return earned.map((award, index) => ({
    ...award,
    id: `${journey.id}-${award.type.id}-${held.length + index + 1}`,
    createdDateUTC,
  }));
}
