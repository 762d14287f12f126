import { debugLog } from '@/platform/reporting/debugLog';
import { signedInMemberOf } from '@/store/member';
import type { AppDispatch, AppThunk, RootState } from '@/store/types';
import { tellFailure } from '@/ui/banner/bannerActions';
import type { FieldError, FieldMessage } from '@/ui/inputs/fieldProps';
import type { FormValidationConfig, FormValues, ValidationRule } from '../rules/types';
import { COMPOSITE_FORMSECTION_NAME_PREFIX } from '../tables/compositeInputs';
import { type RoutingAdapter, wizardStepSubmit } from '../wizard/wizardFormActions';
import { composeCompositeInputs } from './composeCompositeInputs';
import { type FieldErrors, SUBMIT, submitErrors, VALIDATE_FORM } from './enhancedFormActionTypes';
import { getIn } from './fieldPath';
import { setSubmitFailed, setSubmitSucceeded, startSubmit, stopSubmit } from './formState';
import {
  fieldErrorsOf,
  isApiError,
  type ServerErrorBody,
  sameName,
  type TransformFieldName,
} from './serverErrors';

const log = debugLog('enhancedFormActions');

const isValidatable = (state: RootState, form: string, config: FormValidationConfig) => (field: string) =>
  config[field]?.onlyValidateIfMounted === false || Boolean(state.form[form]?.registeredFields[field]);

const firstFailure = async (
  validators: ValidationRule[],
  field: string,
  values: FormValues,
  dispatch: AppDispatch,
): Promise<FieldError | undefined> => {
  const value = getIn(values, field);
  for (const { rule, message, code } of validators) {
    if (!(await rule(value, values, field, dispatch))) return { message, code };
  }
  return undefined;
};

/** Tests the given fields, or all that have rules, side by side; each stops at its first failing rule. */
export const validateForm =
  (
    config: FormValidationConfig,
    form: string,
    fields: string[] = [],
  ): AppThunk<Promise<{ errors: FieldErrors }>> =>
  (dispatch, getState) => {
    const state = getState();
    const values = state.form[form]?.values ?? {};
    const compositeErrors = state.enhancedForm.validation[form]?.hasCompositeError ?? [];
    const tested = (fields.length ? fields : Object.keys(config))
      .filter((field) => !compositeErrors.includes(field))
      .filter(isValidatable(state, form, config));
    const startTime = Date.now();

    const test = async (field: string) => {
      if (!config[field]) log(`no validation defined for fields "${field}" on "${form}"`);
      return [field, await firstFailure(config[field]?.validators ?? [], field, values, dispatch)] as const;
    };
    const payload = Promise.all(tested.map(test)).then((results) => ({
      errors: Object.fromEntries(results.flatMap(([field, error]) => (error ? [[field, error]] : []))),
    }));
    return dispatch({ type: VALIDATE_FORM, payload, meta: { form, fields: tested, startTime } });
  };

/** Shows a service's refusal at the form and its fields, in place of all earlier errors. */
export const handleSubmitErrors =
  (form: string, body: ServerErrorBody, transformApiFieldNames: TransformFieldName = sameName): AppThunk =>
  (dispatch, getState) => {
    if (!getState().form[form]) throw new TypeError(`Form "${form}" has no state`);
    const fields = (body.fields ?? []).map((error) =>
      error.message ? error : { ...error, message: error.code ? { locale: error.code } : undefined },
    );
    dispatch(
      submitErrors(form, {
        errors: fieldErrorsOf(fields, transformApiFieldNames),
        generalError: body.message || null,
        generalErrorCode: body.code || null,
      }),
    );
  };

/** The first wizard with a step that shows the form. */
export const findWizardWithForm = (state: RootState, form: string) => {
  for (const [wizardName, wizard] of Object.entries(state.enhancedForm.wizard)) {
    const stepIndex = wizard?.steps.findIndex((step) => step.form === form) ?? -1;
    if (stepIndex >= 0) return { stepIndex, wizardName };
  }
  return null;
};

// Screens type their own values and properties; the form layer only hands them through.
export type SubmitFormOptions<Values = FormValues, Props = unknown, Result = unknown> = {
  form: string;
  validation?: FormValidationConfig;
  formProps?: Props;
  submitHandler?: (values: Values, dispatch: AppDispatch, formProps: Props) => Result | Promise<Result>;
  transformApiFieldNames?: TransformFieldName;
  submitSuccessHandler?: (result: Result, dispatch: AppDispatch, formProps: Props) => unknown;
  submitFailHandler?: (errors: FieldErrors, dispatch: AppDispatch, _: null, formProps: Props) => void;
  /** Shown when a failure says nothing itself. */
  generalErrorMessage?: FieldMessage;
  wizardRoutingAdapter?: RoutingAdapter;
  /** False: a wizard's step submits like any other form. */
  isWizardStep?: boolean;
  /** Whether the screen that submits is still open: the next one to open has a form of the same name. */
  isOpen?: () => boolean;
};

const withoutParts = (values: FormValues): FormValues =>
  Object.fromEntries(
    Object.entries(values).filter(([name]) => !name.startsWith(COMPOSITE_FORMSECTION_NAME_PREFIX)),
  );

/**
 * Validates and hands the values to the submit handler. Resolves to null when fields are invalid, to nothing
 * when the service refused them (the errors are then at the form); rejects on any other failure. What is
 * answered after the screen has closed leaves forms and wizards alone; a failure is then told by banner.
 */
export const submitForm =
  <Values, Props, Result>(options: SubmitFormOptions<Values, Props, Result>): AppThunk<Promise<unknown>> =>
  (dispatch, getState) => {
    const { form, validation = {}, generalErrorMessage, isWizardStep = true, isOpen = () => true } = options;
    const formProps = options.formProps ?? ({} as Props);
    const member = signedInMemberOf(getState());
    const tellOutsideForm = () => {
      if (signedInMemberOf(getState()) === member) dispatch(tellFailure());
    };

    const submit = async (values: FormValues) => {
      const result = (await options.submitHandler?.(values as Values, dispatch, formProps)) as Result;
      if (!isOpen()) return undefined;
      dispatch(stopSubmit(form));
      dispatch(setSubmitSucceeded(form));
      const step = isWizardStep ? findWizardWithForm(getState(), form) : null;
      if (step) {
        return dispatch(
          wizardStepSubmit(step.wizardName, step.stepIndex, options.wizardRoutingAdapter, values),
        );
      }
      return options.submitSuccessHandler
        ? options.submitSuccessHandler(result, dispatch, formProps)
        : result;
    };

    const run = async () => {
      // A refused field without rules would otherwise keep its error, and the form could never be sent again.
      const refused = Object.keys(getState().enhancedForm.validation[form]?.errors ?? {}).filter(
        (field) => !validation[field] && !field.startsWith(COMPOSITE_FORMSECTION_NAME_PREFIX),
      );
      await dispatch(validateForm(validation, form, [...Object.keys(validation), ...refused]));
      // What was typed may have gone with the screen.
      if (!isOpen()) return tellOutsideForm();

      const state = getState();
      const errors = state.enhancedForm.validation[form]?.errors ?? {};
      if (Object.keys(errors).some(isValidatable(state, form, validation))) return null;

      dispatch(startSubmit(form));
      try {
        return await submit(withoutParts(state.form[form]?.values ?? {}));
      } catch (failure) {
        if (!isOpen()) {
          tellOutsideForm();
          if (isApiError(failure)) return undefined;
          throw failure;
        }
        dispatch(setSubmitFailed(form));
        dispatch(stopSubmit(form, 'failed'));
        options.submitFailHandler?.(errors, dispatch, null, formProps);
        const isShown = Boolean(getState().form[form]);
        if (isApiError(failure)) {
          if (isShown) {
            dispatch(handleSubmitErrors(form, failure.response.data.error, options.transformApiFieldNames));
          }
          return undefined;
        }
        if (generalErrorMessage && isShown) {
          dispatch(handleSubmitErrors(form, { message: generalErrorMessage }));
        }
        throw failure;
      }
    };

    dispatch(composeCompositeInputs(form));
    return dispatch({ type: SUBMIT, payload: run(), meta: { form } });
  };
