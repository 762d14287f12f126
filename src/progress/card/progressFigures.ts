import type { MemberProfile } from '@/auth/profile/records';
import { roundNumberToTwoDecimals } from '@/ui/numbers/rounding';

/** What a profile tells of the way so far, in kilograms. A gain counts as nothing lost. */
export const progressFiguresOf = (profile: MemberProfile | null) => {
  const { currentJourney: journey, weighInSituation: situation } = profile ?? {};
  const { startWeight = 0, currentWeight = 0 } = journey ?? {};
  const targetWeight = journey?.targetWeight ?? 0;
  // Without one of its weights, a journey would seem to have lost the other.
  const isWeighed = journey?.startWeight !== undefined && journey.currentWeight !== undefined;
  const change = isWeighed ? startWeight - currentWeight : (situation?.currentWeightLoss ?? 0);
  const lostWeight = roundNumberToTwoDecimals(Math.max(change, 0));
  const percentage =
    situation?.percentageWeightLoss || (lostWeight / (startWeight - targetWeight || 1)) * 100;
  return {
    startWeight,
    currentWeight,
    targetWeight,
    lostWeight,
    percentage: Math.min(Math.max(percentage, 0), 100),
    isLoaded: Boolean((lostWeight && startWeight && targetWeight) || situation?.percentageWeightLoss),
  };
};

export type ProgressFigures = ReturnType<typeof progressFiguresOf>;
