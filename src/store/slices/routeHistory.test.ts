/*
 * Checks which histories offer a way back: '/community/5' starts with the newest path
 * '/community', so only '/home' counts.
 */
import { hasValidBackRoute } from './routeHistory';

test.each([
  [[], false],
  [['/community', '/community/5'], false],
  [['/community', '/community/5', '/home'], true],
])('after %j, newest first, there is a way back: %s', (paths, hasWayBack) => {
  expect(hasValidBackRoute(paths.map((pathname) => ({ pathname, search: '' })))).toBe(hasWayBack);
});
