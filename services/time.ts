export const dayMs = 86_400_000;
export const weekMs = 7 * dayMs;

export const daysBefore = (now: Date, days: number, hour = 18, minute = 30) => {
  const date = new Date(now.getTime() - days * dayMs);
  date.setUTCHours(hour, minute, 0, 0);
  return date.toISOString();
};

export const clubTimeZone = 'Europe/London';

const clocks = new Map<string, Intl.DateTimeFormat>();

/** What the clocks of a time zone show at a moment, as if that were UTC. */
export function wallClock(moment: Date | number, timeZone: string) {
  const clock =
    clocks.get(timeZone) ??
    new Intl.DateTimeFormat('sv-SE', { timeZone, dateStyle: 'short', timeStyle: 'medium' });
  clocks.set(timeZone, clock);
  return Number.isNaN(Number(moment))
    ? new Date(Number.NaN)
    : new Date(`${clock.format(moment).replace(' ', 'T')}Z`);
}

/** The moment at which they show this. The second guess minds a clock change between the two. */
export function momentOf(shown: number, timeZone: string) {
  const corrected = (guess: number) => guess + shown - wallClock(guess, timeZone).getTime();
  return corrected(corrected(shown));
}
