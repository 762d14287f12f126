import { isSecondTap, spendTouch } from './secondTap';

let time = 0;
beforeEach(() => {
  time += 10_000;
  isSecondTap({ x: 100, y: 100, time });
});

test.each([
  ['soon and near', true, { x: 120, y: 120, after: 499 }, true],
  ['too late', true, { x: 100, y: 100, after: 500 }, false],
  ['too far away', true, { x: 100, y: 133, after: 200 }, false],
  ['after a touch that did nothing, or takes every tap', false, { x: 100, y: 100, after: 200 }, false],
])('a touch that comes %s', (_case, isSpent, { x, y, after }, isSecond) => {
  if (isSpent) spendTouch();
  expect(isSecondTap({ x, y, time: time + after })).toBe(isSecond);
});

test('a third touch is no better than the second', () => {
  spendTouch();
  isSecondTap({ x: 100, y: 100, time: time + 150 });
  expect(isSecondTap({ x: 100, y: 100, time: time + 300 })).toBe(true);
});
