import { useFormValues } from '@/forms/fields/FormValueProvider';
import { phoneNumberVal, termsAndConditions } from '@/forms/rules/registrationValidationRules';
import type { FormValues } from '@/forms/rules/types';
import { emailAndConfirm } from '@/forms/rules/validationRules';
import { enhancedFormBinder } from '@/forms/state/enhancedFormBinder';
import { countryCode } from '@/forms/tables/countries';
import { addressFields, extendMembershipFields, passwordFields } from '@/forms/tables/formFieldNames';
import { formNames } from '@/forms/tables/formNames';
import { getMessage } from '@/messages/catalogue';
import { useScreenReaderEnabled } from '@/platform/accessibility/useScreenReaderEnabled';
import type { AppThunk } from '@/store/types';
import { LocaleText } from '@/ui/controls/LocaleText';
import { testIds } from '@/ui/testIds';
import { AddressFields } from '../address/AddressFields';
import { address } from '../address/addressRules';
import { lookedUpFields } from '../address/places';
import { ConsentField } from '../controls/ConsentField';
import { EmailFields } from '../controls/EmailFields';
import { Greeting } from '../controls/Greeting';
import { Heading } from '../controls/Heading';
import { HelpRow } from '../controls/HelpRow';
import { LegalLink } from '../controls/LegalLink';
import { PhoneField } from '../controls/PhoneField';
import { registrationStyles } from '../controls/registrationStyles';
import { generalErrorMessage, StepFailure } from '../controls/StepFailure';
import { StepPage, type StepProps } from '../controls/StepPage';
import { TermsField } from '../controls/TermsField';
import { join } from '../join';
import { medicalValuesSelector } from '../medical/medicalFlags';
import { CreatePasswordInputGroup } from '../password/CreatePasswordInputGroup';
import { SecurityQuestionFields, secretsRules } from '../password/SecurityQuestionFields';

const texts = 'onlineRegistrationPersonalDetails';
const { SUPPORT_EMAIL } = extendMembershipFields;

const OnlineRegistrationPersonalDetails = (step: StepProps) => {
  const country = String(useFormValues([addressFields.COUNTRY]).country || countryCode.GB);
  const hasScreenReader = useScreenReaderEnabled();
  return (
    <StepPage
      step={step}
      testID={testIds.ONLINE_REGISTRATION_SCROLL_VIEW}
      next={{
        text: `${texts}.next`,
        hint: `${texts}.a11yNext`,
        testID: testIds.ONLINE_REGISTRATION_NEXT_BUTTON,
      }}
    >
      <Greeting texts={texts} />
      <Heading look="label" id={`${texts}.email`} accessibilityLabel={getMessage(`${texts}.a11yEmail`)} />
      <EmailFields nextField={passwordFields.PASSWORD} />
      <HelpRow text={`${texts}.emailText`} />
      <CreatePasswordInputGroup />
      <SecurityQuestionFields texts={texts} />
      <HelpRow title={`${texts}.whyDoWeAsk`} text={`${texts}.whyDoWeAskAddress`} />
      <Heading look="label" id={`${texts}.billing`} />
      <AddressFields />
      <HelpRow title={`${texts}.whyDoWeAskAddressTitle`} text={`${texts}.whyDoWeAskAddress`} />
      <Heading
        look="label"
        id={`${texts}.contactNumber`}
        accessibilityLabel={getMessage(`${texts}.a11yContact`)}
      />
      <PhoneField country={country} label={`${texts}.phoneNumber`} />
      <HelpRow title={`${texts}.whyDoWeAskContactNumber`} text={`${texts}.phoneText`} />
      <LocaleText id={`${texts}.inTouch`} style={registrationStyles.lastWords} />
      <ConsentField
        name={SUPPORT_EMAIL}
        tickedValue={SUPPORT_EMAIL}
        label={getMessage(`${texts}.emailSupport`)}
      />
      <TermsField texts={texts} ending={getMessage(`${texts}.agree`)} />
      {hasScreenReader && <LegalLink standsAlone page="privacy" text={`${texts}.privacy`} />}
      {hasScreenReader && <LegalLink standsAlone page="terms" text={`${texts}.a11yTerms`} />}
      <StepFailure />
    </StepPage>
  );
};

const joinOnline =
  (values: FormValues): AppThunk<Promise<unknown>> =>
  (dispatch, getState) =>
    dispatch(join({ ...medicalValuesSelector(getState()), ...values }));

const emptyAtFirst = [
  'password',
  'passwordConfirm',
  'securityQuestionId',
  'securityQuestionAnswer',
  'phoneNumber',
];

export const OnlineRegistrationPersonalDetailsContainer = enhancedFormBinder(
  {
    form: formNames.PERSONAL_DETAILS,
    destroyOnUnmount: false,
    initialValues: {
      ...Object.fromEntries([...emptyAtFirst, ...lookedUpFields].map((field) => [field, ''])),
      receiveSupportEmails: false,
      termsAndConditions: false,
    },
    generalErrorMessage,
    onSubmit: (values: FormValues, dispatch) => dispatch(joinOnline(values)),
  },
  { ...emailAndConfirm, ...secretsRules, ...address(), ...phoneNumberVal(true), ...termsAndConditions },
)(OnlineRegistrationPersonalDetails);
