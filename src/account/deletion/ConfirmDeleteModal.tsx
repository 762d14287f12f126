import { StyleSheet, View } from 'react-native';
import { getMessage } from '@/messages/catalogue';
import { ActionButton } from '@/ui/buttons/ActionButton';
import { TextButton } from '@/ui/buttons/TextButton';
import { Unhurried } from '@/ui/buttons/Unhurried';
import { AlertText } from '@/ui/controls/AlertText';
import { LocaleText } from '@/ui/controls/LocaleText';
import { BaseModal } from '@/ui/dialogs/BaseModal';
import { TransparentModal } from '@/ui/dialogs/TransparentModal';
import { testIds } from '@/ui/testIds';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';

const { baseStyle, colors } = appTheme;

type ConfirmDeleteModalProps = {
  visible: boolean;
  /** A request that is on its way can't be called back. */
  isPending: boolean;
  mustWait: boolean;
  hasFailed: boolean;
  close: () => void;
  onConfirm: () => void;
};

export const ConfirmDeleteModal = ({
  visible,
  isPending,
  mustWait,
  hasFailed,
  close,
  onConfirm,
}: ConfirmDeleteModalProps) => (
  <TransparentModal visible={visible} enableWhiteBackground>
    <BaseModal
      hideButtons
      HeaderComponent={
        <LocaleText
          id="deleteAccount.confirmDeleteModal.title"
          accessibilityRole="header"
          style={styles.title}
        />
      }
    >
      <View style={styles.body}>
        <LocaleText id="deleteAccount.confirmDeleteModal.description" style={styles.description} />
        {hasFailed && (
          <AlertText style={styles.failure}>
            {getMessage('deleteAccount.confirmDeleteModal.failed')}
          </AlertText>
        )}
        <TextButton
          type="secondary"
          text={getMessage('deleteAccount.confirmDeleteModal.button2Text')}
          disabled={mustWait}
          onPress={close}
        />
        <Unhurried>
          <ActionButton
            type="primary"
            text={getMessage('deleteAccount.confirmDeleteModal.button1Text')}
            testID={testIds.CONFIRM_DELETE_ACCOUNT}
            isRunning={isPending}
            onPress={onConfirm}
          />
        </Unhurried>
      </View>
    </BaseModal>
  </TransparentModal>
);

const styles = StyleSheet.create({
  title: { ...baseStyle.strong, marginTop: size(8), marginBottom: size(2), textAlign: 'center' },
  body: { gap: size(4), paddingHorizontal: size(4) },
  description: { ...baseStyle.formalOriginal, textAlign: 'center' },
  // In a tinted box it would pass for a third button.
  failure: { ...baseStyle.formal, color: colors.error, textAlign: 'center' },
});
