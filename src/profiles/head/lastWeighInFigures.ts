import type { WeighInRecord } from '@/auth/profile/records';
import { dayjs, instantOf } from '@/platform/dates';
import { type Emotion, weighInEmotions } from '@/weighin/weighInEmotions';

export type LastWeighInFigures = {
  week: string;
  /** Kilograms; below 0 for a gain. */
  lostWeight: number;
  emotion: Emotion;
};

/** Nothing until there is a weigh-in, or while the latest has no date or mood. */
export const lastWeighInFigures = (
  weighIns: readonly WeighInRecord[],
  startWeight: number | undefined,
): LastWeighInFigures | undefined => {
  const [latest, ...earlier] = [...weighIns].sort((a, b) => (b.weekNumber ?? 0) - (a.weekNumber ?? 0));
  const emotion = weighInEmotions[latest?.emotion ?? -1];
  if (!latest?.weighingDateUTC || !emotion) return undefined;
  // A skipped week has no weight to compare with.
  const previous = earlier.find(({ weight }) => weight)?.weight ?? startWeight;
  return {
    week: dayjs(instantOf(latest.weighingDateUTC)).format('MMM[\n]D'),
    lostWeight: previous && latest.weight ? Math.round((previous - latest.weight) * 100) / 100 : 0,
    emotion,
  };
};
