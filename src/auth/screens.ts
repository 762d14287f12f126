import type { FeatureScreens, PropsOf } from '@/navigation/screens';
import { ForgotPassword } from './forgotPassword/ForgotPassword';
import { ForgotPasswordSuccess } from './forgotPassword/ForgotPasswordSuccess';
import { AuthenticationPromptContainer } from './passwordPrompt/AuthenticationPrompt';
import { EnterCredentials } from './signIn/EnterCredentials';

declare module '@/navigation/screens' {
  interface Screens {
    ENTER_CREDENTIALS: PropsOf<typeof EnterCredentials>;
    ACCOUNT_FORGOTPASSWORD: PropsOf<typeof ForgotPassword>;
    FORGOT_PASSWORD_SUCCESS: PropsOf<typeof ForgotPasswordSuccess>;
    AUTHENTICATION_PROMPT: PropsOf<typeof AuthenticationPromptContainer>;
  }
}

export const screens: FeatureScreens<'auth'> = {
  ENTER_CREDENTIALS: EnterCredentials,
  ACCOUNT_FORGOTPASSWORD: ForgotPassword,
  FORGOT_PASSWORD_SUCCESS: ForgotPasswordSuccess,
  AUTHENTICATION_PROMPT: AuthenticationPromptContainer,
};
