import type { Store } from '../state';
import { clubTimeZone, dayMs, wallClock } from '../time';

export const dateOf = (moment: Date | number) => wallClock(moment, clubTimeZone).toISOString().slice(0, 10);

/** The wearer's steps on a date; an earlier day always has the same count. */
export function stepsOn(store: Store, date: string) {
  const today = dateOf(store.now());
  if (date >= today) return date === today ? store.state.trackers.stepsToday : 0;
  return 5000 + (((Date.parse(date) / dayMs) * 2711) % 7000);
}
