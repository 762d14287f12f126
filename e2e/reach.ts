import { screenIdsByFeature } from '@/config/screenIds';

const all: string[] = Object.values(screenIdsByFeature).flatMap(Object.values);

/** Names what is missing only when that is short, as it is after a whole run. */
export function tellReach(where: string, reached: Set<string>) {
  const missing = all.filter((id) => !reached.has(id));
  const names = missing.length > 0 && missing.length < all.length / 2 ? `, all but ${missing.join(' ')}` : '';
  return `${where} reached ${all.length - missing.length} of ${all.length} screens${names}`;
}
