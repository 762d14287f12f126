import { View } from 'react-native';
import { ConnectedFormErrorMessages } from '@/forms/fields/ConnectedFormErrorMessages';
import { EnhancedField } from '@/forms/fields/EnhancedField';
import { PersonalInformationField } from '@/forms/fields/PersonalInformationField';
import type { FormValues } from '@/forms/rules/types';
import { useMending } from '@/forms/state/useMending';
import { getMessage } from '@/messages/catalogue';
import { getKeyboardType } from '@/ui/inputs/getKeyboardType';
import { testIds } from '@/ui/testIds';
import { SubHeading } from '../pageTexts';

/** Field, label, what a screen reader calls it, and test id. */
const contactPersonalInfoFields = [
  ['name', 'fullName', 'errors.fullName.required', testIds.CONTACT_US_FULL_NAME],
  ['email', 'email', 'errors.email.required', testIds.CONTACT_US_EMAIL],
  ['postcode', 'postcode', 'errors.postcode.required', testIds.CONTACT_US_POSTCODE],
  ['telephone', 'telephone', 'errors.telephone.required', testIds.CONTACT_US_TELEPHONE],
  ['profileId', 'groupCard', 'groupCard', testIds.CONTACT_US_REF_NUMBER],
] as const;

type Props = { formValues?: FormValues; isLoggedIn: boolean };

/** Asks a visitor what a member's account already tells. */
export const ContactUsPersonalInfoFormPanel = ({ formValues, isLoggedIn }: Props) => {
  const mend = useMending();
  if (isLoggedIn || !formValues?.reasonForContact) return null;
  return (
    <>
      <SubHeading id="contactUsForm.personalInfo" />
      {contactPersonalInfoFields.map(([field, label, spoken, testID]) => (
        <View key={field}>
          <EnhancedField
            name={field}
            component={PersonalInformationField}
            label={getMessage(`contactUsForm.form.${label}`)}
            accessibilityLabel={getMessage(`contactUsForm.form.${spoken}`)}
            keyboardType={getKeyboardType(field)}
            testID={testID}
            onChange={() => mend(field)}
          />
          <ConnectedFormErrorMessages fields={[field]} />
        </View>
      ))}
    </>
  );
};
