import { fireEvent, screen } from '@testing-library/react-native';
import { openApp, settle } from '@tests/harness';
import { type ComponentType, type ReactElement, useState } from 'react';
import { Pressable, Text, TextInput } from 'react-native';
import { SHOW_BANNER } from '@/ui/banner/bannerActions';
import type { FieldProps } from '@/ui/inputs/fieldProps';
import { PreviewInput } from '@/ui/inputs/PreviewInput';
import { CompositeInput } from '../fields/CompositeInput';
import { ConnectedFormErrorMessages } from '../fields/ConnectedFormErrorMessages';
import { EnhancedField } from '../fields/EnhancedField';
import type { FormValidationConfig } from '../rules/types';
import { emailAndConfirm } from '../rules/validationRules';
import { compositeInputFormatters } from '../tables/compositeInputs';
import { enhancedWizard, type WizardFrameProps } from '../wizard/enhancedWizard';
import { WizardRoutingAdapter } from '../wizard/WizardRoutingAdapter';
import { type BoundFormProps, enhancedFormBinder } from './enhancedFormBinder';

const show = (element: ReactElement, app = openApp()) => ({ app, store: app.store, ...app.render(element) });

const type = (label: string, text: string) => fireEvent.changeText(screen.getByLabelText(label), text);

const drawn: string[] = [];
const CountedField = ({ input }: FieldProps<string>) => {
  drawn.push(input.name);
  return <TextInput accessibilityLabel={input.name} value={input.value} onChangeText={input.onChange} />;
};
const twentyFields = Array.from({ length: 20 }, (_, index) => `field${index}`);
const TwentyFields = (_props: BoundFormProps) => {
  drawn.push('screen');
  return twentyFields.map((name) => <EnhancedField key={name} name={name} component={CountedField} />);
};

const Submit = ({ handleSubmit }: Pick<BoundFormProps, 'handleSubmit'>) => (
  <Pressable accessibilityRole="button" onPress={handleSubmit}>
    <Text>Send</Text>
  </Pressable>
);
const send = async () => {
  fireEvent.press(screen.getByText('Send'));
  await settle();
};

const EmailScreen = ({ handleSubmit }: BoundFormProps) => (
  <>
    {['email', 'emailConfirm'].map((name) => (
      <EnhancedField key={name} name={name} component={PreviewInput} accessibilityLabel={name} />
    ))}
    <ConnectedFormErrorMessages fields={['email']} />
    <ConnectedFormErrorMessages fields={['emailConfirm']} />
    <Submit handleSubmit={handleSubmit} />
  </>
);

const SearchScreen = (_props: BoundFormProps) => (
  <EnhancedField name="query" component={PreviewInput} accessibilityLabel="query" />
);

const Part = ({ input }: FieldProps<boolean>) => (
  <Pressable accessibilityLabel={input.name} onPress={() => input.onChange(!input.value)}>
    <Text>{input.value ? `${input.name} on` : ''}</Text>
  </Pressable>
);

const CuisineScreen = (_props: BoundFormProps) => (
  <CompositeInput
    name="cuisine"
    formatter={compositeInputFormatters.CHECKBOXES_TO_BITWISE}
    composeOn="CHANGE"
  >
    <EnhancedField name="0" component={Part} />
    <EnhancedField name="3" component={Part} />
  </CompositeInput>
);

const StepScreen = ({ form }: BoundFormProps) => (
  <EnhancedField name="answer" component={PreviewInput} accessibilityLabel={`${form} answer`} />
);

const SendingScreen = (props: BoundFormProps) => (
  <>
    <StepScreen {...props} />
    <Submit {...props} />
  </>
);

const Frame = ({ activeStepNode, submitted, submitActiveStep, stepPaths }: WizardFrameProps) => {
  const [opened] = useState('opened');
  return (
    <>
      {activeStepNode}
      <Text>{`${opened}, ${stepPaths.length} steps, ${submitted ? 'done' : 'under way'}`}</Text>
      <Submit handleSubmit={async () => submitActiveStep()} />
    </>
  );
};

test('typing draws the field that changes, and no other', async () => {
  const rules = Object.fromEntries(
    twentyFields.map((name) => [name, { validators: [{ rule: Boolean }], validateOn: 'CHANGE' }]),
  ) as FormValidationConfig;
  const Form = enhancedFormBinder({ form: 'f' }, rules)(TwentyFields);
  show(<Form />);
  await settle();

  drawn.length = 0;
  type('field7', 'a');
  await settle();
  type('field7', 'ab');
  await settle();
  expect(new Set(drawn)).toEqual(new Set(['field7']));
  // Once for each change, and once for the first result of its rules.
  expect(drawn).toHaveLength(3);
});

test.each([
  ['validation.errors.email.validator', 'Please enter a valid email address'],
  ['email.exists', /something's gone wrong/],
])('leaving a field tests it; the refusal %s shows at its field until it is mended', async (code, text) => {
  const refusal = { fields: [{ field: 'email', code }] };
  const onSubmit = jest.fn().mockRejectedValueOnce({ response: { data: { error: refusal } } });
  const Form = enhancedFormBinder({ form: 'f', onSubmit }, emailAndConfirm)(EmailScreen);
  const { store, unmount } = show(<Form />);

  type('email', 'a@b.co');
  type('emailConfirm', 'a@c.co');
  expect(screen.queryByRole('alert')).toBeNull();
  fireEvent(screen.getByLabelText('emailConfirm'), 'blur');
  await settle();
  expect(screen.getByText('Oops, these email addresses do not match')).toBeTruthy();

  type('emailConfirm', 'a@b.co');
  await send();
  expect(onSubmit).toHaveBeenCalledTimes(1);
  expect(screen.getByText(text)).toBeTruthy();
  await send();
  expect(onSubmit).toHaveBeenCalledTimes(2);
  expect(screen.queryByRole('alert')).toBeNull();

  unmount();
  expect(store.getState().form).toEqual({});
  expect(store.getState().enhancedForm.validation).toEqual({});
});

test('initial values fill the form, and again only when they change', async () => {
  const options = { form: 'f', destroyOnUnmount: false, enableReinitialize: true };
  const Form = enhancedFormBinder(options)(SearchScreen);
  const valueShown = () => screen.getByLabelText('query').props.value;
  const { rerender, unmount, app } = show(<Form initialValues={{ query: 'egg' }} />);
  expect(valueShown()).toBe('egg');
  type('query', 'ham');
  rerender(<Form initialValues={{ query: 'egg' }} />);
  expect(valueShown()).toBe('ham');
  rerender(<Form initialValues={{ query: 'tea' }} />);
  expect(valueShown()).toBe('tea');
  type('query', 'ham');
  unmount();
  show(<Form initialValues={{ query: 'tea' }} />, app);
  expect(valueShown()).toBe('tea');
});

test.each([
  ['lies open below', true],
  ['was left and is kept', false],
])('a form begins anew over one of its name that %s, and leaves that as it was', (_case, isOpen) => {
  const Below = enhancedFormBinder({ form: 'f', destroyOnUnmount: isOpen })(SearchScreen);
  const Above = enhancedFormBinder({ form: 'f' })(SearchScreen);
  const below = show(<Below />);
  type('query', 'soup');
  if (!isOpen) below.unmount();

  const above = show(<Above initialValues={{ query: 'egg' }} />, below.app);
  expect(above.getByLabelText('query').props.value).toBe('egg');
  type('query', 'ham');
  above.unmount();
  const { getByLabelText } = isOpen ? below : show(<Below />, below.app);
  expect(getByLabelText('query').props.value).toBe('soup');
});

test('a composite input shows its value in parts and composes what is entered', async () => {
  const Form = enhancedFormBinder({ form: 'f' })(CuisineScreen);
  const { store } = show(<Form initialValues={{ cuisine: 8 }} />);
  expect(screen.getByText('_composite-input-cuisine.3 on')).toBeTruthy();
  fireEvent.press(screen.getByLabelText('_composite-input-cuisine.0'));
  expect(store.getState().form.f?.values.cuisine).toBe(9);
  fireEvent.press(screen.getByLabelText('_composite-input-cuisine.0'));
  fireEvent.press(screen.getByLabelText('_composite-input-cuisine.3'));
  expect(store.getState().form.f?.values.cuisine).toBe(0);
});

const refusal = {
  response: { data: { error: { message: 'No', fields: [{ field: 'answer', code: 'x' }] } } },
};

describe.each([
  ['taken', () => 'taken', 0],
  ['refused', () => Promise.reject(refusal), 1],
  ['lost', () => Promise.reject(new Error('Network Error')), 1],
])('what an earlier opening sent is %s', (_answer, outcome, failuresTold) => {
  const required: FormValidationConfig = { answer: { validators: [{ rule: Boolean }] } };
  const bannersOf = ({ actions }: ReturnType<typeof openApp>) =>
    actions.filter(({ type }) => type === SHOW_BANNER).length;

  /** Sends from one opening, and has the answer arrive in the next. */
  const sendAndReopen = async (
    Opened: ComponentType,
    app: ReturnType<typeof openApp>,
    arrive: () => void,
  ) => {
    const { unmount } = show(<Opened />, app);
    type('f answer', 'first');
    await send();
    unmount();
    show(<Opened />, app);
    type('f answer', 'second');
    const { form, enhancedForm } = app.store.getState();
    expect(form.f).toMatchObject({ submitting: false, values: { answer: 'second' } });
    arrive();
    await settle();
    expect(app.store.getState()).toMatchObject({ form, enhancedForm });
    expect(bannersOf(app)).toBe(failuresTold);
  };

  const bind = (destroyOnUnmount: boolean | undefined, onSubmitSuccess = jest.fn()) => {
    let arrive = () => {};
    const onSubmit = () => new Promise<void>((resolve) => (arrive = resolve)).then(outcome);
    const options = { form: 'f', destroyOnUnmount, onSubmit, onSubmitSuccess };
    const Form = enhancedFormBinder(options, required)(SendingScreen);
    return { Form, arrive: () => arrive() };
  };

  test.each([true, false])(
    'the next one’s form stays as it is (destroyOnUnmount: %s)',
    async (isDestroyed) => {
      const onSubmitSuccess = jest.fn();
      const { Form, arrive } = bind(isDestroyed, onSubmitSuccess);
      await sendAndReopen(Form, openApp(), arrive);
      expect(onSubmitSuccess).not.toHaveBeenCalled();
    },
  );

  test.each([true, false])(
    'the wizard stays at its step (destroyOnUnmount: %s)',
    async (destroyOnUnmount) => {
      const { Form, arrive } = bind(undefined);
      const next = { component: enhancedFormBinder({ form: 'next' })(StepScreen), key: 'next' };
      const routingAdapter = new WizardRoutingAdapter({ steps: [{ component: Form, key: 'f' }, next] });
      const Wizard = enhancedWizard({ name: 'w', routingAdapter, destroyOnUnmount })(
        ({ activeStepNode }: WizardFrameProps) => activeStepNode,
      );
      await sendAndReopen(Wizard, openApp(), arrive);
    },
  );
});

test('a wizard goes from step to step and tells when all is submitted', async () => {
  const required: FormValidationConfig = { answer: { validators: [{ rule: Boolean }] } };
  const step = (form: string, onSubmit = jest.fn()) => ({
    component: enhancedFormBinder({ form, onSubmit }, required)(StepScreen),
    key: form,
  });
  const routingAdapter = new WizardRoutingAdapter({
    steps: [step('first'), { ...step('skipped'), isDisabled: () => true }, step('last')],
  });
  const options = { name: 'w', routingAdapter, destroyOnUnmount: false };
  const Wizard = enhancedWizard(options)(Frame);
  const { app, store, unmount } = show(<Wizard />);

  await send();
  type('first answer', 'yes');
  await send();
  type('last answer', 'no');
  expect(screen.getByText('opened, 3 steps, under way')).toBeTruthy();
  await send();
  expect(screen.getByText('opened, 3 steps, done')).toBeTruthy();
  expect(store.getState().enhancedForm.wizard.w?.submittedValues).toEqual({ answer: 'no' });

  unmount();
  show(<Wizard />, app);
  await settle();
  expect(screen.getByLabelText('last answer').props.value).toBe('no');
  expect(screen.getByText('opened, 3 steps, under way')).toBeTruthy();
});

test('a wizard that is open twice ends in both, and goes without harm when the upper one closes', async () => {
  const routingAdapter = new WizardRoutingAdapter({
    steps: [{ component: enhancedFormBinder({ form: 'only' })(StepScreen), key: 'only' }],
  });
  const Wizard = enhancedWizard({ name: 'w', routingAdapter })(Frame);
  const lower = show(<Wizard />);
  const upper = show(<Wizard />, lower.app);
  await send();
  upper.unmount();
  await settle();
  expect(lower.getByText(/done/)).toBeTruthy();
});
