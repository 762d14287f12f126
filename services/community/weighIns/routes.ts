import type { Context } from 'hono';
import { Hono } from 'hono';
import { measurementLimits } from '@/forms/rules/measurementLimits';
import { general } from '@/messages/texts/general';
import { done, type Env, invalid, notFound, page, readBody, refuse } from '../../http';
import type { Store } from '../../state';
import { weightAwards } from '../awards/weightAwards';
import { profileOf } from '../profiles/lookUp';
import type { Profile } from '../profiles/records';
import { bmi, round, type WeighIn, weightChangeBucket } from './records';
import { weekNumber, weighInOfWeek } from './weeks';

const lowestBmi = 18.5;

/** Kilograms between two weigh-ins that are worth a question, and that can only be a slip. */
const surprising = 5;
const impossible = 20;

type Verdict = { code: keyof typeof general; isWarning: boolean };

function judge(
  { height, weighIns, currentJourney }: Profile,
  weight: number,
  before: string,
): Verdict | undefined {
  if (height > 0 && bmi(weight, height) < lowestBmi)
    return { code: 'general.weighIn.bmiLow', isWarning: false };
  const last =
    weighIns.find((entry) => entry.weight !== null && entry.weighingDateUTC < before)?.weight ??
    currentJourney?.startWeight;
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
    entry.weightLoss = round(
      (weighed[index + 1]?.weight ?? profile.currentJourney?.startWeight ?? 0) - (entry.weight ?? 0),
    );
    entry.bucket = weightChangeBucket(entry.weightLoss);
  }
  if (profile.currentJourney) profile.currentJourney.currentWeight = weighed[0]?.weight ?? weight;
}

function addWeighIn(profile: Profile, weighingDateUTC: string, isFinished: boolean) {
  const week = weekNumber(profile, weighingDateUTC);
  const weighIn: WeighIn = {
    id: `${profile.currentJourney?.id}${String(week).padStart(3, '0')}`,
    weight: null,
    weighingDateUTC,
    weekNumber: week,
    emotion: null,
    commitment: null,
    goals: [],
    awards: [],
    weightLoss: 0,
    bucket: weightChangeBucket(0),
    isFinished,
  };
  // It takes the place of a week that is marked as missed.
  profile.weighIns = [weighIn, ...profile.weighIns.filter((entry) => entry.weekNumber !== week)].sort(
    (a, b) => b.weighingDateUTC.localeCompare(a.weighingDateUTC),
  );
  return weighIn;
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

  return (
    new Hono<Env>()
      .get('/v1/profiles/me/weigh-ins/weight', (c) => {
        const before = c.req.query('weighingDateUTC') || store.now().toISOString();
        const withWarnings = c.req.query('generateWarning') === 'true';
        return refusalOf(c, Number(c.req.query('weight')), before, withWarnings) ?? c.json({ data: null });
      })
      .use('/:version/profiles/:id/weigh-ins/*', async (c, next) => {
        const isOwn = ['me', c.get('memberId')].includes(c.req.param('id'));
        return isOwn ? next() : refuse(c, 403, 'forbidden', 'Members can only see their own weigh-ins');
      })
      .get('/v1/profiles/:id/weigh-ins', (c) => c.json(page(c, caller(c).weighIns)))
      .get('/v2/profiles/:id/weigh-ins/current', (c) =>
        c.json({ data: weighInOfWeek(caller(c), store.now()) ?? null }),
      )
      // With a date it fills in a missed week and answers nothing; without one it begins this week's weigh-in.
      .post('/v2/profiles/:id/weigh-ins/weight', async (c) => {
        const body = await readBody(c);
        const profile = caller(c);
        const journey = profile.currentJourney;
        if (!journey) return invalid(c, 'Please start your journey first');
        const isMissedWeek = typeof body.weighingDateUTC === 'string';
        const date = isMissedWeek ? new Date(String(body.weighingDateUTC)) : store.now();
        if (!(weekNumber(profile, date) >= 1 && date <= store.now()))
          return invalid(c, 'This date is not part of your journey');
        const begun = weighInOfWeek(profile, date);
        if (begun?.isFinished) return invalid(c, 'You have already weighed in for this week');
        const weight = Number(body.weight);
        const moment = begun?.weighingDateUTC ?? date.toISOString();
        const refusal = refusalOf(c, weight, moment, body.generateWarning === true);
        if (refusal) return refusal;

        const weighIn = begun ?? addWeighIn(profile, moment, isMissedWeek);
        changeWeight(profile, weighIn, weight);
        for (const award of profile.isPregnant ? [] : weightAwards(journey, profile.awards, weight, moment)) {
          weighIn.awards.push(award);
          profile.awards.push(award);
          store.happenings.emit('awarded', { memberId: profile.id, awardTypeId: award.type.id });
        }
        return isMissedWeek ? done(c) : c.json({ data: weighIn });
      })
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
      })
  );
}
