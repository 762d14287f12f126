import { View } from 'react-native';
import { shallowEqual } from 'react-redux';
import { ConnectedFormErrorMessages } from '@/forms/fields/ConnectedFormErrorMessages';
import { useFormName } from '@/forms/state/FormContext';
import { useAppSelector } from '@/store/hooks';
import type { RootState } from '@/store/types';
import { registrationStyles } from './registrationStyles';

/** For a failure that brings no words of its own, such as a lost connection. */
export const generalErrorMessage = { locale: 'general.forms.generalErrorMessage' };

/** The card check's answer travels as an error of this field, and has alerts of its own. */
export const FLOW_FIELD = 'flow';

const refusedOutOfSight = (state: RootState, form: string) =>
  Object.keys(state.enhancedForm.validation[form]?.errors ?? {}).filter(
    (field) => field !== FLOW_FIELD && !state.form[form]?.registeredFields[field],
  );

/** Why sending failed: what was refused of an earlier step's answers, or else the general reason. */
export const StepFailure = () => {
  const form = useFormName();
  const fields = useAppSelector((state) => refusedOutOfSight(state, form), shallowEqual);
  return (
    <View style={registrationStyles.button}>
      <ConnectedFormErrorMessages fields={fields} showGeneral={fields.length === 0} />
    </View>
  );
};
