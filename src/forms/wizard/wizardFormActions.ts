import { debugLog } from '@/platform/reporting/debugLog';
import type { AppDispatch, AppThunk, GetState } from '@/store/types';
import type { FieldMessage } from '@/ui/inputs/fieldProps';
import type { FormValues } from '../rules/types';
import { destroyEnhancedForm, submitErrors } from '../state/enhancedFormActionTypes';
import { destroyForm } from '../state/formState';
import {
  fieldErrorsOf,
  isApiError,
  type ServerFieldError,
  sameName,
  type TransformFieldName,
} from '../state/serverErrors';
import {
  DESTROY_WIZARD_FORM,
  SUBMIT_WIZARD_FORM,
  triggerWizardFormSubmit,
  type WizardStep,
  wizardStepMounted,
  wizardStepSubmitted,
} from './wizardFormActionTypes';

const log = debugLog('wizardFormActions');

export type IsStepDisabled = (getState: GetState) => boolean;
export type RoutedStep = WizardStep & { isDisabledCheck?: IsStepDisabled | false };

/** Maps a wizard's steps to screens and moves between them. */
export type RoutingAdapter = {
  getStepInfo: (
    wizardName: string,
    extra?: unknown,
  ) => AppThunk<{ activeStepIndex: number | null; steps: RoutedStep[]; allowStepSkipping: boolean }>;
  gotoStep: (stepIndex: number, replace?: boolean) => AppThunk<unknown>;
};

/** Keeps the member from a step before the earlier ones are done, and from steps that don't apply. */
export const wizardStepMount =
  (
    form: string,
    wizardName: string,
    routingAdapter: RoutingAdapter,
    extra?: unknown,
  ): AppThunk<ReturnType<typeof wizardStepMounted> | null> =>
  (dispatch, getState) => {
    const info = dispatch(routingAdapter.getStepInfo(wizardName, extra));
    const activeIndex = info.activeStepIndex ?? 0;
    const isEnabled = ({ isDisabledCheck = false }: RoutedStep) =>
      isDisabledCheck === false || !isDisabledCheck(getState);
    const redirectTo = (index: number) => {
      dispatch(routingAdapter.gotoStep(index, true));
      return null;
    };

    if (!info.allowStepSkipping) {
      const unfinished = info.steps.findIndex(
        (step, index) => index < activeIndex && !step.submitted && isEnabled(step),
      );
      if (unfinished >= 0) return redirectTo(unfinished);
    }
    const activeStep = info.steps[activeIndex];
    if (activeStep && isEnabled(activeStep)) {
      return dispatch(wizardStepMounted(form, wizardName, activeIndex));
    }
    const next = info.steps.findIndex((step, index) => index > activeIndex && isEnabled(step));
    if (next < 0) throw new Error('All wizard form steps are disabled');
    return redirectTo(next);
  };

/** Records a submitted step and moves on; after the last step the whole wizard is due. */
export const wizardStepSubmit =
  (
    wizardName: string,
    stepIndex: number,
    routingAdapter: RoutingAdapter | undefined,
    formValues: FormValues,
  ): AppThunk<ReturnType<typeof triggerWizardFormSubmit> | null> =>
  (dispatch, getState) => {
    if (!routingAdapter) {
      throw new ReferenceError(
        `No wizardRoutingAdapter provided to submitForm in ${wizardName}[${stepIndex}]`,
      );
    }
    const steps = getState().enhancedForm.wizard[wizardName]?.steps;
    if (!steps) throw new ReferenceError(`Could not find wizard "${wizardName}" in wizard reducer`);
    dispatch(wizardStepSubmitted(wizardName, steps[stepIndex]?.form, { stepIndex, formValues }));
    const next = steps[stepIndex + 1];
    if (!next) return dispatch(triggerWizardFormSubmit(wizardName));
    dispatch(routingAdapter.gotoStep(next.stepIndex));
    return null;
  };

/** Shows each refused field at the step that submitted it and goes to the first such step. */
const spreadOverSteps = (
  dispatch: AppDispatch,
  steps: WizardStep[],
  fields: ServerFieldError[],
  transform: TransformFieldName,
  routingAdapter?: RoutingAdapter,
) => {
  const errorsByStep = steps.map((): ServerFieldError[] => []);
  for (const error of fields) {
    const name = error.field && transform(error.field);
    const index = steps.findIndex(({ submittedKeys }) => name && submittedKeys?.includes(name));
    if (index >= 0) errorsByStep[index]?.push(error);
    else {
      log(
        `Submission errors contain a field with name '${error.field}' (transformed to '${name}') but the field is not found on any form step`,
      );
    }
  }
  for (const [index, errors] of errorsByStep.entries()) {
    const form = steps[index]?.form;
    if (form && errors.length) dispatch(submitErrors(form, { errors: fieldErrorsOf(errors, transform) }));
  }
  const first = steps.find((_, index) => errorsByStep[index]?.length);
  if (first && routingAdapter) dispatch(routingAdapter.gotoStep(first.stepIndex));
};

export const submitWizardForm =
  (
    wizardName: string,
    submitHandler: (dispatch: AppDispatch, submittedValues: FormValues) => unknown = () => undefined,
    transformApiFieldNames: TransformFieldName = sameName,
    message?: FieldMessage,
    routingAdapter?: RoutingAdapter,
  ): AppThunk<Promise<unknown>> =>
  (dispatch, getState) => {
    const wizard = getState().enhancedForm.wizard[wizardName];
    if (!wizard) throw new ReferenceError(`Wizard "${wizardName}" was not found in the state`);
    const result = submitHandler(dispatch, wizard.submittedValues);
    const payload = Promise.resolve(result).catch((failure: unknown) => {
      const fields = isApiError(failure) ? failure.response.data.error.fields : undefined;
      if (fields) spreadOverSteps(dispatch, wizard.steps, fields, transformApiFieldNames, routingAdapter);
      else if (message) Object.assign(failure as object, { error: { message } });
      throw failure;
    });
    return dispatch({ type: SUBMIT_WIZARD_FORM, payload, meta: { wizardName } });
  };

/** Forgets the wizard and what was typed in its steps. */
export const destroyWizardForm =
  (wizardName: string): AppThunk =>
  (dispatch, getState) => {
    const steps = getState().enhancedForm.wizard[wizardName]?.steps;
    if (!steps) {
      log(`Could not destroy wizard form "${wizardName}": wizard not found`);
      return;
    }
    for (const { form } of steps) {
      if (!form) continue;
      dispatch(destroyForm(form));
      // Else the wizard would open again with errors at empty fields.
      dispatch(destroyEnhancedForm(form));
    }
    dispatch({ type: DESTROY_WIZARD_FORM, meta: { wizardName } });
  };
