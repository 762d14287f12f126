import { fireEvent, screen } from '@testing-library/react-native';
import { renderInScreen, settle } from '@tests/harness';
import { useState } from 'react';
import { UnitSystem } from '@/config/unitSystem';
import { recorder } from '@/platform/recording/recorder';
import { DataPickerHost } from '@/ui/inputs/DataPickerHost';
import { openPicker } from '@/ui/inputs/dataPicker';
import { createDefaultData, formatHeight, heightEntries, toCentimeters } from './heightPickerData';
import { UnitToggleSwitch } from './UnitToggleSwitch';
import { WeighInInput } from './WeighInInput';
import { WeightDisplay } from './WeightDisplay';
import { weightScaleFor } from './weightPickerData';

const { IMPERIAL, METRIC } = UnitSystem;
const scales = {
  kilograms: weightScaleFor(METRIC, true),
  pounds: weightScaleFor(IMPERIAL, false),
  stones: weightScaleFor(IMPERIAL, true),
  halves: weightScaleFor(IMPERIAL, true, true),
};
const pairsOf = ([firsts, seconds]: readonly [readonly string[], readonly string[]]) =>
  firsts.flatMap((first) => seconds.map((second) => [first, second] as const));

test.each([
  ['kilograms', ['80', '.5'], 80.5],
  ['pounds', ['175', '.5'], 79.60546093676122],
  ['stones', ['12', '7.5'], 79.60546093676122],
  ['halves', ['3', '½'], 3.5 / 2.2046226218],
] as const)('in %s, %j is %d kg, and every pick reopens as it was made', (name, chosen, kilograms) => {
  const { columns, parseWeight, toKilograms } = scales[name];
  expect(toKilograms(chosen)).toBe(kilograms);
  const picks = pairsOf(columns);
  expect(picks.map((pick) => parseWeight(toKilograms(pick)))).toEqual(picks);
});

test.each([
  ['kilograms', 80.26, ['80', '.3']],
  ['kilograms', 79.96, ['80', '.0']],
  ['stones', 76.15, ['12', '0.0']],
] as const)('in %s, %d kg opens at the nearest entries', (name, kilograms, entries) => {
  expect(scales[name].parseWeight(kilograms)).toEqual(entries);
});

test.each([IMPERIAL, METRIC])('every height picked in unit %d reopens as it was made', (unit) => {
  const picks = pairsOf(createDefaultData(unit));
  expect(picks.map((pick) => heightEntries(toCentimeters(pick, unit), unit))).toEqual(picks);
});

test.each([
  [170, IMPERIAL, '5 6'],
  [170, METRIC, '1m 70cm'],
  [199.6, METRIC, '2m 0cm'],
])('%d cm in unit %d reads %s', (centimeters, unit, text) => {
  expect(formatHeight(centimeters, unit)).toBe(text);
});

test.each([
  [70, false, '11 stone 0.5 lbs'],
  [76.2, false, '12 stone'],
  [76.2, true, '12 stone 00 lbs'],
  [6, false, '13 lbs'],
  [0, false, '0 lbs'],
])('%d kg (registration: %s) reads %s', (weight, isRegistration, label) => {
  renderInScreen(<WeightDisplay weight={weight} isRegistration={isRegistration} />);
  expect(screen.getByLabelText(label)).toBeTruthy();
});

const Form = () => {
  const [weight, setWeight] = useState<number>();
  const [isMetric, setIsMetric] = useState(true);
  return (
    <>
      <UnitToggleSwitch
        leftLabel="st"
        rightLabel="Metric"
        isActive={isMetric}
        onPress={() => setIsMetric(!isMetric)}
      />
      <WeighInInput
        weightUnit={isMetric ? METRIC : IMPERIAL}
        previousWeight={80}
        formikValue={weight}
        onChange={setWeight}
      />
      <DataPickerHost />
    </>
  );
};

test('a picked weight outlasts a change of unit and a cancelled picker, which resumes the recording', async () => {
  const setPaused = jest.spyOn(recorder, 'setPaused');
  const press = async (element: Parameters<typeof fireEvent.press>[0]) => {
    fireEvent.press(element);
    await settle();
  };
  renderInScreen(<Form />);
  await press(screen.getByText('Enter your weight'));
  expect(screen.getByRole('adjustable', { name: 'Decimals' })).toBeTruthy();
  expect(openPicker.get()?.selected).toEqual(['80', '.0']);
  await press(screen.getByText('.5'));
  await press(screen.getByText('Done'));

  await press(screen.getByRole('switch'));
  expect(screen.getByLabelText('12 stone 9.5 lbs')).toBeTruthy();
  await press(screen.getByLabelText('edit'));
  expect(openPicker.get()?.selected).toEqual(['12', '9.5']);
  await press(screen.getByText('Cancel'));
  await press(screen.getByRole('switch'));
  expect(screen.getByLabelText('80.5 kilograms')).toBeTruthy();
  expect(setPaused.mock.calls.flat()).toEqual([true, false, true, false]);
});
