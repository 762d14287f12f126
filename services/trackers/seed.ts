import { clubTimeZone, dayMs, momentOf, wallClock } from '../time';

export type Workout = { id: number; name: 'Hike' | 'Spinning' | 'Tennis'; start: number; end: number };

/** One consent. Codes and tokens are kept as their hashes. */
export type Grant = {
  provider: string;
  clientId: string;
  code?: { hash: string; challenge: string; redirectUri: string; isOffline: boolean };
  access?: { hash: string; expiresAt: number };
  refreshHash?: string;
};

const MINUTE = 60_000;

/** One wearer, whoever signs in: a hike today, however early it is, and a workout on each of the days before. */
export function seedTrackers(now: Date) {
  const midnight = momentOf(wallClock(now, clubTimeZone).setUTCHours(0, 0, 0, 0), clubTimeZone);
  const hikeStart = Math.max(midnight, now.getTime() - 90 * MINUTE);
  const evening = (daysAgo: number, name: Workout['name']): Workout => {
    const start = midnight - daysAgo * dayMs + 18 * 60 * MINUTE;
    return { id: 9000 - daysAgo, name, start, end: start + 50 * MINUTE };
  };
  const workouts: Workout[] = [
    evening(2, 'Tennis'),
    evening(1, 'Spinning'),
    { id: 9000, name: 'Hike', start: hikeStart, end: Math.min(hikeStart + 45 * MINUTE, now.getTime()) },
  ];
  return { workouts, stepsToday: 8000, grants: [] as Grant[] };
}
