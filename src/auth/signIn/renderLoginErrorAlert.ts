import type { GetMessage } from '@/messages/catalogue';
import { isiOS } from '@/platform/system/platformFlags';
import { systemAlert } from '@/platform/system/systemAlert';
import type { LoginAlertOptions } from './loginErrorOptions';

/** Explains those failed logins that one line under the fields can't. */
export const renderLoginErrorAlert = (options: LoginAlertOptions, getMessage: GetMessage): void => {
  const { title, description, secondaryButton, secondaryButtonAction } = options;
  systemAlert({
    title: getMessage(title),
    message: getMessage(description, { OS: isiOS ? 'ios' : 'android' }),
    buttons: [
      { text: getMessage('enterCredentials.ok') },
      ...(secondaryButton ? [{ text: getMessage(secondaryButton), onPress: secondaryButtonAction }] : []),
    ],
  });
};
