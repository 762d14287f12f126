import { openApp } from '@tests/harness';
import type { FormValidationConfig } from '../rules/types';
import { registerCompositeInput } from './compositeInputActionTypes';
import { type SubmitFormOptions, submitForm, validateForm } from './enhancedFormActions';
import { changeField, initializeForm, registerField } from './formState';

const openForm = (values = {}, fields = Object.keys(values)) => {
  const { store } = openApp();
  store.dispatch(initializeForm('f', values));
  for (const field of fields) store.dispatch(registerField('f', field));
  return {
    ...store,
    submit: (options: Partial<SubmitFormOptions>) => store.dispatch(submitForm({ form: 'f', ...options })),
    entry: () => store.getState().enhancedForm.validation.f,
    flags: () => {
      const { submitting, submitSucceeded, submitFailed, error } = store.getState().form.f ?? {};
      return { submitting, submitSucceeded, submitFailed, error };
    },
  };
};

const refusal = (error: object) => ({ response: { status: 400, data: { error } } });
const unsent = { submitting: false, submitSucceeded: false, submitFailed: false, error: undefined };
const failed = { submitting: false, submitSucceeded: false, submitFailed: true, error: 'failed' };

test('a field stops at its first failing rule, however late that answers', async () => {
  const last = jest.fn();
  const config: FormValidationConfig = {
    name: {
      validators: [
        { rule: async () => true },
        { rule: async () => 0, message: 'No', code: 'no' },
        { rule: last },
      ],
    },
    hidden: { validators: [{ rule: () => false }] },
    always: { validators: [{ rule: () => false, code: 'x' }], onlyValidateIfMounted: false },
  };
  const { dispatch } = openForm({ name: 'a' });
  expect(await dispatch(validateForm(config, 'f'))).toEqual({
    errors: { name: { message: 'No', code: 'no' }, always: { message: undefined, code: 'x' } },
  });
  expect(last).not.toHaveBeenCalled();
});

test('an invalid form is not sent and not marked', async () => {
  const submitHandler = jest.fn();
  const form = openForm({ name: '' });
  const validation = { name: { validators: [{ rule: Boolean }] } };
  expect(await form.submit({ validation, submitHandler })).toBeNull();
  expect(submitHandler).not.toHaveBeenCalled();
  expect(form.flags()).toEqual(unsent);
});

test('the values go without the parts of composite inputs, and the result to the success handler', async () => {
  const submitHandler = jest.fn(async () => 'sent');
  const submitSuccessHandler = jest.fn();
  const form = openForm({ cuisine: 0, '_composite-input-cuisine': { 0: true, 3: true } });
  form.dispatch(
    registerCompositeInput('f', 'cuisine', { formatter: 'CHECKBOXES_TO_BITWISE', composeOn: null }),
  );
  await form.submit({ submitHandler, submitSuccessHandler, formProps: { id: 1 } });
  expect(submitHandler).toHaveBeenCalledWith({ cuisine: 9 }, expect.any(Function), { id: 1 });
  expect(submitSuccessHandler).toHaveBeenCalledWith('sent', expect.any(Function), { id: 1 });
  expect(form.flags()).toEqual({ ...unsent, submitSucceeded: true });
});

test('a part that cannot be composed keeps the form', async () => {
  const form = openForm({ height: 170, '_composite-input-height': { feet: '5', inches: '12' } });
  form.dispatch(registerField('f', '_composite-input-height.inches'));
  form.dispatch(registerCompositeInput('f', 'height', { formatter: 'HEIGHT_FEET_TO_CM', composeOn: null }));
  const submitHandler = jest.fn();
  expect(await form.submit({ submitHandler })).toBeNull();
  form.dispatch(changeField('f', '_composite-input-height.inches', '11'));
  await form.submit({ submitHandler });
  expect(submitHandler).toHaveBeenCalledTimes(1);
});

test('a refused field shows its error and the corrected form is sent again', async () => {
  const submitHandler = jest.fn().mockRejectedValueOnce(
    refusal({
      message: 'Sorry',
      fields: [{ field: 'mail', code: 'validation.errors.email.validator' }, { code: 'x' }],
    }),
  );
  const form = openForm({ email: 'a' });
  const transformApiFieldNames = () => 'email';
  expect(await form.submit({ submitHandler, transformApiFieldNames })).toBeUndefined();
  expect(form.flags()).toEqual(failed);
  const code = 'validation.errors.email.validator';
  expect(form.entry()).toMatchObject({
    errors: { email: { message: { locale: code }, code } },
    generalError: 'Sorry',
  });

  await form.submit({ submitHandler });
  expect(submitHandler).toHaveBeenCalledTimes(2);
  expect(form.flags().submitSucceeded).toBe(true);
});

test('any other failure shows the general message and goes on to the caller', async () => {
  const failure = new Error('Network Error');
  const generalErrorMessage = { locale: 'general.forms.generalErrorMessage' };
  const form = openForm({ email: 'a' });
  const submitHandler = () => Promise.reject(failure);
  await expect(form.submit({ submitHandler, generalErrorMessage })).rejects.toBe(failure);
  expect(form.entry()).toMatchObject({
    errors: {},
    generalError: generalErrorMessage,
    generalErrorCode: null,
  });
  expect(form.flags()).toEqual(failed);
});
