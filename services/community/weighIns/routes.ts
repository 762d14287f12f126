import type { Context } from 'hono';
import { Hono } from 'hono';
import { measurementLimits } from '@/forms/rules/measurementLimits';
import { general } from '@/messages/texts/general';
import { done, type Env, invalid, notFound, page, readBody, refuse } from '../../http';
import type { Store } from '../../state';
import { weekMs } from '../../time';
import { profileOf } from '../profiles/lookUp';
import type { Profile } from '../profiles/records';
import type { WeighIn } from './records';
import { weightChangeBucket } from './seed';

export const bmi = (kilograms: number, centimetres: number) => kilograms / (centimetres / 100) ** 2;
const lowestBmi = 18.5;

/** Kilograms between two weigh-ins that are worth a question, and that can only be a slip. */
const surprising = 5;
const impossible = 20;

const round = (kilograms: number) => Math.round(kilograms * 1e4) / 1e4;

/** Where the member stands in the current weigh-in week. */
export function weighInSituation({ currentJourney: journey, weighIns }: Profile, now: number) {
  if (!journey) return undefined;
  const latest = weighIns.find(({ weight }) => weight !== null);
  const next = latest ? Date.parse(latest.weighingDateUTC) + weekMs : Date.parse(journey.startDateUTC);
  const nextDay = new Date(next).toISOString();
  // The weigh-in day counts from its morning, whatever hour the last one was.
  const isWeighInAllowed = now >= new Date(next).setUTCHours(0, 0, 0, 0);
  const lost = journey.startWeight - journey.currentWeight;
  return {
    isWeighInAllowed,
    isCurrentWeighInFinished: isWeighInAllowed ? null : true,
    nextPossibleWeighInDate: nextDay,
    dateOfNextWeighInDay: nextDay,
    currentWeightLoss: round(lost),
    percentageWeightLoss: Math.round((lost / journey.startWeight) * 1000) / 10,
  };
}

type Verdict = { code: keyof typeof general; isWarning: boolean };

function judge({ height, weighIns }: Profile, weight: number, before: string): Verdict | undefined {
  if (height > 0 && bmi(weight, height) < lowestBmi)
    return { code: 'general.weighIn.bmiLow', isWarning: false };
  const last = weighIns.find((entry) => entry.weight !== null && entry.weighingDateUTC < before)?.weight;
  const lost = last ? last - weight : 0;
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

const isWeight = (weight: number) =>
  weight > measurementLimits.WEIGHT_LOWER_LIMIT && weight < measurementLimits.WEIGHT_UPPER_LIMIT;

function changeWeight(profile: Profile, changed: WeighIn, weight: number) {
  changed.weight = weight;
  const weighed = profile.weighIns.filter((entry) => entry.weight !== null);
  for (const [index, entry] of weighed.entries()) {
    entry.weightLoss = round((weighed[index + 1]?.weight ?? entry.weight ?? 0) - (entry.weight ?? 0));
    entry.bucket = weightChangeBucket(entry.weightLoss);
  }
  if (profile.currentJourney) profile.currentJourney.currentWeight = weighed[0]?.weight ?? weight;
}

export function weighInRoutes(store: Store) {
  const caller = (c: Context<Env>) => profileOf(store, c.get('memberId'));

  /** The refusal of a weight; a mere warning counts only where the member can still be asked. */
  function refusalOf(c: Context<Env>, weight: number, before: string, withWarnings: boolean) {
    if (!isWeight(weight)) return invalid(c, 'A weight in kilograms is required');
    const verdict = judge(caller(c), weight, before);
    if (!verdict || (verdict.isWarning && !withWarnings)) return undefined;
    const { code, isWarning } = verdict;
    const message = general[code];
    return invalid(c, message, [{ field: 'weight', code, message, exception: { data: { isWarning } } }]);
  }

  return new Hono<Env>()
    .get('/v1/profiles/me/weigh-ins/weight', (c) => {
      const before = c.req.query('weighingDateUTC') || store.now().toISOString();
      const withWarnings = c.req.query('generateWarning') === 'true';
      return refusalOf(c, Number(c.req.query('weight')), before, withWarnings) ?? c.json({ data: null });
    })
    .use('/v1/profiles/:id/weigh-ins/*', async (c, next) => {
      const isOwn = ['me', c.get('memberId')].includes(c.req.param('id'));
      return isOwn ? next() : refuse(c, 403, 'forbidden', 'Members can only see their own weigh-ins');
    })
    .get('/v1/profiles/:id/weigh-ins', (c) => c.json(page(c, caller(c).weighIns)))
    .patch('/v1/profiles/:id/weigh-ins/:weighInId', async (c) => {
      const profile = caller(c);
      const weighIn = profile.weighIns.find(({ id }) => id === c.req.param('weighInId'));
      if (!weighIn) return notFound(c);
      const body = await readBody(c);
      const [weight, isOnlyJudged] = [Number(body.weight), body.generateWarning === true];
      const refusal = refusalOf(c, weight, weighIn.weighingDateUTC, isOnlyJudged);
      if (refusal) return refusal;
      if (!isOnlyJudged) changeWeight(profile, weighIn, weight);
      return done(c);
    });
}
