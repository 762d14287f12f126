/*
 * Checks the values that sequences of actions leave in one form, and that a destroyed form stays
 * gone. Each case of the table starts from the same initial values and names only what differs
 * from them at the end.
 */
import * as form from './formState';

const { changeField, initializeForm, resetForm, resetFormSection } = form;

/**
 * Starts from a state without forms, so the first action must be one that may open a form.
 */
const run = (...actions: Parameters<typeof form.formReducer>[1][]) =>
  actions.reduce(form.formReducer, {}).login?.values;

const start = initializeForm('login', { email: 'a', address: { zip: '1' }, items: [{ text: 'x' }] });

test.each([
  ['nested', [changeField('login', 'address.zip', '2')], { address: { zip: '2' } }],
  ['in a list', [changeField('login', 'items[0].text', 'y')], { items: [{ text: 'y' }] }],
  ['new section', [changeField('login', 'a.3', true)], { a: { 3: true } }],
  ['emptied', [changeField('login', 'email', '')], { email: '' }],
  ['emptied again', [changeField('login', 'pin', '1'), changeField('login', 'pin', '')], {}],
  ['section reset', [changeField('login', 'address.zip', '2'), resetFormSection('login', 'address')], {}],
  [
    'all reset',
    [changeField('login', 'email', 'b'), changeField('login', 'pin', '1'), resetForm('login')],
    {},
  ],
  [
    'new initial values spare what was edited',
    [
      changeField('login', 'email', 'b'),
      initializeForm('login', { email: 'c', address: { zip: '3' } }, true),
    ],
    { email: 'b', address: { zip: '3' }, items: undefined },
  ],
])('%s', (_case, actions, changes) => {
  // Only whole top-level keys are replaced here. toEqual takes an undefined key for a missing one,
  // so `items: undefined` expects that the items are gone.
  const expected = { email: 'a', address: { zip: '1' }, items: [{ text: 'x' }], ...changes };
  expect(run(start, ...actions)).toEqual(expected);
});

test('a submission that ends after its screen has closed leaves no form behind', () => {
  // The last two actions find no entry for "login" and must not create one.
  const actions = [start, form.destroyForm('login'), form.stopSubmit('login'), form.setSubmitFailed('login')];
  expect(actions.reduce(form.formReducer, {})).toEqual({});
});
