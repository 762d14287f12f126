import { StyleSheet, View } from 'react-native';
import { getMessage } from '@/messages/catalogue';
import { ActionButton } from '@/ui/buttons/ActionButton';
import { TextButton } from '@/ui/buttons/TextButton';
import { AlertText } from '@/ui/controls/AlertText';
import { LocaleText } from '@/ui/controls/LocaleText';
import { TransparentModal } from '@/ui/dialogs/TransparentModal';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';
import { stepStyles } from './RejoinStep';

const { baseStyle, colors } = appTheme;

export type JourneyChoice = 'continueJourney' | 'restartJourney';

type Props = {
  /** Open while there is one. */
  choice?: JourneyChoice;
  isRunning: boolean;
  mustWait: boolean;
  showFormSubmissionError: boolean;
  onCancel: () => void;
  onConfirm: (choice: JourneyChoice) => void;
};

export const ConfirmationModal = ({
  choice,
  isRunning,
  mustWait,
  showFormSubmissionError,
  onCancel,
  onConfirm,
}: Props) => (
  <TransparentModal visible={choice !== undefined} enableWhiteBackground>
    {choice && (
      <View style={styles.content}>
        <LocaleText id={`${choice}Panel.modalBody`} accessibilityRole="header" style={stepStyles.centred} />
        {showFormSubmissionError && (
          <AlertText style={styles.error}>{getMessage('rejoiningMember.formSubmissionError')}</AlertText>
        )}
        <View style={styles.buttons}>
          <TextButton
            type="ghost"
            text={getMessage('button.cancel')}
            disabled={mustWait}
            onPress={onCancel}
            style={styles.button}
            backgroundStyle={styles.cancel}
          />
          <ActionButton
            useReachable
            type="primary"
            text={getMessage(`${choice}Panel.modalContinueButton`)}
            isRunning={isRunning}
            onPress={() => onConfirm(choice)}
            style={styles.button}
          />
        </View>
      </View>
    )}
  </TransparentModal>
);

const styles = StyleSheet.create({
  content: { padding: size(5), gap: size(4) },
  error: { ...baseStyle.formal, color: colors.error, textAlign: 'center' },
  // One above the other where they don't fit side by side.
  buttons: { flexDirection: 'row', flexWrap: 'wrap-reverse', gap: size(3) },
  button: { flexGrow: 1, flexBasis: size(48) },
  cancel: { borderWidth: 1, borderColor: colors.midTone },
});
