import * as v from 'valibot';
import { CONFIG, marketSettings } from '@/config/buildConfig';
import { dateFormats } from '@/config/dateFormats';
import * as s from '@/gateway/schema';
import { dayjs } from '@/platform/dates';
import { debugLog } from '@/platform/reporting/debugLog';
import { WearableDeviceNames } from '../deviceNames';
import type { ImportedSteps } from '../records';
import { noteLastEnd } from '../storedValues';
import { tokenEntries } from '../tokenOwner';
import { endsWithin, isOfSaneLength, stepsEntry, toISO, workoutEntry } from './entries';
import type { WearableManager } from './wearableManager';
import { webConnection } from './webConnection';

const { siteHost, apiHost, clientId, clientSecret } = CONFIG.fitbit;
const ACTIVITIES = `${apiHost}/1/user/-/activities`;

const { signIn, read, readRenewing } = webConnection(
  tokenEntries.FITBIT,
  {
    clientId,
    clientSecret,
    redirectUrl: marketSettings.marketSchemaUrl,
    scopes: ['activity'],
    endpoints: {
      authorizationEndpoint: `${siteHost}/oauth2/authorize`,
      tokenEndpoint: `${apiHost}/oauth2/token`,
      revocationEndpoint: `${apiHost}/oauth2/revoke`,
    },
  },
  debugLog('FitbitWearable'),
);

const logEntrySchema = s.record({
  originalStartTime: s.text,
  startTime: s.text,
  /** Milliseconds. */
  duration: s.number,
  activityName: s.orElse(s.text, ''),
});
const logPageSchema = s.record(
  { activities: s.list(logEntrySchema) },
  { pagination: s.record({}, { next: s.text }) },
);
const daySchema = s.record({}, { summary: s.vital(s.record({}, { steps: s.vital(s.number) })) });

const readLog = async (since: string) => {
  // Fitbit goes by when a workout began, and by the clock of the member's account: a day covers both.
  const afterDate = dayjs(since).subtract(1, 'day').format('YYYY-MM-DDTHH:mm:ss');
  const query = new URLSearchParams({ afterDate, limit: '100', offset: '0', sort: 'asc' });
  let page = v.parse(logPageSchema, await readRenewing(`${ACTIVITIES}/list.json?${query}`));
  const entries = page.activities;
  while (page.pagination?.next) {
    page = v.parse(logPageSchema, await read(page.pagination.next));
    entries.push(...page.activities);
  }
  return entries;
};

const endOf = ({ originalStartTime, duration }: s.Infer<typeof logEntrySchema>) =>
  dayjs(originalStartTime).valueOf() + duration;

export const FitbitWearable: WearableManager = {
  ...signIn,

  async getData({ lastSyncedDateUTC, userId }) {
    const entries = await readLog(lastSyncedDateUTC);
    const now = Date.now();
    // One that was entered before its end comes once it is over.
    const ended = entries.filter(
      (entry) => isOfSaneLength(entry.duration) && endsWithin(endOf(entry), lastSyncedDateUTC, now),
    );

    await noteLastEnd(userId, ended.map(endOf));
    return ended.map((entry) =>
      workoutEntry(entry.originalStartTime, `PT${entry.duration / 1000}S`, {
        ...entry,
        source: WearableDeviceNames.FITBIT,
        startDateTime: toISO(entry.startTime),
      }),
    );
  },

  async fetchSteps({ lastSyncedDateUTC }) {
    const days: ImportedSteps[] = [];
    for (let day = dayjs(lastSyncedDateUTC); !day.isAfter(dayjs(), 'day'); day = day.add(1, 'day')) {
      const date = day.format(dateFormats.YYYYMMDD);
      const { summary } = v.parse(daySchema, await read(`${ACTIVITIES}/date/${date}.json`));
      days.push(stepsEntry(date, summary?.steps));
    }
    return days;
  },
};
