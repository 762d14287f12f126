/*
 * Decides when to ask a member about the app, from a JSON record stored under their id. A visit is
 * saved first, then come two waiting periods, then the search for a reason not yet used. Only a
 * yes writes the record a second time. Each call reads and rewrites the whole record, so calls for
 * one member should follow one another.
 */
import * as v from 'valibot';
import type { MemberProfile } from '@/auth/profile/records';
import { getAuthenticationHelper } from '@/auth/session/getAuthenticationHelper';
import { storage } from '@/platform/storage/storage';

const DAY = 86_400_000;
const DAYS_AFTER_INSTALLING = 21;
const DAYS_BETWEEN_PROMPTS = 7;
/**
 * Both the number of visits kept and the number that the visit reasons need.
 */
const VISITS = 3;
/** Thrilled and pleased. */
const GOOD_MOODS: unknown[] = [0, 1];

/**
 * A stored record that lacks a field makes the parse throw, so a field added here needs a fallback
 * for records already saved.
 */
const recordShape = v.object({
  sessionDates: v.array(v.object({ date: v.string() })),
  smartPromptTriggers: v.object({
    threeTimesInDay: v.boolean(),
    threeTimesInWeek: v.boolean(),
    goodMoodWeightLoss: v.boolean(),
    activeCommunity: v.boolean(),
  }),
  lastPromptTriggerDate: v.nullable(v.string()),
  showSmartPrompt: v.boolean(),
});
export type SmartPromptTrigger = v.InferOutput<typeof recordShape>;

/**
 * Shared by all members without a record, so copy it and never change it in place.
 */
const defaults: SmartPromptTrigger = {
  sessionDates: [],
  smartPromptTriggers: {
    threeTimesInDay: false,
    threeTimesInWeek: false,
    goodMoodWeightLoss: false,
    activeCommunity: false,
  },
  lastPromptTriggerDate: null,
  showSmartPrompt: false,
};

const keyOf = (memberId: MemberProfile['id']) => `SMART_PROMPT_TRIGGERS${memberId}`;

const getTriggers = async (memberId: MemberProfile['id']): Promise<SmartPromptTrigger> => {
  const stored = await storage.get(keyOf(memberId));
  return stored ? v.parse(recordShape, JSON.parse(stored)) : defaults;
};

const setTriggers = (record: SmartPromptTrigger, memberId: MemberProfile['id']) =>
  storage.set(keyOf(memberId), JSON.stringify(record));

/**
 * Counts full spans of 24 hours, not calendar days: 20.9 days give 20. A time in the future counts
 * by its distance.
 */
const getDaysSince = (time: string | Date) =>
  Math.trunc(Math.abs(Date.now() - new Date(time).getTime()) / DAY);

/** Records a visit and says whether to ask the member about the app. Each reason serves once. */
export const updateSmartPromptTriggers = async ({ id, weighIns }: MemberProfile): Promise<boolean> => {
  const stored = await getTriggers(id);
  const now = new Date().toISOString();
  const sessionDates = [...stored.sessionDates, { date: now }].slice(-VISITS);
  const record = { ...stored, sessionDates, showSmartPrompt: false };
  // Saved before the waiting periods are checked, so that visits made during them still count.
  await setTriggers(record, id);

  const { lastPromptTriggerDate: lastPrompt, smartPromptTriggers: fired } = record;
  if (getDaysSince(await getAuthenticationHelper().getInstallDate()) < DAYS_AFTER_INSTALLING) return false;
  if (lastPrompt && getDaysSince(lastPrompt) < DAYS_BETWEEN_PROMPTS) return false;

  // Undefined until there are three visits; the endless span then rules out both visit reasons.
  const oldestVisit = sessionDates.at(-VISITS);
  const span = oldestVisit ? getDaysSince(oldestVisit.date) : Number.POSITIVE_INFINITY;
  // The order matters, as the first unused reason wins. A span of 0 meets both visit reasons, so
  // the day is spent first and the week is kept for a later prompt.
  const reasons = [
    ['threeTimesInDay', span === 0],
    ['threeTimesInWeek', span < 7],
    ['goodMoodWeightLoss', GOOD_MOODS.includes(weighIns?.[0]?.emotion)],
  ] as const;
  const [trigger] = reasons.find(([name, holds]) => holds && !fired[name]) ?? [];
  if (!trigger) return false;

  // Marks this reason as used; the date saved with it starts the next seven-day wait.
  const smartPromptTriggers = { ...fired, [trigger]: true };
  await setTriggers(
    { sessionDates, smartPromptTriggers, lastPromptTriggerDate: now, showSmartPrompt: true },
    id,
  );
  return true;
};
