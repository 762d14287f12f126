/*
 * Keeps the outcome of validation for each form: which fields have been tested, their errors and
 * the general error. A run begins by recording its start time for its fields and ends by bringing
 * its errors, which count only for fields that still carry that time. Errors from a service and
 * from composite inputs come in by actions of their own and don't pass through a run. Every
 * handler copies the entry, and one that returns it as it was leaves the whole state unchanged.
 */
import { handleActionsAsync } from '@/store/handleActionsAsync';
import type { StoreAction } from '@/store/types';
import type { FieldMessage } from '@/ui/inputs/fieldProps';
import { COMPOSITE_FORMSECTION_NAME_PREFIX } from '../tables/compositeInputs';
import { COMPOSITE_VALIDATION_ERRORS, type CompositeErrors } from './compositeInputActionTypes';
import {
  CLEAR_VALIDATION,
  DESTROY_ENHANCED_FORM,
  type FieldErrors,
  FORM_SHOULD_VALIDATE,
  HANDLE_SUBMIT_ERRORS,
  REGISTER_FORM,
  VALIDATE_FORM,
  type ValidateOn,
} from './enhancedFormActionTypes';

/** A field is valid or invalid only while it is listed in `validated`, whatever `errors` holds. */
type ValidationEntry = {
  /**
   * Fields waiting for the next run; the start of any run empties the list.
   */
  shouldValidate: string[];
  errors: FieldErrors;
  /**
   * Names of composite inputs, such as "height", while `errors` holds the keys of their parts.
   */
  hasCompositeError: string[];
  /**
   * In the order in which the fields were first tested, which is also the order in which their
   * errors are listed.
   */
  validated: string[];
  /**
   * The start time of each field's latest run, by which endRun recognises results that have been
   * overtaken.
   */
  lastValidationTime: Record<string, number>;
  generalError: FieldMessage | null;
  generalErrorCode: string | null;
  validateOn?: ValidateOn;
};

export type ValidationState = Record<string, ValidationEntry | undefined>;

const newEntry: ValidationEntry = {
  shouldValidate: [],
  errors: {},
  hasCompositeError: [],
  validated: [],
  lastValidationTime: {},
  generalError: null,
  generalErrorCode: null,
};

const without = (errors: FieldErrors, matches: (key: string) => boolean): FieldErrors =>
  Object.fromEntries(Object.entries(errors).filter(([key]) => !matches(key)));

/**
 * Names already listed keep their place and new ones go to the end.
 */
const union = (list: string[], more: string[]) => [...new Set([...list, ...more])];

const timesOf = (keys: string[], time: number) => Object.fromEntries(keys.map((key) => [key, time]));

const startRun = (entry: ValidationEntry, fields: string[], startTime: number): ValidationEntry => ({
  ...entry,
  shouldValidate: [],
  lastValidationTime: { ...entry.lastValidationTime, ...timesOf(fields, startTime) },
});

/** Only a field's latest run counts. */
const endRun = (
  entry: ValidationEntry,
  fields: string[],
  startTime: number,
  found: FieldErrors,
): ValidationEntry => {
  // With "email" started at 1 and again at 2, the run from 1 finds 2 here and its result for
  // "email" is dropped, while its other fields may still count.
  const current = fields.filter((field) => entry.lastValidationTime[field] === startTime);
  // Nothing left to report, as when the form was destroyed during the run: its new entry has no
  // start times.
  if (!current.length) return entry;
  const passed = current.filter((field) => !found[field]);
  const failed = current.flatMap((field) => (found[field] ? [[field, found[field]] as const] : []));
  // First all removals: a passing "email" also clears "emailConfirm", which may have failed in this very run.
  const kept = without(entry.errors, (key) => passed.some((field) => key.startsWith(field)));
  return {
    ...entry,
    errors: { ...kept, ...Object.fromEntries(failed) },
    validated: union(entry.validated, current),
  };
};

const runOf = ({ meta }: StoreAction) => meta as { fields: string[]; startTime: number };

const compositeErrors = (
  entry: ValidationEntry,
  { fieldHasError, errors }: CompositeErrors,
): ValidationEntry => {
  // Three cases: true marks the composite input, false takes its mark away, and one that isn't
  // named keeps what it had. From ["height"], { height: false } leaves an empty list.
  const fields = Object.keys(fieldHasError);
  const partKeys = Object.keys(errors);
  const others = without(entry.errors, (key) =>
    fields.some((field) => key.startsWith(COMPOSITE_FORMSECTION_NAME_PREFIX + field)),
  );
  // The new time makes a run that started earlier lose its say over these fields and parts. Old
  // errors of the named composites are already gone from `others`, so `errors` must bring all that
  // still hold.
  return {
    ...entry,
    errors: { ...others, ...errors },
    lastValidationTime: { ...entry.lastValidationTime, ...timesOf([...fields, ...partKeys], Date.now()) },
    validated: union(entry.validated, partKeys),
    hasCompositeError: union(
      entry.hasCompositeError.filter((field) => fieldHasError[field] !== false),
      fields.filter((field) => fieldHasError[field]),
    ),
  };
};

/**
 * No argument clears everything, the general error included, while an empty list clears nothing.
 * The composite marks and the start times stay in both cases.
 */
const clear = (entry: ValidationEntry, fields?: string | string[]): ValidationEntry => {
  if (fields === undefined) {
    return { ...entry, errors: {}, validated: [], generalError: null, generalErrorCode: null };
  }
  // Takes a single name or a list alike.
  const cleared = [fields].flat();
  return {
    ...entry,
    errors: without(entry.errors, (key) => cleared.includes(key)),
    validated: entry.validated.filter((key) => !cleared.includes(key)),
  };
};

const entryReducer = handleActionsAsync<ValidationEntry>(
  {
    [REGISTER_FORM]: (entry, { payload }) => ({ ...entry, validateOn: payload.validateOn }),
    // Replaces the list, so whoever adds a field must send the waiting ones along, as
    // formLayerMiddleware does.
    [FORM_SHOULD_VALIDATE]: (entry, { payload }) => ({ ...entry, shouldValidate: [...payload.fields] }),
    [VALIDATE_FORM]: {
      pending: (entry, action) => startRun(entry, runOf(action).fields, runOf(action).startTime),
      resolved: (entry, action) =>
        endRun(entry, runOf(action).fields, runOf(action).startTime, action.payload.errors),
    },
    [HANDLE_SUBMIT_ERRORS]: (entry, { payload }) => {
      const { errors, generalError = null, generalErrorCode = null } = payload;
      // `validated` is replaced, too: a field that had passed before counts as untested unless the
      // service names it. A general error that isn't sent is cleared.
      return { ...entry, errors, validated: Object.keys(errors), generalError, generalErrorCode };
    },
    [COMPOSITE_VALIDATION_ERRORS]: (entry, { payload }) => compositeErrors(entry, payload),
    [CLEAR_VALIDATION]: (entry, { payload }) => clear(entry, payload.fields),
  },
  newEntry,
);

export const formValidation = (state: ValidationState = {}, action: StoreAction): ValidationState => {
  const form = action.meta?.form;
  if (!form) return state;
  if (action.type === DESTROY_ENHANCED_FORM) {
    const { [form]: _destroyed, ...others } = state;
    return others;
  }
  const entry = state[form] ?? newEntry;
  const next = entryReducer(entry, action);
  // Compared with entry, not with state[form], so an action that changes nothing doesn't create an
  // entry for an unknown form.
  return next === entry ? state : { ...state, [form]: next };
};
