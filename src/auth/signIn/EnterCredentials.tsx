import { useEffect } from 'react';
import { Keyboard, StyleSheet, Text, View } from 'react-native';
import { CONFIG } from '@/config/buildConfig';
import { screenIds } from '@/config/screenIds';
import type { FormValidationConfig } from '@/forms/rules/types';
import { type BoundFormProps, enhancedFormBinder } from '@/forms/state/enhancedFormBinder';
import { formNames } from '@/forms/tables/formNames';
import { navigateToWebPage } from '@/navigation/links/navigateToWebPage';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { useAppDispatch } from '@/store/hooks';
import { TextButton } from '@/ui/buttons/TextButton';
import { GeneralErrorMessages } from '@/ui/controls/GeneralErrorMessages';
import { PageHeaderContainer } from '@/ui/header/PageHeaderContainer';
import { PageHeaderButtonType, PageHeaderType } from '@/ui/header/pageHeaderTypes';
import { useWrite } from '@/ui/loading/useWrite';
import { testIds } from '@/ui/testIds';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';
import { FieldBox, FieldSeparator } from '../controls/FieldBox';
import { SignedOutPage } from '../controls/SignedOutPage';
import { FormTextEntry } from '../controls/TextEntry';
import { useFormError } from '../controls/useFormError';
import type { Credentials } from '../identity/userManager';
import { PublicChatButton } from './PublicChatButton';
import { type EntranceScreen, giveUpSignIn, signIn } from './signIn';

const { baseStyle, colors } = appTheme;

const required = { locale: 'enterCredentials.errors.required' };

const rules: FormValidationConfig = {
  username: { validators: [{ rule: (value) => String(value ?? '').trim() !== '', message: required }] },
  // Blanks may well be part of a password.
  password: { validators: [{ rule: (value) => Boolean(value), message: required }] },
};

/** Gives the sign-in up first: what opens while it goes on would be the member's, and vanish with her. */
const useWayOut = () => {
  const dispatch = useAppDispatch();
  return (open: () => unknown) => void dispatch(giveUpSignIn()).then(open);
};

const Links = () => {
  const { getMessage, goToPage, showModal } = useLocaleAndNavigation();
  const leave = useWayOut();
  const redirectToLogin = () => goToPage(screenIds.ENTER_CREDENTIALS);
  return (
    <View style={styles.links}>
      <TextButton
        text={getMessage('enterCredentials.registerGroupCard')}
        textStyle={styles.link}
        style={styles.linkArea}
        onPress={() =>
          leave(() => showModal(screenIds.GROUP_REGISTRATION, { passProps: { redirectToLogin } }))
        }
      />
      <TextButton
        text={getMessage('enterCredentials.joinOnline')}
        textStyle={styles.link}
        style={styles.linkArea}
        onPress={() => leave(() => showModal(screenIds.ONLINE_REGISTRATION))}
      />
      {CONFIG.groupSearchUrl !== '' && (
        <TextButton
          text={getMessage('enterCredentials.findGroup')}
          textStyle={styles.link}
          style={styles.linkArea}
          accessibilityRole="link"
          onPress={() => navigateToWebPage('', 'groupSearchUrl')}
        />
      )}
    </View>
  );
};

const LoginForm = ({ form, submitting, handleSubmit }: BoundFormProps) => {
  const { getMessage, goToPage } = useLocaleAndNavigation();
  const dispatch = useAppDispatch();
  const leave = useWayOut();
  useEffect(() => () => void dispatch(giveUpSignIn()), [dispatch]);
  const errorMessage = useFormError(form);
  const login = useWrite(handleSubmit, { failure: 'shownByScreen' });
  const handleSignInClick = () => {
    Keyboard.dismiss();
    const isOverdue = login.isPending && !login.mustWait;
    // The form is free for another try once the turn is over.
    if (isOverdue) leave(() => setTimeout(login.run, 0));
    else login.run();
  };

  return (
    <SignedOutPage
      isBusy={submitting}
      header={
        <PageHeaderContainer
          type={PageHeaderType.SUB_PAGE}
          leftButtonType={PageHeaderButtonType.BACK}
          text={getMessage('enterCredentials.header')}
          accessibilityHint={getMessage('enterCredentials.accessibility.backBtnHint')}
        />
      }
      floating={<PublicChatButton />}
    >
      <Text accessibilityRole="header" style={styles.title}>
        {getMessage('enterCredentials.yourLoginDetails')}
      </Text>
      <FieldBox hasError={errorMessage !== undefined}>
        <FormTextEntry
          name="username"
          label={getMessage('enterCredentials.emailPlaceholder')}
          accessibilityHint={getMessage('enterCredentials.accessibility.usernameHint')}
          keyboardType="email-address"
          autoComplete="username"
          textContentType="username"
          returnKeyType="next"
          testID={testIds.USERNAME_FIELD}
        />
        <FieldSeparator />
        <FormTextEntry
          name="password"
          label={getMessage('enterCredentials.passwordPlaceholder')}
          accessibilityHint={getMessage('enterCredentials.accessibility.passwordHint')}
          isPassword
          onSubmitEditing={handleSignInClick}
          testID={testIds.PASSWORD_FIELD}
        />
      </FieldBox>
      <GeneralErrorMessages errorMessage={errorMessage} testID={testIds.LOGIN_ERROR} />
      <TextButton
        text={getMessage('enterCredentials.forgotPassword')}
        textStyle={styles.link}
        style={styles.forgotPassword}
        accessibilityHint={getMessage('enterCredentials.accessibility.forgotPwHint')}
        testID={testIds.FORGOT_PASSWORD_BUTTON}
        onPress={() => {
          Keyboard.dismiss();
          setTimeout(() => leave(() => goToPage(screenIds.ACCOUNT_FORGOTPASSWORD)), 0);
        }}
      />
      <TextButton
        type="primary"
        text={getMessage('enterCredentials.signIn')}
        accessibilityHint={getMessage('enterCredentials.accessibility.signInHint')}
        accessibilityState={{ busy: submitting }}
        testID={testIds.SIGN_IN_BUTTON}
        onPress={handleSignInClick}
      />
      <Links />
    </SignedOutPage>
  );
};

export const EnterCredentials = enhancedFormBinder<Credentials, EntranceScreen, void>(
  {
    form: formNames.LOGIN,
    initialValues: { username: '', password: '' },
    onSubmit: (credentials, dispatch, screen) => dispatch(signIn(credentials, screen)),
    generalErrorMessage: { locale: 'enterCredentials.errors.general.message' },
  },
  rules,
)(LoginForm);

const link = { ...baseStyle.formal, color: colors.brandRed } as const;

const styles = StyleSheet.create({
  title: { ...baseStyle.strong, marginBottom: size(4) },
  forgotPassword: {
    alignSelf: 'flex-end',
    minHeight: size(11),
    justifyContent: 'center',
    marginVertical: size(2),
  },
  link,
  links: { marginTop: size(6), alignItems: 'center' },
  linkArea: { minHeight: size(11), justifyContent: 'center' },
});
