import { useLocaleAndNavigation } from '../../platform/navigation/localeAndNavigation';
import { isiOS } from '../../platform/platformFlags';
import { AlertDialog } from '../../ui/controls/AlertDialog';
import { getLoginErrorOptions } from '../loginErrorOptions';

/** Explains those failed logins that one line under the fields can't. */
export const LoginAlert = ({ code, onClose }: { code: string | null; onClose: () => void }) => {
  const { getMessage } = useLocaleAndNavigation();
  const options = code === null ? null : getLoginErrorOptions(code);
  if (!options || options.errorMessage) return null;

  const { title, description, secondaryButton, secondaryButtonAction } = options;
  const okText = getMessage('enterCredentials.ok');
  const texts = {
    visible: true,
    title: getMessage(title),
    description: getMessage(description, { OS: isiOS ? 'ios' : 'android' }),
  };
  if (!secondaryButton) return <AlertDialog {...texts} okButtonText={okText} onOkPress={onClose} />;
  return (
    <AlertDialog
      {...texts}
      cancelButtonText={okText}
      onCancelPress={onClose}
      okButtonText={getMessage(secondaryButton)}
      onOkPress={() => {
        onClose();
        secondaryButtonAction?.();
      }}
    />
  );
};
