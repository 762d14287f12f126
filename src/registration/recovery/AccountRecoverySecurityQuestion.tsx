import { useState } from 'react';
import { StyleSheet, Text } from 'react-native';
import { verifySecurityAnswer } from '@/auth/account/accountActions';
import { createSimpleRequiredValidation } from '@/forms/rules/createSimpleRequiredValidation';
import { enhancedFormBinder } from '@/forms/state/enhancedFormBinder';
import { userDetailFields } from '@/forms/tables/formFieldNames';
import { formNames } from '@/forms/tables/formNames';
import { getMessage } from '@/messages/catalogue';
import { useAppSelector } from '@/store/hooks';
import { TextButton } from '@/ui/buttons/TextButton';
import { LocaleText } from '@/ui/controls/LocaleText';
import { AlertDialog } from '@/ui/dialogs/AlertDialog';
import { testIds } from '@/ui/testIds';
import { size } from '@/ui/theme/size';
import { EntryField } from '../controls/EntryField';
import { Heading } from '../controls/Heading';
import { registrationStyles } from '../controls/registrationStyles';
import { generalErrorMessage, StepFailure } from '../controls/StepFailure';
import { StepPage, type StepProps } from '../controls/StepPage';
import { useWaysOut } from '../controls/useWaysOut';

const texts = 'accountRecovery.securityQuestion';

const ForgottenDetails = () => {
  const [isAlertShown, setIsAlertShown] = useState(false);
  const { toContactUs } = useWaysOut();
  return (
    <>
      <TextButton
        text={getMessage(`${texts}.forgotten`)}
        textStyle={[registrationStyles.smallPrint, registrationStyles.link]}
        style={styles.forgotten}
        onPress={() => setIsAlertShown(true)}
      />
      <AlertDialog
        visible={isAlertShown}
        title={getMessage(`${texts}.alertTitle`)}
        description={getMessage(`${texts}.alertDescription`)}
        okButtonText={getMessage(`${texts}.supportButton`)}
        onOkPress={() => {
          setIsAlertShown(false);
          toContactUs();
        }}
        cancelButtonText={getMessage(`${texts}.closeButton`)}
        onCancelPress={() => setIsAlertShown(false)}
      />
    </>
  );
};

const AccountRecoverySecurityQuestion = (step: StepProps) => {
  const question = useAppSelector(({ view }) => view.components.membershipCardCountry.securityQuestion);
  return (
    <StepPage
      step={step}
      testID={testIds.ACCOUNT_RECOVERY_SCROLL_VIEW}
      next={{ text: 'accountRecovery.nextButton', testID: testIds.ACCOUNT_RECOVERY_NEXT_BUTTON }}
    >
      <Heading look="title" id={`${texts}.title`} />
      <LocaleText id={`${texts}.securityLabel`} style={registrationStyles.text} />
      <Text style={registrationStyles.heading}>{question}</Text>
      <EntryField
        name={userDetailFields.SECURITY_ANSWER}
        label={`${texts}.placeholder`}
        autoComplete="off"
        testID={testIds.SECURITY_ANSWER_FIELD}
      />
      <StepFailure />
      <ForgottenDetails />
    </StepPage>
  );
};

export const AccountRecoverySecurityQuestionContainer = enhancedFormBinder(
  {
    form: formNames.ACCOUNT_RECOVERY_SECURITY_QUESTION,
    destroyOnUnmount: false,
    generalErrorMessage,
    onSubmit: (values: { securityQuestionAnswer: string }, dispatch) =>
      dispatch(verifySecurityAnswer(values)),
  },
  createSimpleRequiredValidation(userDetailFields.SECURITY_ANSWER),
)(AccountRecoverySecurityQuestion);

const styles = StyleSheet.create({ forgotten: { alignSelf: 'flex-end', marginTop: size(3) } });
