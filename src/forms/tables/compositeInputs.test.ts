import {
  composeDuration,
  composeHeightImperialToMetric,
  compositeInputFormatters,
  decomposeHeightImperialToMetric,
} from './compositeInputs';

/** The composed value, or the failing part with its text. */
const outcome = (compose: () => unknown) => {
  try {
    return compose();
  } catch (error) {
    return (error as { payload: unknown }).payload;
  }
};

const tooShort = { minutes: 'Activity entries need to be 1 minute or over' };
const tooLong = { hours: 'You can add up to 12 hours of activity at once' };

test.each([
  ['0', '0', tooShort],
  [undefined, '', tooShort],
  ['0', '1', 'PT1M'],
  ['1', '30', 'PT1H30M'],
  ['2 hrs', undefined, 'PT2H'],
  ['abc', '20', 'PT20M'],
  ['12', '0', 'PT12H'],
  ['12', '1', tooLong],
  ['13', '0', tooLong],
  ['1', '60', { minutes: 'Use the ‘hours’ box for activities over 60 minutes. ' }],
])('duration of %p hours and %p minutes', (hours, minutes, expected) => {
  expect(outcome(() => composeDuration({ hours, minutes }))).toEqual(expected);
});

test.each([
  ['5', '6.5', 168.90990878864923],
  ['5', '6,5', 168.90990878864923],
  ['5', '6', 167.63990947444887],
  ['5', '6.0', 167.63990947444887],
  ['5', undefined, 152.39991770404444],
  [undefined, undefined, undefined],
  ['5', '12', { inches: 'Inches should be smaller than 12' }],
  ['5', 'x', { inches: 'Inches should be a number' }],
  ['x', 'x', { feet: 'Feet should be a number' }],
])('height of %p feet and %p inches', (feet, inches, expected) => {
  expect(outcome(() => composeHeightImperialToMetric({ feet, inches }))).toEqual(expected);
});

test('every height of whole and half inches survives the way there and back', () => {
  for (let half = 0; half < 2 * 12 * 8; half += 1) {
    const expected = {
      feet: Math.floor(half / 24),
      inches: Math.floor(half / 2) % 12,
      halfInches: (half % 2) / 2,
    };
    const centimeters = composeHeightImperialToMetric({
      feet: String(expected.feet),
      inches: String(expected.inches + expected.halfInches),
    });
    expect(decomposeHeightImperialToMetric(centimeters)).toEqual(expected);
  }
  expect(decomposeHeightImperialToMetric(170)).toEqual({ feet: 5, inches: 6, halfInches: 0.9 });
  expect(decomposeHeightImperialToMetric()).toEqual({ feet: '', inches: '' });
});

test('check boxes make one number and come back from it', () => {
  const { compose, decompose } = compositeInputFormatters.CHECKBOXES_TO_BITWISE.formatter;
  expect(compose({ 0: true, 2: false, 3: true })).toBe(9);
  expect(decompose(9)).toEqual({ 0: true, 3: true });
  expect(compose({})).toBe(0);
});
