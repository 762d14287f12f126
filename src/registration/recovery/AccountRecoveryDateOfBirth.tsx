import { verifySecurityDetails } from '@/auth/account/accountActions';
import { createSimpleRequiredValidation } from '@/forms/rules/createSimpleRequiredValidation';
import { enhancedFormBinder } from '@/forms/state/enhancedFormBinder';
import { userDetailFields } from '@/forms/tables/formFieldNames';
import { formNames } from '@/forms/tables/formNames';
import { getMessage } from '@/messages/catalogue';
import { LocaleText } from '@/ui/controls/LocaleText';
import { testIds } from '@/ui/testIds';
import { DateFieldGroup } from '../controls/DateFieldGroup';
import { Heading } from '../controls/Heading';
import { registrationStyles } from '../controls/registrationStyles';
import { generalErrorMessage, StepFailure } from '../controls/StepFailure';
import { StepPage, type StepProps } from '../controls/StepPage';

const texts = 'accountRecoveryDateOfBirth';

const AccountRecoveryDateOfBirth = (step: StepProps) => (
  <StepPage
    step={step}
    next={{ text: 'accountRecovery.nextButton', testID: testIds.ACCOUNT_RECOVERY_NEXT_BUTTON }}
  >
    <Heading look="title" id={`${texts}.title`} />
    <LocaleText id={`${texts}.description`} style={registrationStyles.text} />
    <Heading id={`${texts}.dobTitle`} />
    <DateFieldGroup name={userDetailFields.DATE_OF_BIRTH} label={getMessage(`${texts}.dateOfBirth`)} />
    <StepFailure />
  </StepPage>
);

export const AccountRecoveryDateOfBirthContainer = enhancedFormBinder(
  {
    form: formNames.ACCOUNT_RECOVERY_DATE_OF_BIRTH,
    destroyOnUnmount: false,
    generalErrorMessage,
    onSubmit: ({ dateOfBirth }: { dateOfBirth: Date }, dispatch) =>
      dispatch(verifySecurityDetails({ dateOfBirth: dateOfBirth.toISOString() })),
  },
  createSimpleRequiredValidation(userDetailFields.DATE_OF_BIRTH),
)(AccountRecoveryDateOfBirth);
