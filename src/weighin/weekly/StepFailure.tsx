import { shallowEqual } from 'react-redux';
import { marketConfig } from '@/config/marketConfig';
import { useFormName } from '@/forms/state/FormContext';
import { useAppSelector } from '@/store/hooks';
import type { RootState } from '@/store/types';
import { ValidationErrorMessage } from '../ValidationErrorMessage';

/** For a failure that says nothing itself. */
export const generalErrorMessage = { locale: 'forgotPassword.generalErrorMessage' };

const failureOf = (state: RootState, form: string) => {
  const { errors = {}, generalError } = state.enhancedForm.validation[form] ?? {};
  const [field] = Object.values(errors);
  const message = field?.message || generalError || undefined;
  return typeof message === 'object'
    ? { errorLocaleId: message.locale }
    : { errorLocaleId: field?.code, errorString: message };
};

/** Why the step around it can't be left: a broken rule or a failed save, or else the given text. */
export const StepFailure = ({ otherwise }: { otherwise?: string }) => {
  const form = useFormName();
  const { errorLocaleId, errorString = otherwise } = useAppSelector(
    (state) => failureOf(state, form),
    shallowEqual,
  );
  return (
    <ValidationErrorMessage
      errorLocaleId={errorLocaleId}
      errorString={errorString}
      params={{ SUPPORT_EMAIL: marketConfig.supportEmail }}
    />
  );
};
