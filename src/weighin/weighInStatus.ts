import type { WeighInRecord } from '@/auth/profile/records';
import { instantOf } from '@/platform/dates';

const DAY = 86_400_000;

export type WeighInStatus = {
  /** A weigh-in can be started or resumed now. */
  allow: boolean;
  /** This week's was started and isn't finished. */
  resume: boolean;
  /** What it still lacks: "continue" is the mood. */
  step: '' | 'continue' | 'commitment';
  finished: boolean;
  day: '' | 'week' | 'tomorrow';
  /** "earlyWeek": a weigh-in is possible before the weigh-in day. */
  custom: 'earlyWeek' | null;
};

export type WeighInFacts = {
  weighInDate?: string | null;
  /** The next possible weigh-in; now when absent. */
  nextWeighInDay?: string | null;
  savedWeighIn?: Pick<WeighInRecord, 'emotion'> | null;
  isCurrentWeighInFinished?: boolean | null;
  isWeighInAllowed?: boolean;
  /** The weekly commitment; null when there is none. */
  targetWeight?: number | null;
};

const missingStep = ({ savedWeighIn, targetWeight }: WeighInFacts): WeighInStatus['step'] => {
  if ((savedWeighIn?.emotion ?? -1) < 0) return 'continue';
  return targetWeight === null ? 'commitment' : '';
};

/** Compares instants only, so the phone's time zone plays no part. */
export const getWeighInStatus = (facts: WeighInFacts, now = Date.now()): WeighInStatus => {
  const {
    weighInDate,
    nextWeighInDay,
    savedWeighIn,
    isCurrentWeighInFinished,
    isWeighInAllowed = false,
  } = facts;
  if (!weighInDate) return { allow: false, resume: false, step: '', finished: false, day: '', custom: null };

  const due = instantOf(weighInDate);
  const daysAhead = Math.floor((due - now) / DAY);
  const isStarted = Boolean(savedWeighIn) && isCurrentWeighInFinished !== null;
  const finished = isStarted && isCurrentWeighInFinished === true;
  const resume = isStarted && !finished;
  const laterDay = finished && !isWeighInAllowed && daysAhead >= 1 ? 'week' : '';
  const isEarly = daysAhead > 0 && (nextWeighInDay ? instantOf(nextWeighInDay) : now) < due;
  return {
    allow: resume || (isWeighInAllowed && !isCurrentWeighInFinished),
    resume,
    step: resume ? missingStep(facts) : '',
    finished,
    day: daysAhead === 0 ? 'tomorrow' : laterDay,
    custom: isEarly ? 'earlyWeek' : null,
  };
};
