import { openApp } from '@tests/harness';
import { handleSubmitErrors, submitForm } from '../state/enhancedFormActions';
import { initializeForm } from '../state/formState';
import { makeGetGeneralFormError } from '../state/validationSelectors';
import { WizardRoutingAdapter } from './WizardRoutingAdapter';
import { destroyWizardForm, submitWizardForm, wizardStepMount } from './wizardFormActions';
import { registerWizardForm, TRIGGER_WIZARD_FORM_SUBMIT, wizardGotoStep } from './wizardFormActionTypes';

const component = () => null;

/** A wizard with one step per entry; true means that the step doesn't apply. */
const openWizard = (...disabled: boolean[]) => {
  const routingAdapter = new WizardRoutingAdapter({
    steps: disabled.map((isDisabled, index) => ({
      component,
      isDisabled: isDisabled && (() => true),
      key: `step${index}`,
    })),
  });
  const { store } = openApp();
  const { dispatch, getState } = store;
  dispatch(registerWizardForm('w', dispatch(routingAdapter.initialize({}, 'w'))));
  dispatch(routingAdapter.redirectToFirstStep());
  const activeStep = () => getState().enhancedForm.wizard.w?.activeStepIndex;
  const mount = (index: number) => {
    dispatch(wizardGotoStep('w', index));
    return dispatch(wizardStepMount(`form${index}`, 'w', routingAdapter));
  };
  const submitStep = (index: number, values: object) => {
    mount(index);
    dispatch(initializeForm(`form${index}`, { ...values }));
    return dispatch(submitForm({ form: `form${index}`, wizardRoutingAdapter: routingAdapter }));
  };
  return { ...store, routingAdapter, activeStep, mount, submitStep };
};

test('starts at the first step that applies', () => {
  expect(openWizard(true, false).activeStep()).toBe(1);
  expect(openWizard(true, true).activeStep()).toBeNull();
});

test('a step opens only after the earlier ones, and one that does not apply is passed over', async () => {
  const wizard = openWizard(false, true, false);
  expect(wizard.mount(2)).toBeNull();
  expect(wizard.activeStep()).toBe(0);
  await wizard.submitStep(0, { a: 1 });
  expect(wizard.activeStep()).toBe(1);
  expect(wizard.mount(1)).toBeNull();
  expect(wizard.activeStep()).toBe(2);
  expect(wizard.mount(2)).toMatchObject({ payload: { stepIndex: 2 } });
});

test('fails when no step is left to go to', async () => {
  const wizard = openWizard(false, true);
  await wizard.submitStep(0, {});
  expect(() => wizard.mount(1)).toThrow('All wizard form steps are disabled');
});

test('the last step asks for the whole wizard, whose refusal goes to the steps with the fields', async () => {
  const wizard = openWizard(false, false, false);
  await wizard.submitStep(0, { email: 'a' });
  await wizard.submitStep(1, { name: 'b' });
  expect(await wizard.submitStep(2, { pin: 'c' })).toMatchObject({ type: TRIGGER_WIZARD_FORM_SUBMIT });

  const fields = ['pin', 'email', 'unknown'].map((field) => ({ field, code: `${field}Code` }));
  const submitHandler = jest.fn(() => Promise.reject({ response: { data: { error: { fields } } } }));
  const submission = submitWizardForm('w', submitHandler, undefined, undefined, wizard.routingAdapter);
  await expect(wizard.dispatch(submission)).rejects.toBeTruthy();
  expect(submitHandler).toHaveBeenCalledWith(expect.any(Function), { email: 'a', name: 'b', pin: 'c' });
  const { validation } = wizard.getState().enhancedForm;
  expect(validation.form0?.errors).toEqual({ email: { code: 'emailCode' } });
  expect(validation.form1?.errors ?? {}).toEqual({});
  expect(validation.form2?.errors).toEqual({ pin: { code: 'pinCode' } });
  expect(wizard.activeStep()).toBe(0);
});

test('a step without a general error shows that of its wizard', async () => {
  const wizard = openWizard(false);
  wizard.mount(0);
  wizard.dispatch(initializeForm('form0', {}));
  const generalError = () => makeGetGeneralFormError()(wizard.getState().enhancedForm, { form: 'form0' });
  const submission = submitWizardForm('w', () => Promise.reject(new Error()), undefined, 'Try again');
  await expect(wizard.dispatch(submission)).rejects.toMatchObject({ error: { message: 'Try again' } });
  expect(generalError()).toBe('Try again');
  wizard.dispatch(handleSubmitErrors('form0', { message: 'Not you' }));
  expect(generalError()).toBe('Not you');
});

test('a closed wizard leaves neither values nor errors of its steps', async () => {
  const wizard = openWizard(false);
  await wizard.submitStep(0, { email: 'a' });
  wizard.dispatch(handleSubmitErrors('form0', { message: 'No' }));
  wizard.dispatch(destroyWizardForm('w'));
  wizard.dispatch(destroyWizardForm('w'));
  const { form, enhancedForm } = wizard.getState();
  expect([form, enhancedForm.validation, enhancedForm.wizard]).toEqual([{}, {}, {}]);
});
