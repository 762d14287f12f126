/*
 * Keeps an entry for each open form: its values, its initial values, the fields on screen and how
 * its submission stands. The action creators put the form's name, and the field's path where there
 * is one, into `meta`; formReducer finds the entry by that name and has reduceEntry work out the
 * next one. Values are changed by copying along the path, so untouched sections keep their
 * identity, which both the check for edited fields and the check for an unchanged state rely on.
 */
import { createAction } from '@/store/actions';
import { handleActionsAsync } from '@/store/handleActionsAsync';
import type { StoreAction } from '@/store/types';
import type { FormValues } from '../rules/types';
import { getIn, removeIn, setIn } from './fieldPath';

type FormEntry = {
  isInitialized: boolean;
  values: FormValues;
  /**
   * What a reset goes back to, and what tells edited values from untouched ones.
   */
  initial: FormValues;
  /** How many inputs on screen show each field. */
  registeredFields: Record<string, number>;
  /**
   * Keyed by the whole path, such as "address.zip", and set when the field is left, not when it
   * changes.
   */
  touched: Record<string, boolean>;
  /**
   * The field that has the focus; a blur clears it, whichever field the blur names.
   */
  active?: string;
  submitting: boolean;
  submitSucceeded: boolean;
  submitFailed: boolean;
  /**
   * Set when a submission stops; stopping without an error clears the previous one.
   */
  error?: string;
};

/** What members have typed, by form name. */
export type FormState = Record<string, FormEntry | undefined>;

declare module '@/store/rootState' {
  interface RootState {
    form: FormState;
  }
}

/**
 * Each value must begin with "form/", or formReducer lets the action pass by.
 */
export const formActionTypes = {
  INITIALIZE: 'form/INITIALIZE',
  CHANGE: 'form/CHANGE',
  BLUR: 'form/BLUR',
  FOCUS: 'form/FOCUS',
  RESET: 'form/RESET',
  RESET_SECTION: 'form/RESET_SECTION',
  DESTROY: 'form/DESTROY',
  REGISTER_FIELD: 'form/REGISTER_FIELD',
  UNREGISTER_FIELD: 'form/UNREGISTER_FIELD',
  START_SUBMIT: 'form/START_SUBMIT',
  STOP_SUBMIT: 'form/STOP_SUBMIT',
  SUBMIT_SUCCEEDED: 'form/SUBMIT_SUCCEEDED',
  SUBMIT_FAILED: 'form/SUBMIT_FAILED',
} as const;

const types = formActionTypes;

/**
 * A type added above counts as one without a payload unless it is excluded here and given its
 * payload in the interface below.
 */
type WithoutPayload = (typeof types)[Exclude<keyof typeof types, 'INITIALIZE' | 'CHANGE' | 'STOP_SUBMIT'>];

declare module '@/store/actions' {
  interface Payloads extends Record<WithoutPayload, undefined> {
    [types.INITIALIZE]: { values: FormValues; keepDirty: boolean };
    [types.CHANGE]: unknown;
    [types.STOP_SUBMIT]: string | undefined;
  }
}

const formAction = (type: WithoutPayload) => (form: string) => createAction(type, undefined, { form });
const fieldAction = (type: WithoutPayload) => (form: string, field: string) =>
  createAction(type, undefined, { form, field });

/** Replaces the values and what a reset goes back to. `keepDirty` spares the fields edited since. */
export const initializeForm = (form: string, values: FormValues, keepDirty = false) =>
  createAction(types.INITIALIZE, { values, keepDirty }, { form });

export const changeField = (form: string, field: string, value: unknown) =>
  createAction(types.CHANGE, value, { form, field });

export const blurField = fieldAction(types.BLUR);
export const focusField = fieldAction(types.FOCUS);
export const resetForm = formAction(types.RESET);
/** Puts one field, or a section with all its fields, back to its initial value. */
export const resetFormSection = fieldAction(types.RESET_SECTION);
export const destroyForm = formAction(types.DESTROY);
export const registerField = fieldAction(types.REGISTER_FIELD);
export const unregisterField = fieldAction(types.UNREGISTER_FIELD);
export const startSubmit = formAction(types.START_SUBMIT);
export const stopSubmit = (form: string, error?: string) => createAction(types.STOP_SUBMIT, error, { form });
export const setSubmitSucceeded = formAction(types.SUBMIT_SUCCEEDED);
export const setSubmitFailed = formAction(types.SUBMIT_FAILED);

const newEntry: FormEntry = {
  isInitialized: false,
  values: {},
  initial: {},
  registeredFields: {},
  touched: {},
  submitting: false,
  submitSucceeded: false,
  submitFailed: false,
};

/**
 * An undefined value removes the key instead of storing it, so a field without a value is absent
 * from the values.
 */
const put = (values: FormValues, field: string, value: unknown) =>
  value === undefined ? removeIn(values, field) : setIn(values, field, value);

const initialize = (entry: FormEntry, initial: FormValues, keepDirty: boolean): FormEntry => {
  // Compares whole top-level values by identity. After a change of "address.zip" the address is a
  // new object, so all of it counts as edited and wins over the new initial address, while an
  // untouched list of items is replaced.
  const edited = keepDirty
    ? Object.entries(entry.values).filter(([name, value]) => value !== entry.initial[name])
    : [];
  // Starting from newEntry drops the touched marks, the focus, the error and the submission's
  // flags. The field counts are carried over, because the inputs on screen stay registered.
  return {
    ...newEntry,
    isInitialized: true,
    registeredFields: entry.registeredFields,
    initial,
    values: { ...initial, ...Object.fromEntries(edited) },
  };
};

const countField = (entry: FormEntry, field: string, change: 1 | -1): FormEntry => {
  // Field names are used whole as keys here, so "address.zip" is one key and not a path.
  const { [field]: count = 0, ...others } = entry.registeredFields;
  // Two inputs for one field count 2; when one goes, 1 is left and the field stays listed. At 0 or
  // below the key is dropped, so a surplus unregistering can't leave a negative count.
  const left = count + change;
  return { ...entry, registeredFields: left > 0 ? { ...others, [field]: left } : others };
};

/** These may be the first word of a form; the others mean nothing to a form that is gone. */
const opening: string[] = [types.INITIALIZE, types.CHANGE, types.REGISTER_FIELD];

const fieldOf = ({ meta }: StoreAction) => meta?.field ?? '';

const reduceEntry = handleActionsAsync<FormEntry>(
  {
    [types.INITIALIZE]: (entry, { payload }) => initialize(entry, payload.values, payload.keepDirty),
    [types.CHANGE]: (entry, action) => {
      const field = fieldOf(action);
      // An emptied field that began without a value is as if it had never been touched.
      const value =
        action.payload === '' && getIn(entry.initial, field) === undefined ? undefined : action.payload;
      // Returning the same entry lets formReducer return the same state. The comparison is by
      // identity, so an equal but newly built list still counts as a change.
      if (getIn(entry.values, field) === value) return entry;
      return { ...entry, values: put(entry.values, field, value) };
    },
    [types.BLUR]: (entry, action) => ({
      ...entry,
      active: undefined,
      touched: { ...entry.touched, [fieldOf(action)]: true },
    }),
    [types.FOCUS]: (entry, action) => ({ ...entry, active: fieldOf(action) }),
    // Goes through initialize, so a reset also clears the touched marks and the submission's
    // flags, not just the values.
    [types.RESET]: (entry) => initialize(entry, entry.initial, false),
    // A field without an initial value is removed by put. Touched marks stay, unlike in a reset of
    // the whole form.
    [types.RESET_SECTION]: (entry, action) => ({
      ...entry,
      values: put(entry.values, fieldOf(action), getIn(entry.initial, fieldOf(action))),
    }),
    [types.REGISTER_FIELD]: (entry, action) => countField(entry, fieldOf(action), 1),
    [types.UNREGISTER_FIELD]: (entry, action) => countField(entry, fieldOf(action), -1),
    [types.START_SUBMIT]: (entry) => ({ ...entry, submitting: true }),
    [types.STOP_SUBMIT]: (entry, { payload }) => ({ ...entry, submitting: false, error: payload }),
    [types.SUBMIT_SUCCEEDED]: (entry) => ({ ...entry, submitSucceeded: true, submitFailed: false }),
    [types.SUBMIT_FAILED]: (entry) => ({ ...entry, submitSucceeded: false, submitFailed: true }),
  },
  newEntry,
);

export const formReducer = (state: FormState = {}, action: StoreAction): FormState => {
  const form = action.meta?.form;
  if (!form || !action.type.startsWith('form/')) return state;
  // Handled before the entry is looked up, since reduceEntry can only change an entry, not take it
  // away.
  if (action.type === types.DESTROY) {
    const { [form]: _destroyed, ...others } = state;
    return others;
  }
  const entry = state[form] ?? (opening.includes(action.type) ? newEntry : undefined);
  if (!entry) return state;
  const next = reduceEntry(entry, action);
  // Compared with state[form], not with entry: when a first action leaves newEntry unchanged, as
  // emptying a field of an unknown form does, the form is still opened.
  return next === state[form] ? state : { ...state, [form]: next };
};
