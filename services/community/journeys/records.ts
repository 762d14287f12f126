/**
 * Describes a journey, numbers a member's journeys and holds the BMI limits for starting one.
 */
export type Journey = {
  id: string;
  startWeight: number;
  targetWeight: number | null;
  currentWeight: number;
  startDateUTC: string;
  startDetailsConfirmed: boolean;
};

/**
 * For member `12`, the first id is `121`, and `123` is followed by `124`.
 */
export const nextJourneyId = (memberId: string, current?: Journey) =>
  `${memberId}${Number(current?.id.slice(memberId.length) ?? 0) + 1}`;

export const atRiskBmi = 20;
export const lowestOnlineStartBmi = 23;
