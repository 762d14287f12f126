import { unitConversions as units } from './unitConversions';

test.each([
  [units.kilogramsToPounds(70), 154.3236],
  [units.kilogramsToPounds('100'), 220.4623],
  [units.kilogramsToStones(70), 11.02311],
  [units.poundsToStones(154.3236), [11, 0.5]],
  [units.poundsToStones(167.8), [12, 0]],
  [units.inchesToFeet(71.6), [6, 0]],
  [units.inchesToFeet(71.4), [5, 11]],
  [units.centimetersToMeters(175), [1, 75]],
  [units.centimetersToMeters(115), [1, 15]],
  [units.centimetersToInches(170), 66.92917],
  [units.inchesToCentimeters(63), 160.01991358924664],
  [units.kmToMiles('x'), Number.NaN],
])('conversion %#: %p', (actual, expected) => {
  expect(actual).toEqual(expected);
});
