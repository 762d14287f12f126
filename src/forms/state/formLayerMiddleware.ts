/*
 * Passes each action on and then, for a change, blur or focus of a named field, looks at the state
 * it has left. Two actions may follow: one composes the composite input to which the field
 * belongs, the other adds the field to those waiting for validation. Each follows only if the
 * composite or the field is registered for that very event.
 */
import type { StoreMiddleware } from '@/store/types';
import { type ValidateOnEvent, validateOnEvents } from '../rules/types';
import { COMPOSITE_FORMSECTION_NAME_PREFIX } from '../tables/compositeInputs';
import { composeCompositeInputs } from './composeCompositeInputs';
import { formShouldValidate } from './enhancedFormActionTypes';
import { formActionTypes } from './formState';

const events = new Map<string, ValidateOnEvent>([
  [formActionTypes.CHANGE, validateOnEvents.CHANGE],
  [formActionTypes.BLUR, validateOnEvents.BLUR],
  [formActionTypes.FOCUS, validateOnEvents.FOCUS],
]);

/** The composite input whose part the field is. */
const compositeOf = (field: string) =>
  field.startsWith(COMPOSITE_FORMSECTION_NAME_PREFIX)
    ? field.slice(COMPOSITE_FORMSECTION_NAME_PREFIX.length, field.lastIndexOf('.'))
    : undefined;

/** What happens to a field, on whatever screen, has its value composed and marks it for validation. */
export const formLayerMiddleware: StoreMiddleware =
  ({ dispatch, getState }) =>
  (next) =>
  (action) => {
    // The reducers go first, so that getState below already holds the new value.
    const result = next(action);
    const { type, meta } = action;
    const { form, field } = meta ?? {};
    const event = events.get(type);
    if (!event || !form || !field) return result;

    const { compositeInput, validation } = getState().enhancedForm;
    const composite = compositeOf(field);
    if (composite && compositeInput[form]?.[composite]?.composeOn === event) {
      dispatch(composeCompositeInputs(form, composite));
    }
    const entry = validation[form];
    if (entry?.validateOn?.[event]?.includes(field)) {
      // The reducer replaces the whole list, so the fields already waiting are sent along; the Set
      // keeps a field from being listed twice.
      dispatch(formShouldValidate(form, [...new Set([...entry.shouldValidate, field])]));
    }
    return result;
  };
