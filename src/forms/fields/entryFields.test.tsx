import { act, fireEvent, screen } from '@testing-library/react-native';
import { renderInScreen, settle } from '@tests/harness';
import { type ReactElement, useState } from 'react';
import { Text } from 'react-native';
import { UnitSystem } from '@/config/unitSystem';
import { DataPickerHost } from '@/ui/inputs/DataPickerHost';
import { openPicker } from '@/ui/inputs/dataPicker';
import { HeightUnitInputField } from '../measures/HeightUnitInputField';
import { WeightUnitInputField } from '../measures/WeightUnitInputField';
import type { FormValues } from '../rules/types';
import { enhancedFormBinder } from '../state/enhancedFormBinder';
import { ClearableDropdown } from './dropdown/ClearableDropdown';
import { EnhancedField } from './EnhancedField';
import { FormValueProvider } from './FormValueProvider';
import { PersonalInformationField } from './PersonalInformationField';

const { IMPERIAL, METRIC } = UnitSystem;

const show = (element: ReactElement) =>
  renderInScreen(
    <>
      {element}
      <DataPickerHost />
    </>,
  );

/** Answers with the entries at which the wheels stood. */
const pick = async (testID: string, value: readonly string[], type: 'confirm' | 'cancel' = 'confirm') => {
  fireEvent.press(screen.getByTestId(testID));
  await settle();
  const picker = openPicker.get();
  act(() => picker?.answer({ type, value: [...value] }));
  await settle();
  return picker?.selected;
};

const Values = ({ formValues }: { formValues?: FormValues }) => <Text>{JSON.stringify(formValues)}</Text>;

test('a form holds a choice without its prefix and a name without its blanks', async () => {
  const pickerData = [
    { title: 'Range', value: 'id-11' },
    { title: 'Nought', value: 0 },
  ];
  const Form = enhancedFormBinder({ form: 'test' })(() => (
    <>
      <EnhancedField
        name="subject"
        component={ClearableDropdown}
        {...{ pickerData }}
        pickerTitle="Subjects"
        initialTitle="Choose"
      />
      <EnhancedField name="name" component={PersonalInformationField} label="Name" />
      <FormValueProvider fields={['subject', 'name']}>
        <Values />
      </FormValueProvider>
    </>
  ));
  show(<Form />);

  await pick('ChooseDropdownOption', ['Range'], 'cancel');
  expect(screen.getByText('Choose')).toBeTruthy();
  await pick('ChooseDropdownOption', ['Range']);
  fireEvent.changeText(screen.getByLabelText('Name'), ' Jo Bell ');
  expect(screen.getByText('{"subject":"11","name":"Jo Bell"}')).toBeTruthy();
  expect(screen.getByDisplayValue(' Jo Bell ')).toBeTruthy();

  fireEvent.press(screen.getByTestId('ClearDropdownOption'));
  expect(screen.getByText('{"name":"Jo Bell"}')).toBeTruthy();
  expect(screen.getByText('Subjects')).toBeTruthy();
  await pick('ChooseDropdownOption', ['Nought']);
  expect(screen.getByText(/"subject":0/)).toBeTruthy();
  expect(screen.getByTestId('ClearDropdownOption')).toBeTruthy();
});

test.each([
  [[], 0],
  [[{ title: 'Range', value: 'id-11' }], 1],
])('a plain list of %j opens %i times: it can only be left by a choice', async (pickerData, times) => {
  const input = { value: '', onChange: jest.fn() };
  show(
    <ClearableDropdown showAsModal {...{ input, pickerData }} pickerTitle="Subjects" initialTitle="Choose" />,
  );
  fireEvent.press(screen.getByText('Choose'));
  await settle();
  expect(screen.queryAllByText('Subjects').length).toBe(times);
});

type MeasureProps = { kind: string; unit: UnitSystem; given: number; onChange: () => void };

const Measure = ({ kind, unit, given, onChange }: MeasureProps) => {
  const [held, hold] = useState(given);
  const props = { input: { value: held, onChange: hold }, onChange };
  return kind === 'Weight' ? (
    <WeightUnitInputField {...props} weightUnit={unit} />
  ) : (
    <HeightUnitInputField {...props} heightUnit={unit} />
  );
};

test.each([
  ['Weight', IMPERIAL, 60, ['0', '0.0'], ['11', '7.5'], 73.2552, '11 stone 7.5 pounds'],
  ['Weight', METRIC, 60, ['0', '.0'], ['70', '.5'], 70.5, /^70.5 /],
  ['Height', IMPERIAL, 170, ["5'", '6"'], ["5'", '6.5"'], 168.9099, '5 feet 6.5 inches'],
  ['Height', IMPERIAL, 0, ["0'", '0"'], ["5'", '3"'], 160.0199, '5 feet 3 inches'],
  ['Height', METRIC, 199.6, ['2m', '0cm'], ['1m', '70cm'], 170, '1 meters 70 centimeters'],
] as const)(
  '%s in unit %d, given %d, opens at %j and takes %j',
  async (kind, unit, given, opensAt, chosen, value, spoken) => {
    const onChange = jest.fn();
    show(<Measure {...{ kind, unit, given, onChange }} />);

    expect(await pick(`${kind}Picker`, chosen)).toEqual(opensAt);
    expect(await pick(`${kind}Picker`, opensAt, 'cancel')).toEqual(chosen);
    expect(onChange.mock.calls).toEqual([[expect.closeTo(value, 3)]]);
    expect(screen.getByLabelText(spoken)).toBeTruthy();
  },
);
