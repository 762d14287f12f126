/*
 * Shows the modal that asks a member to confirm their e-mail address, with one button to send the
 * message again and one to put it off. It keeps no state: visibility, connection and progress come
 * in as props, and taps go out through callbacks.
 */
import { Image, StyleSheet, Text, View } from 'react-native';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { maskSensitiveView } from '@/platform/sessionRecording';
import { ActionButton } from '@/ui/buttons/ActionButton';
import { TextButton } from '@/ui/buttons/TextButton';
import { LocaleText } from '@/ui/controls/LocaleText';
import { TransparentModal } from '@/ui/dialogs/TransparentModal';
import { testIds } from '@/ui/testIds';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';
import { promptStyles } from './promptStyles';

const { baseStyle, colors, fonts, images } = appTheme;

/** A long address then breaks between its two halves, not before its last letters. */
const breakableAtSign = (email = '') => email.replace('@', '\u200B@');

/**
 * `closeModal` asks for the prompt to go, while `onModalHide` is handed to the modal to report
 * that it has gone. Keep them apart: StartUpPrompts starts its next check on the second, not on
 * the first.
 */
export type ConfirmEmailPromptProps = {
  visible: boolean;
  /**
   * A missing address is shown as an empty string, not as the word "undefined".
   */
  email?: string;
  /**
   * Offline, sending again is disabled, but the prompt can still be put off.
   */
  isConnected: boolean;
  isSending: boolean;
  onResend: () => void;
  closeModal: () => void;
  onModalHide: () => void;
};

/**
 * The address on show has an invisible break before its first @, so it is fit for display only and
 * must not be copied back into data. The masking ref sits on the outer Text, which also holds the
 * address.
 */
export const ConfirmEmailPrompt = ({
  visible,
  email,
  isConnected,
  isSending,
  onResend,
  closeModal,
  onModalHide,
}: ConfirmEmailPromptProps) => {
  const { getMessage } = useLocaleAndNavigation();
  return (
    <TransparentModal visible={visible} enableWhiteBackground onModalHide={onModalHide}>
      <View style={promptStyles.card}>
        <Image source={images.emailVerification} resizeMode="contain" style={styles.picture} />
        <LocaleText
          id="confirmEmailPrompt.pleaseVerify"
          accessibilityRole="header"
          style={promptStyles.title}
        />
        <Text ref={maskSensitiveView} style={promptStyles.text}>
          {getMessage('confirmEmailPrompt.sentConfirmation')}
          <Text style={styles.address}>{`${breakableAtSign(email)}\n`}</Text>
          {getMessage('confirmEmailPrompt.checkJunk')}
        </Text>
        <ActionButton
          type="primary"
          text={getMessage('confirmEmailPrompt.resendEmail')}
          testID={testIds.RESEND_EMAIL_BUTTON}
          disabled={!isConnected}
          isRunning={isSending}
          onPress={onResend}
        />
        <TextButton
          text={getMessage('confirmEmailPrompt.later')}
          testID={testIds.DO_IT_LATER_BUTTON}
          onPress={closeModal}
          style={promptStyles.centred}
          textStyle={styles.later}
        />
      </View>
    </TransparentModal>
  );
};

const styles = StyleSheet.create({
  picture: { width: size(24), height: size(20), alignSelf: 'center' },
  address: { fontFamily: fonts.SANS_SERIF_BOLD },
  later: { ...baseStyle.formal, color: colors.brandRed },
});
