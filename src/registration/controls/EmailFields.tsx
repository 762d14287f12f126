import { emailFields } from '@/forms/tables/formFieldNames';
import { testIds } from '@/ui/testIds';
import { EntryField } from './EntryField';
import { registrationStyles } from './registrationStyles';

const entry = {
  keyboardType: 'email-address',
  textContentType: 'oneTimeCode',
  autoComplete: 'email',
} as const;

export const EmailFields = ({ nextField }: { nextField?: string }) => (
  <>
    <EntryField
      {...entry}
      name={emailFields.EMAIL_ADDRESS}
      nextField={emailFields.CONFIRM_EMAIL_ADDRESS}
      label="onlineRegistrationPersonalDetails.email"
      testID={testIds.EMAIL_ADDRESS_FIELD}
      containerStyle={registrationStyles.upper}
    />
    <EntryField
      {...entry}
      name={emailFields.CONFIRM_EMAIL_ADDRESS}
      nextField={nextField}
      label="onlineRegistrationPersonalDetails.confirmEmail"
      testID={testIds.CONFIRM_EMAIL_ADDRESS_FIELD}
      containerStyle={registrationStyles.lower}
    />
  </>
);
