/*
 * Shows the form in which a member asks for a password reset by email. The binder supplies the
 * form state and handleSubmit; a valid address goes to sendPasswordReset, whose result decides
 * what the next page is told. Rejections come back as an error on the email field, which
 * useFormError reads and the form shows under the input. While a request is under way the page and
 * the button are marked busy.
 */
import { Keyboard, StyleSheet, Text } from 'react-native';
import { screenIds } from '@/config/screenIds';
import { validateEmail } from '@/forms/rules/email';
import type { FormValidationConfig } from '@/forms/rules/types';
import { type BoundFormProps, enhancedFormBinder } from '@/forms/state/enhancedFormBinder';
import { formNames } from '@/forms/tables/formNames';
import { type ScreenProps, useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { TextButton } from '@/ui/buttons/TextButton';
import { SchemaFieldError } from '@/ui/controls/SchemaFieldError';
import { PageHeaderContainer } from '@/ui/header/PageHeaderContainer';
import { PageHeaderButtonType, PageHeaderType } from '@/ui/header/pageHeaderTypes';
import { useWrite } from '@/ui/loading/useWrite';
import { testIds } from '@/ui/testIds';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';
import { FieldBox } from '../controls/FieldBox';
import { SignedOutPage } from '../controls/SignedOutPage';
import { FormTextEntry } from '../controls/TextEntry';
import { useFormError } from '../controls/useFormError';
import { sendPasswordReset } from './sendPasswordReset';

/**
 * An empty value fails the first rule, and text that is no address fails the second. The messages
 * are catalogue keys, turned into text when the error is shown.
 */
const forgotPasswordValidation: FormValidationConfig = {
  email: {
    validators: [
      { rule: (value) => Boolean(value), message: { locale: 'forgotPassword.errors.email.required' } },
      { rule: validateEmail, message: { locale: 'forgotPassword.errors.email.isEmail' } },
    ],
  },
};

/**
 * Pressing send on the keyboard and tapping the button both run the same function, so they can't
 * drift apart.
 */
const ForgotPasswordForm = ({ form, submitting, handleSubmit }: BoundFormProps) => {
  const { getMessage } = useLocaleAndNavigation();
  // Undefined while nothing is wrong, which also leaves the box unmarked. The field is passed as
  // touched at all times, so an error shows as soon as there is one.
  const error = useFormError(form);
  // The screen shows failures itself, beside the field, and tells useWrite so.
  const { run: submit } = useWrite(handleSubmit, { failure: 'shownByScreen' });
  const send = () => {
    // Closes the keyboard before submitting, so that it doesn't cover the error or the next page.
    Keyboard.dismiss();
    submit();
  };
  return (
    <SignedOutPage
      isBusy={submitting}
      header={
        <PageHeaderContainer
          type={PageHeaderType.SUB_PAGE}
          leftButtonType={PageHeaderButtonType.BACK}
          text={getMessage('forgotPassword.header')}
          accessibilityHint={getMessage('forgotPassword.accessibility.backBtnHint')}
        />
      }
    >
      <Text accessibilityRole="header" style={styles.title}>
        {getMessage('forgotPassword.yourLoginEmail')}
      </Text>
      <FieldBox hasError={error !== undefined}>
        <FormTextEntry
          name="email"
          label={getMessage('forgotPassword.placeholder')}
          accessibilityHint={getMessage('forgotPassword.accessibility.emailHint')}
          keyboardType="email-address"
          autoComplete="email"
          textContentType="emailAddress"
          returnKeyType="send"
          onSubmitEditing={send}
          testID={testIds.FORGOT_PASSWORD_FIELD}
        />
      </FieldBox>
      <SchemaFieldError
        fieldName="email"
        errors={{ email: error }}
        touched={{ email: true }}
        testID={testIds.FORGOT_PASSWORD_ERROR}
      />
      <TextButton
        type="primary"
        style={styles.button}
        text={getMessage('forgotPassword.button')}
        accessibilityLabel={getMessage('forgotPassword.button')}
        accessibilityState={{ busy: submitting }}
        testID={testIds.PASSWORD_RESET_BUTTON}
        onPress={send}
      />
    </SignedOutPage>
  );
};

export const ForgotPassword = enhancedFormBinder<{ email: string }, ScreenProps, string | null>(
  {
    form: formNames.FORGOT_PASSWORD,
    initialValues: { email: '' },
    // The promise is returned so that the form can follow it: its value reaches onSubmitSuccess as
    // errorCode, and its rejection carries an error for the email field.
    onSubmit: ({ email }, dispatch) => dispatch(sendPasswordReset(email)),
    // Null opens the next page without props, and that page then shows its standard text. A code
    // such as "email.notconfirmed" is passed along and changes the text. A refusal with an unknown
    // code arrives here as null, so it looks the same as a reset that was sent.
    onSubmitSuccess: (errorCode, _dispatch, { goToPage }) =>
      goToPage(screenIds.FORGOT_PASSWORD_SUCCESS, errorCode === null ? {} : { passProps: { errorCode } }),
  },
  forgotPasswordValidation,
)(ForgotPasswordForm);

const styles = StyleSheet.create({
  title: { ...appTheme.baseStyle.strong, marginBottom: size(4) },
  button: { marginTop: size(4) },
});
