import * as v from 'valibot';
import { CONFIG } from '@/config/buildConfig';
import * as s from '@/gateway/schema';
import { dayjs } from '@/platform/dates';
import { debugLog } from '@/platform/reporting/debugLog';
import { isAndroid } from '@/platform/system/platformFlags';
import { WearableDeviceNames } from '../deviceNames';
import { noteLastEnd } from '../storedValues';
import { tokenEntries } from '../tokenOwner';
import { endsWithin, isOfSaneLength, stepsEntry, toISO, workoutEntry } from './entries';
import { nameOfSession } from './googleFitNames';
import type { WearableManager } from './wearableManager';
import { webConnection } from './webConnection';

export const GoogleFitScopes = {
  FITNESS_ACTIVITY_READ: 'https://www.googleapis.com/auth/fitness.activity.read',
  FITNESS_ACTIVITY_WRITE: 'https://www.googleapis.com/auth/fitness.activity.write',
} as const;

const { googleAPI } = CONFIG;
const USER = `${googleAPI.apiHost}/fitness/v1/users/me`;
const ESTIMATED_STEPS = 'derived:com.google.step_count.delta:com.google.android.gms:estimated_steps';
const DAY_MS = 86_400_000;
const log = debugLog('GoogleFitConnection');

const { signIn, read, readRenewing } = webConnection(
  tokenEntries.GOOGLE,
  {
    issuer: googleAPI.issuer,
    clientId: isAndroid ? googleAPI.android_clientId : googleAPI.clientId,
    redirectUrl: isAndroid ? googleAPI.android_redirectUrl : googleAPI.redirectUrl,
    scopes: [GoogleFitScopes.FITNESS_ACTIVITY_READ],
    // Without it there may be no refresh token.
    extraParams: { access_type: 'offline' },
  },
  log,
);

const sessionSchema = s.record(
  { startTimeMillis: s.textOrNumber, endTimeMillis: s.textOrNumber },
  { name: s.text, activityName: s.text, activityType: s.number },
);
const sessionsSchema = s.record({}, { session: s.list(sessionSchema) });

const pointSchema = s.record({}, { value: s.list(s.record({}, { intVal: s.vital(s.number) })) });
const bucketSchema = s.record(
  { startTimeMillis: s.textOrNumber },
  { dataset: s.list(s.record({}, { point: s.list(pointSchema) })) },
);
const aggregateSchema = s.record(
  {},
  { bucket: s.list(bucketSchema), error: s.record({}, { message: s.text }) },
);

export const GoogleFitConnection: WearableManager = {
  ...signIn,

  connect() {
    log('Connecting GoogleFit wearable');
    return signIn.connect();
  },

  async getData({ lastSyncedDateUTC, userId }) {
    const now = Date.now();
    const query = new URLSearchParams({ startTime: toISO(lastSyncedDateUTC), endTime: toISO(now) });
    const answer = v.parse(sessionsSchema, await readRenewing(`${USER}/sessions?${query}`));
    const ended = (answer.session ?? [])
      .map((session) => ({
        session,
        start: Number(session.startTimeMillis),
        end: Number(session.endTimeMillis),
      }))
      .filter(({ start, end }) => isOfSaneLength(end - start) && endsWithin(end, lastSyncedDateUTC, now));

    await noteLastEnd(
      userId,
      ended.map(({ end }) => end),
    );
    return ended.map(({ session, start, end }) =>
      workoutEntry(start, `PT${Math.round((end - start) / 1000)}S`, {
        source: WearableDeviceNames.GOOGLE_FIT,
        startDateTime: toISO(start),
        ...session,
        activityName: session.activityName ?? nameOfSession(session),
      }),
    );
  },

  async fetchSteps({ lastSyncedDateUTC }) {
    const answer = await read(`${USER}/dataset:aggregate`, {
      aggregateBy: [{ dataSourceId: ESTIMATED_STEPS }],
      bucketByTime: { durationMillis: DAY_MS },
      startTimeMillis: dayjs(lastSyncedDateUTC).startOf('day').valueOf(),
      endTimeMillis: dayjs().endOf('day').valueOf(),
    });
    const { bucket = [], error } = v.parse(aggregateSchema, answer);
    if (error) {
      log('Google Fit fetch steps errored', error.message);
      return [];
    }
    // Once the clocks have gone back, a bucket begins at 23:00 of the day before: its middle tells its day.
    return bucket
      .map(({ startTimeMillis, dataset }) =>
        stepsEntry(Number(startTimeMillis) + DAY_MS / 2, dataset?.[0]?.point?.[0]?.value?.[0]?.intVal ?? 0),
      )
      .filter(({ plannedDate }) => !dayjs(plannedDate).isAfter(dayjs(), 'day'));
  },
};
