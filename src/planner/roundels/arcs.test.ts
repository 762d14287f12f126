/*
 * Checks the arc geometry with worked figures: segment layout, gaps that use up the circle, and
 * the path text for several sweeps.
 */
import { createArcPath, createSegmentArcPaths, getArcInsetDegrees } from './arcs';

// Two gaps of 12 leave 168 degrees per segment; taking off an inset of 6.095 at both ends gives
// 155.81.
test('caps included, segments share the circle evenly', () => {
  const inset = getArcInsetDegrees(7.5, 35.25);
  expect(inset).toBeCloseTo(6.095, 3);
  const [first, second] = createSegmentArcPaths(2, 12, inset);
  expect(first?.start).toBeCloseTo(-90 + inset);
  expect(first?.sweep).toBeCloseTo(155.81, 2);
  expect(second?.start).toBeCloseTo(90 + inset);
});

// 30 gaps of 12 make 360, so the sweep would be -12 after the insets but is held at 0.
test('gaps that take up the whole circle leave nothing to draw', () => {
  expect(createSegmentArcPaths(30, 12, 6).every(({ sweep }) => sweep === 0)).toBe(true);
});

test.each([
  ['nothing', 0, ''],
  ['less than nothing', -10, ''],
  ['half', 180, 'M10 0A10 10 0 0 1 20 10A10 10 0 0 1 10 20'],
  ['the whole circle', 360, 'M10 0A10 10 0 0 1 10 20A10 10 0 0 1 10 0'],
])('draws %s', (_name, sweep, path) => {
  // Rounding removes floating-point noise such as 6e-16 where 0 is meant; the pattern includes
  // exponents so that such numbers are matched whole.
  const rounded = createArcPath(10, 10, -90, sweep).replace(/-?\d+\.?\d*(e-?\d+)?/g, (number) =>
    String(Math.abs(Math.round(Number(number)))),
  );
  expect(rounded).toBe(path);
});
