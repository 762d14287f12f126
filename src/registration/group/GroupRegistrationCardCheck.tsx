import { type CardCheckValues, cardCheck } from '@/auth/account/groupAccountActions';
import { useFormValues } from '@/forms/fields/FormValueProvider';
import { createSimpleRequiredValidation } from '@/forms/rules/createSimpleRequiredValidation';
import { emailAndConfirm, membershipCardNumber, membershipCardPin } from '@/forms/rules/validationRules';
import { enhancedFormBinder } from '@/forms/state/enhancedFormBinder';
import { membershipCardFields, shopFields } from '@/forms/tables/formFieldNames';
import { formNames } from '@/forms/tables/formNames';
import { getMessage } from '@/messages/catalogue';
import { LocaleText } from '@/ui/controls/LocaleText';
import { testIds } from '@/ui/testIds';
import { DropdownField } from '../controls/DropdownField';
import { EmailFields } from '../controls/EmailFields';
import { EntryField, type EntryFieldProps } from '../controls/EntryField';
import { Heading } from '../controls/Heading';
import { HelpRow } from '../controls/HelpRow';
import { registrationStyles } from '../controls/registrationStyles';
import { generalErrorMessage, StepFailure } from '../controls/StepFailure';
import { StepPage, type StepProps } from '../controls/StepPage';
import type { LoginRedirect } from '../controls/WizardFrame';
import { CardCheckAlert } from './CardCheckAlert';
import { GroupRegistrationFlowException, groupRegistrationFlow } from './groupRegistrationFlow';
import { groupRegCountries } from './regions';

const texts = 'groupRegistrationCardCheck';
const { REGION } = shopFields;

const RegionField = () => {
  const { region } = useFormValues([REGION]);
  const prompt = getMessage(`${texts}.placeHolderRegion`);
  return (
    <DropdownField
      name={REGION}
      pickerData={groupRegCountries}
      pickerTitle={prompt}
      label={prompt}
      accessibilityLabel={prompt}
      initialTitle={groupRegCountries.find(({ value }) => value === region)?.title}
    />
  );
};

const NumberOnCard = ({ what, ...field }: Omit<EntryFieldProps, 'label'> & { what: 'card' | 'pin' }) => (
  <>
    <Heading id={`${texts}.${what}`} />
    <EntryField {...field} label={`${texts}.${what}Placeholder`} keyboardType="numeric" autoComplete="off" />
    <HelpRow title={`${texts}.${what}HelpTitle`} text={`${texts}.${what}Help`} />
  </>
);

const GroupRegistrationCardCheck = ({ redirectToLogin, ...step }: StepProps & LoginRedirect) => (
  <>
    <StepPage
      step={step}
      testID={testIds.GROUP_REGISTRATION_SCROLL_VIEW}
      next={{ text: `${texts}.next`, testID: testIds.GROUP_REGISTRATION_NEXT_BUTTON }}
    >
      <Heading look="title" id={`${texts}.title`} />
      <LocaleText id={`${texts}.description`} style={registrationStyles.text} />
      <Heading id={`${texts}.email`} />
      <EmailFields />
      <HelpRow title={`${texts}.emailHelpTitle`} text={`${texts}.emailHelp`} />
      <Heading id={`${texts}.region`} />
      <RegionField />
      <NumberOnCard
        what="card"
        name={membershipCardFields.CARD_NUMBER}
        nextField={membershipCardFields.PIN}
        testID={testIds.GROUP_REGISTRATION_CARD_FIELD}
      />
      <NumberOnCard
        what="pin"
        name={membershipCardFields.PIN}
        testID={testIds.GROUP_REGISTRATION_PIN_FIELD}
      />
      <StepFailure />
    </StepPage>
    <CardCheckAlert redirectToLogin={redirectToLogin} />
  </>
);

export const GroupRegistrationCardCheckContainer = enhancedFormBinder(
  {
    form: formNames.CARD_CHECK,
    destroyOnUnmount: false,
    generalErrorMessage,
    onSubmit: async (values: CardCheckValues, dispatch) => {
      const { flow } = await dispatch(cardCheck(values));
      if (flow !== groupRegistrationFlow.NEW_USER_NEW_CARD) throw new GroupRegistrationFlowException(flow);
    },
  },
  {
    ...emailAndConfirm,
    ...createSimpleRequiredValidation(REGION),
    ...membershipCardNumber,
    ...membershipCardPin,
  },
)(GroupRegistrationCardCheck);
