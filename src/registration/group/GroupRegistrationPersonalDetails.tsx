import { Text } from 'react-native';
import { regexTester } from '@/forms/rules/createSimpleRequiredValidation';
import { termsAndConditions } from '@/forms/rules/registrationValidationRules';
import { type FormValidationConfig, type FormValues, validateOnEvents } from '@/forms/rules/types';
import { enhancedFormBinder } from '@/forms/state/enhancedFormBinder';
import { formValuesSelector } from '@/forms/state/formSelectors';
import { countryCode } from '@/forms/tables/countries';
import { addressFields, termsFields, userDetailFields } from '@/forms/tables/formFieldNames';
import { formNames } from '@/forms/tables/formNames';
import { validationRegexes } from '@/forms/tables/validationRegexes';
import { getMessage } from '@/messages/catalogue';
import { useAppSelector } from '@/store/hooks';
import type { AppThunk, RootState } from '@/store/types';
import { LocaleText } from '@/ui/controls/LocaleText';
import { testIds } from '@/ui/testIds';
import { address } from '../address/addressRules';
import { ConsentField } from '../controls/ConsentField';
import { EntryField } from '../controls/EntryField';
import { Greeting } from '../controls/Greeting';
import { Heading } from '../controls/Heading';
import { HelpRow } from '../controls/HelpRow';
import { PhoneField } from '../controls/PhoneField';
import { registrationStyles } from '../controls/registrationStyles';
import { generalErrorMessage, StepFailure } from '../controls/StepFailure';
import { StepPage, type StepProps } from '../controls/StepPage';
import { TermsField } from '../controls/TermsField';
import { join } from '../join';
import { medicalValuesSelector } from '../medical/medicalFlags';
import { CreatePasswordInputGroup } from '../password/CreatePasswordInputGroup';
import { SecurityQuestionFields, secretsRules } from '../password/SecurityQuestionFields';
import { regionCodeToCountryCode } from './regions';

const texts = 'groupRegistrationPersonalDetails';

const cardCheckValuesSelector = formValuesSelector(formNames.CARD_CHECK);
const cardCountrySelector = (state: RootState) =>
  regionCodeToCountryCode[Number(cardCheckValuesSelector(state).region)] ?? countryCode.GB;

const addressLines = {
  postcode: {
    heading: `${texts}.postcodeLabel`,
    field: {
      name: addressFields.ZIP_OR_POSTAL,
      label: `${texts}.postcode`,
      autoComplete: 'postal-code',
      autoCapitalize: 'characters',
      testID: testIds.POSTCODE,
    },
  },
  firstLine: {
    heading: `${texts}.billing`,
    field: {
      name: addressFields.ADDRESS_LINE_1,
      label: `${texts}.address1`,
      autoComplete: 'address-line1',
      autoCapitalize: 'words',
      testID: testIds.ADDRESS_LINE_1,
    },
  },
} as const;

const GroupRegistrationPersonalDetails = (step: StepProps) => {
  const country = useAppSelector(cardCountrySelector);
  const addressLine = addressLines[country === countryCode.GB ? 'postcode' : 'firstLine'];
  return (
    <StepPage
      step={step}
      testID={testIds.GROUP_REGISTRATION_SCROLL_VIEW}
      next={{ text: `${texts}.next`, testID: testIds.GROUP_REGISTRATION_NEXT_BUTTON }}
    >
      <Greeting texts={texts} />
      <CreatePasswordInputGroup />
      <SecurityQuestionFields texts={texts} nextField={userDetailFields.PHONE_NUMBER} />
      <HelpRow title={`${texts}.whyDoWeAsk`} text={`${texts}.whyDoWeAskSecurity`} />
      <Text accessibilityRole="header" style={registrationStyles.label}>
        {`${getMessage(`${texts}.contactNumber`)} ${getMessage(`${texts}.optional`)}`}
      </Text>
      <PhoneField country={country} label={`${texts}.phoneNumber`} nextField={addressLine.field.name} />
      <HelpRow title={`${texts}.whyDoWeAskContactNumber`} text={`${texts}.phoneText`} />
      <Heading look="label" id={addressLine.heading} />
      <EntryField {...addressLine.field} />
      <HelpRow title={`${texts}.whyDoWeAskAddressTitle`} text={`${texts}.whyDoWeAskAddress`} />
      <Heading look="label" id={`${texts}.termsAndConditionsTitle`} />
      <LocaleText id={`${texts}.inTouch`} style={registrationStyles.smallPrint} />
      <TermsField texts={texts} />
      <ConsentField
        name={termsFields.SUPPORT_EMAIL}
        label={getMessage(`${texts}.offers`)}
        testID={testIds.AGREE_TO_OFFERS_EMAIL_CHECKBOX}
      />
      <ConsentField
        name={termsFields.RECEIVE_CONSULTANT_SUPPORT_EMAILS}
        label={getMessage(`${texts}.eCards`)}
        testID={testIds.AGREE_TO_SUPPORT_EMAIL}
      />
      <StepFailure />
    </StepPage>
  );
};

/** Optional, and of the card's country: this form names none of its own. */
const phoneNumberRule: FormValidationConfig = {
  phoneNumber: {
    validators: [
      {
        rule: (number, _values, _field, dispatch) => {
          const country = dispatch((_dispatch, getState) => cardCountrySelector(getState()));
          const pattern = validationRegexes.PHONE_NUMBER_REGEX[country];
          return !number || !pattern || regexTester(pattern)(number);
        },
        message: { locale: 'validation.errors.phoneNumber.invalid' },
      },
    ],
    validateOn: validateOnEvents.BLUR,
  },
};

const joinGroup =
  (values: FormValues): AppThunk<Promise<unknown>> =>
  (dispatch, getState) => {
    const { initialWeight, ...medicalFormValues } = medicalValuesSelector(getState());
    const weight = Number(initialWeight) > 0 ? { initialWeight } : {};
    return dispatch(
      join({ ...cardCheckValuesSelector(getState()), ...medicalFormValues, ...values, ...weight }, true),
    );
  };

export const GroupRegistrationPersonalDetailsContainer = enhancedFormBinder(
  {
    form: formNames.PERSONAL_DETAILS,
    destroyOnUnmount: false,
    initialValues: {
      password: '',
      securityQuestionId: '',
      securityQuestionAnswer: '',
      phoneNumber: '',
      termsAndConditions: false,
      receiveSupportEmails: false,
      receiveConsultantSupportEmails: false,
    },
    generalErrorMessage,
    onSubmit: (values: FormValues, dispatch) => dispatch(joinGroup(values)),
  },
  { ...secretsRules, ...phoneNumberRule, ...address(), ...termsAndConditions },
)(GroupRegistrationPersonalDetails);
