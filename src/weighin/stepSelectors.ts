import { weighInFields } from '@/auth/profile/weighInFields';
import { formValueSelector } from '@/forms/state/formSelectors';
import { formNames } from '@/forms/tables/formNames';
import { pendingActionsSelector } from '@/store/slices/async';
import type { RootState } from '@/store/types';
import { WEIGH_IN_ENTER_WEIGHT_PAGE, WEIGH_IN_MOOD_PAGE } from './weighInPages';

/** Why the service refused the last weight or commitment. */
export const bmiRefusalSelector = (state: RootState) => state.weighIn.hasBmiError?.data?.error;

/** The service only warns, and lets the member go on. */
export const hasWarningSelector = (state: RootState): boolean =>
  bmiRefusalSelector(state)?.fields?.[0]?.exception?.data?.isWarning === true;

export const blockingBMIErrorSelector = (state: RootState): string | undefined => {
  const refusal = bmiRefusalSelector(state);
  if (!refusal) return undefined;
  const general = state.enhancedForm.validation[formNames.WI_CONFIRM_WEIGHT]?.generalError;
  return (
    refusal.fields?.[0]?.message || refusal.message || (typeof general === 'string' ? general : undefined)
  );
};

/** An earlier weight's check may never be answered. */
export const isBeingCheckedSelector = ({ async, weighIn }: RootState) =>
  pendingActionsSelector(async).some(({ id }) => id === weighIn.awaitedCheck);

const isWeightHeldUp =
  (form: string) =>
  (state: RootState): boolean =>
    !formValueSelector(form, weighInFields.CURRENT_WEIGHT)(state) ||
    isBeingCheckedSelector(state) ||
    (Boolean(blockingBMIErrorSelector(state)) && !hasWarningSelector(state));

export const amendWeightBlockingSelector = isWeightHeldUp(formNames.EWI_EDIT_WEIGHT);

export const isNextStepDisabledSelector = (
  state: RootState,
  { activeStepIndex }: { activeStepIndex: number | null },
): boolean => {
  if (activeStepIndex === WEIGH_IN_ENTER_WEIGHT_PAGE) return isWeightHeldUp(formNames.WI_ENTER_WEIGHT)(state);
  return (
    activeStepIndex === WEIGH_IN_MOOD_PAGE && !formValueSelector(formNames.WI_MOOD, weighInFields.MOOD)(state)
  );
};

/** The message key of a field's error, else its code. */
export const makeBlockingFormErrorSelector =
  (form: string, field: string) =>
  (state: RootState): string | undefined => {
    const { message, code } = state.enhancedForm.validation[form]?.errors[field] ?? {};
    return (typeof message === 'object' && message.locale) || code || undefined;
  };
