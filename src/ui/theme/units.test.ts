import { hexWithAlphaComponent } from './hexWithAlphaComponent';
import { size } from './size';

test('grid units become points', () => {
  expect([size(0), size(-3), size(4)]).toEqual([0, -12, 16]);
  expect(() => size(2.5)).toThrow('please use integers');
  expect(() => size(undefined as never)).toThrow('size function received a null or undefined value');
});

test.each([
  ['#FFF', 0.5, 'rgba(255,255,255, 0.5)'],
  ['#D3072A', 0.24, 'rgba(211,7,42, 0.24)'],
  ['#FFFF', 0.3, 'rgba(0,0,0, 0.3)'],
  ['#GGGGGG', 0.3, 'rgba(0,0,0, 0.3)'],
  ['rgba(9,9,9, 0.8)', 1, 'rgba(0,0,0, 1)'],
  [undefined, 0.3, 'rgba(0,0,0, 0.3)'],
])('%s at %s is %s', (color, alpha, expected) => {
  expect(hexWithAlphaComponent(color, alpha)).toBe(expected);
});
