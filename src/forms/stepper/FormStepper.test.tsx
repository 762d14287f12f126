/*
 * Walks through a wizard of two steps as a user would, by pressing texts, and checks when it moves
 * on, saves or closes. Both steps render the same content and differ only in name and in their
 * rules, so the text on screen tells which step is open and which weight it knows.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { renderInScreen, type TestApp } from '@tests/harness';
import { Text } from 'react-native';
import { FormStepper } from './FormStepper';
import { createSchema } from './schema';

/**
 * Set anew by each call of show, so it belongs to the screen rendered last.
 */
let navigation: TestApp['navigation'];
const updateProgress = jest.fn();
/**
 * The first step needs a weight, as Boolean turns undefined into a failure; the last has no rules
 * and always passes.
 */
const schema = ({ index }: { index: number }) =>
  index === 0 ? createSchema<{ weight?: number }>({ weight: [[Boolean, 'Choose a weight']] }) : null;

const show = (index: number) => {
  const step = (name: string) => (
    <FormStepper.FormStep key={name}>
      {({ schemaFormProps: form, prevStep }) => (
        <>
          <Text>{`${name}: ${form.values.weight ?? 'none'}`}</Text>
          <Text>{form.touched.weight && form.errors.weight}</Text>
          <Text
            onPress={() => {
              // Submits in the same press that sets the value, so the submission must already see
              // 80 without a render in between.
              form.setFieldValue('weight', 80);
              form.handleSubmit();
            }}
          >
            Choose
          </Text>
          <Text onPress={form.handleSubmit}>Next</Text>
          <Text onPress={prevStep}>Before</Text>
        </>
      )}
    </FormStepper.FormStep>
  );
  ({ navigation } = renderInScreen(
    <FormStepper index={index} initialValues={{}} schema={schema} updateProgress={updateProgress}>
      {[step('first'), step('last')]}
    </FormStepper>,
  ));
};
const press = async (text: string) => {
  fireEvent.press(screen.getByText(text));
  // Submitting goes on after the press has returned; the async act lets the pending promises
  // settle and their updates render.
  await act(async () => undefined);
};

// updateProgress is shared by the tests, so its calls are cleared before each.
beforeEach(() => jest.clearAllMocks());

test('a step is left once its values pass, and keeps them for the way back', async () => {
  show(0);
  await press('Next');
  expect(screen.getByText('Choose a weight')).toBeTruthy();
  expect(updateProgress).not.toHaveBeenCalled();
  await press('Choose');
  expect(screen.getByText('last: 80')).toBeTruthy();
  await press('Next');
  // The second argument is left out of the comparison. The refused first press has saved nothing,
  // so there are just two calls, and only the last step's says true.
  expect(updateProgress.mock.calls.map(([values, , isLast]) => [values, isLast])).toEqual([
    [{ weight: 80 }, false],
    [{ weight: 80 }, true],
  ]);
  await press('Before');
  expect(screen.getByText('first: 80')).toBeTruthy();
  // Going back from the first step closes the modal, as there is no step before it.
  await press('Before');
  expect(navigation.dismissModal).toHaveBeenCalledTimes(1);
});

test('a step stays when saving it throws', async () => {
  // Throws once only. The weight is kept although the step couldn't be saved.
  updateProgress.mockImplementationOnce(() => {
    throw new Error('full');
  });
  show(0);
  await press('Choose');
  expect(screen.getByText('first: 80')).toBeTruthy();
});
