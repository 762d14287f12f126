/*
 * Runs sequences of actions through the formValidation reducer and reads the outcome from the
 * state or through the selectors. The helpers build the two halves of a validation run separately,
 * so that runs can overlap and end in any order. All tests use one form, "f", and begin without
 * any state for it.
 */
import type { StoreAction } from '@/store/types';
import { compositeValidationErrors } from './compositeInputActionTypes';
import {
  clearValidation,
  type FieldErrors,
  registerForm,
  submitErrors,
  VALIDATE_FORM,
} from './enhancedFormActionTypes';
import { formValidation } from './formValidation';
import {
  makeGetCombinedValidationStatus,
  makeGetCustomValidationMeta,
  makeGetErrorsForFields,
} from './validationSelectors';

/**
 * The begin and end actions share fields and start time, because the reducer matches a result to
 * its run by these. Fields missing from `errors` have passed.
 */
const run = (startTime: number, fields: string[], errors: FieldErrors = {}) => {
  const meta = { form: 'f', fields, startTime, isAsync: true };
  return {
    begin: { type: VALIDATE_FORM, meta: { ...meta, isFulfilled: false } },
    end: { type: VALIDATE_FORM, payload: { errors }, meta: { ...meta, isFulfilled: true } },
  };
};

const after = (...actions: StoreAction[]) => actions.reduce(formValidation, {});
/**
 * Uses the field's name as its error code, so an expected error shows where it came from.
 */
const failing = (...fields: string[]) => Object.fromEntries(fields.map((field) => [field, { code: field }]));
const metaOf = (state: ReturnType<typeof after>, name: string) =>
  makeGetCustomValidationMeta()(state, { form: 'f', input: { name } }).meta;

test('registering sorts the fields by event', () => {
  const config = {
    a: { validators: [], validateOn: 'BLUR' },
    b: { validators: [], validateOn: ['CHANGE', 'BLUR'] },
    c: { validators: [] },
  } as const;
  // Compared as text, so the order of the events counts as well. "c" names no event and appears
  // nowhere.
  const { validateOn } = registerForm('f', config as never).payload;
  expect(JSON.stringify(validateOn)).toBe('{"BLUR":["a","b"],"CHANGE":["b"]}');
});

test("only a field's latest run counts, in whatever order they end", () => {
  const old = run(1, ['email', 'name'], failing('email', 'name'));
  const latest = run(2, ['email']);
  // The second run has moved the start time of "email" to 2, so the first run's late result counts
  // for "name" alone, whose time is still 1.
  const state = after(old.begin, latest.begin, latest.end, old.end);
  expect(state.f?.errors).toEqual(failing('name'));
  expect(metaOf(state, 'email')).toEqual({ validated: true, valid: true, invalid: false, error: null });
});

test('a passing field clears errors under its letters, but none of its own run', () => {
  const stale = run(1, ['emailConfirm'], failing('emailConfirm'));
  const passing = run(2, ['email']);
  // The error of "emailConfirm" comes from an earlier run and goes because its key starts with
  // "email", which has now passed.
  expect(after(stale.begin, stale.end, passing.begin, passing.end).f?.errors).toEqual({});
  // Here both keys are in one run: the passing "email" clears first and the failure of
  // "emailConfirm" is added after that, so it remains.
  const both = run(3, ['emailConfirm', 'email'], failing('emailConfirm'));
  expect(after(both.begin, both.end).f?.errors).toEqual(failing('emailConfirm'));
});

test("a service's errors replace all others", () => {
  const first = run(1, ['name'], failing('name'));
  const state = after(first.begin, first.end, submitErrors('f', { errors: failing('email') }));
  // "name" isn't just without an error: it is no longer listed as validated, so it is neither
  // valid nor invalid.
  expect(metaOf(state, 'name')).toEqual({ validated: false, valid: false, invalid: false, error: null });
  expect(metaOf(state, 'email').invalid).toBe(true);
});

test("a composite input's part errors come, are listed under their field, and go", () => {
  const errors = failing('_composite-input-height.feet');
  const failed = compositeValidationErrors('f', { fieldHasError: { height: true }, errors });
  // "heightUnit" begins with "height" but is a field of its own: it must not be listed under
  // "height" nor go when the composite is mended.
  const other = submitErrors('f', { errors: failing('heightUnit') });
  // The same failure twice must list "height" once. Clearing "height" matches that exact key only,
  // so the error of its part and the composite mark survive.
  const state = after(other, failed, failed, clearValidation('f', 'height'));
  expect(state.f?.hasCompositeError).toEqual(['height']);
  const listed = makeGetErrorsForFields()(state, { form: 'f', fields: ['height'] });
  expect(listed.map(({ field }) => field)).toEqual(['_composite-input-height.feet']);

  // An explicit false takes the mark away, and the part's error goes because the new errors don't
  // contain it.
  const mended = formValidation(
    state,
    compositeValidationErrors('f', { fieldHasError: { height: false }, errors: {} }),
  );
  expect(mended.f).toMatchObject({ hasCompositeError: [], errors: failing('heightUnit') });
});

test('clearing the whole form clears its general error, too', () => {
  const refused = submitErrors('f', { errors: failing('a'), generalError: 'No', generalErrorCode: 'no' });
  // Clearing named fields, even the only one with an error, leaves the general error standing.
  expect(after(refused, clearValidation('f', ['a'])).f).toMatchObject({ errors: {}, generalError: 'No' });
  expect(after(refused, clearValidation('f')).f).toMatchObject({
    generalError: null,
    generalErrorCode: null,
  });
});

// No fields at all count as tested and without errors. A single untested field makes the whole
// group untested, but doesn't hide the error of another.
test.each([
  [[], true, false],
  [['name'], true, false],
  [['name', 'email'], true, true],
  [['email', 'untested'], false, true],
])('the fields %j together are tested: %s, and wrong: %s', (fields, validated, hasError) => {
  const { begin, end } = run(1, ['name', 'email'], failing('email'));
  const status = makeGetCombinedValidationStatus()(after(begin, end), { form: 'f', fields });
  expect(status).toEqual({ validated, hasError });
});
