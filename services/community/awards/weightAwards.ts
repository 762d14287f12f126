import type { Journey } from '../journeys/records';
import { pound, round } from '../weighIns/records';
import type { AwardRecord } from './records';

const awardIds = { target: 8, tenPercent: 21, star: 255 };

/** Half a stone. */
const starStep = 7 * pound;

const star = (count: number) => ({
  type: { id: awardIds.star },
  weightLossAward: { weightLoss: round(count * starStep), unitOfMeasure: 0 as const },
});

const countOf = (held: AwardRecord[], id: number) => held.filter(({ type }) => type.id === id).length;

export const nextPossibleAward = (held: AwardRecord[]) => ({
  awardTypeCategory: 'Weight',
  ...star(countOf(held, awardIds.star) + 1),
});

/** What a weight earns beyond the awards that the member holds. */
export function weightAwards(
  journey: Journey,
  held: AwardRecord[],
  weight: number,
  createdDateUTC: string,
): AwardRecord[] {
  // Weights in pounds arrive as rounded kilograms; ten grams must not cost an award.
  const lost = journey.startWeight - weight + 0.01;
  const earned: Pick<AwardRecord, 'type' | 'weightLossAward'>[] = [];
  for (let count = countOf(held, awardIds.star) + 1; count * starStep <= lost; count++)
    earned.push(star(count));
  for (const [id, neededLoss] of [
    [awardIds.tenPercent, journey.startWeight / 10],
    [awardIds.target, journey.startWeight - (journey.targetWeight ?? 0)],
  ] as const) {
    if (lost >= neededLoss && countOf(held, id) === 0) earned.push({ type: { id } });
  }
  return earned.map((award, index) => ({
    ...award,
    id: `${journey.id}-${award.type.id}-${held.length + index + 1}`,
    createdDateUTC,
  }));
}
