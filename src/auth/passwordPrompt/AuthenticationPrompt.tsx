import { useState } from 'react';
import { Keyboard, StyleSheet, Text } from 'react-native';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { useAppSelector } from '@/store/hooks';
import { TextButton } from '@/ui/buttons/TextButton';
import { GeneralErrorMessages } from '@/ui/controls/GeneralErrorMessages';
import { useIsShown } from '@/ui/dialogs/useIsShown';
import { PageHeaderContainer } from '@/ui/header/PageHeaderContainer';
import { PageHeaderButtonType, PageHeaderType } from '@/ui/header/pageHeaderTypes';
import { useWrite } from '@/ui/loading/useWrite';
import { testIds } from '@/ui/testIds';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';
import { userAccountSelector } from '../account/accountSelectors';
import { FieldBox } from '../controls/FieldBox';
import { SignedOutPage } from '../controls/SignedOutPage';
import { TextEntry } from '../controls/TextEntry';
import { getAuthenticationHelper } from '../session/getAuthenticationHelper';
import { getLoginErrorOptions } from '../signIn/loginErrorOptions';
import { renderLoginErrorAlert } from '../signIn/renderLoginErrorAlert';

const { baseStyle } = appTheme;
const LONGEST_PASSWORD = 64;

type AuthenticationPromptProps = {
  /** Runs once the password has been accepted. */
  onAuth: () => void;
  pageName: string;
  email?: string;
};

export const AuthenticationPrompt = ({ onAuth, pageName, email = '' }: AuthenticationPromptProps) => {
  const { getMessage, dismissModal } = useLocaleAndNavigation();
  const [password, setPassword] = useState('');
  const [errorMessage, setErrorMessage] = useState('');
  const [isBusy, setIsBusy] = useState(false);
  const isShown = useIsShown();

  const { run: checkPassword } = useWrite(async () => {
    setErrorMessage('');
    if (!password.trim()) {
      setErrorMessage(getMessage('enterCredentials.errors.password'));
      return;
    }
    setIsBusy(true);
    const helper = getAuthenticationHelper();
    const outcome = await helper.login({ username: email, password });
    if (!isShown()) return;
    if (outcome.isSignedIn) {
      helper.clearInitialLoadPromise();
      dismissModal();
      onAuth();
      return;
    }
    setIsBusy(false);
    const options = getLoginErrorOptions(outcome.code);
    if (options.errorMessage)
      setErrorMessage(getMessage(options.errorMessagePassword ?? options.errorMessage));
    else renderLoginErrorAlert(options, getMessage);
  });
  const handleSignInClick = () => {
    Keyboard.dismiss();
    checkPassword();
  };

  return (
    <SignedOutPage
      isBusy={isBusy}
      header={
        <PageHeaderContainer
          type={PageHeaderType.MODAL}
          leftButtonType={PageHeaderButtonType.CROSS}
          text={pageName}
        />
      }
    >
      <Text style={styles.title}>{getMessage('AuthenticationPrompt.header')}</Text>
      <Text style={styles.text}>{getMessage('AuthenticationPrompt.description')}</Text>
      <Text style={styles.label}>{getMessage('AuthenticationPrompt.password')}</Text>
      <FieldBox hasError={errorMessage !== ''}>
        <TextEntry
          label={getMessage('enterCredentials.passwordPlaceholder')}
          accessibilityHint={getMessage('enterCredentials.accessibility.passwordHint')}
          value={password}
          onChangeText={setPassword}
          maxLength={LONGEST_PASSWORD}
          isPassword
          onSubmitEditing={handleSignInClick}
          testID={testIds.PASSWORD_FIELD}
        />
      </FieldBox>
      <GeneralErrorMessages errorMessage={errorMessage} testID={testIds.LOGIN_ERROR} />
      <TextButton
        type="primary"
        style={styles.button}
        text={getMessage('AuthenticationPrompt.continueBtn')}
        onPress={handleSignInClick}
      />
      <Text style={styles.text}>{getMessage('AuthenticationPrompt.footer')}</Text>
    </SignedOutPage>
  );
};

export const AuthenticationPromptContainer = (props: Omit<AuthenticationPromptProps, 'email'>) => {
  const email = useAppSelector((state) => userAccountSelector(state)?.email);
  return <AuthenticationPrompt {...props} email={email} />;
};

const styles = StyleSheet.create({
  title: { ...baseStyle.strong, marginBottom: size(2) },
  text: baseStyle.primaryOriginal,
  label: { ...baseStyle.formal, marginTop: size(6), marginBottom: size(2) },
  button: { marginVertical: size(4) },
});
