import { StyleSheet, View } from 'react-native';
import { TextButton } from '@/ui/buttons/TextButton';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';

const { baseStyle, colors } = appTheme;

type ModalButtonsProps = {
  cancelText: string;
  onCancel: () => void;
  actionText: string;
  onAction: () => void;
  isActionDisabled?: boolean;
};

/** The foot of a modal that asks; its action needs the internet. */
export const ModalButtons = ({
  cancelText,
  onCancel,
  actionText,
  onAction,
  isActionDisabled,
}: ModalButtonsProps) => (
  <View style={styles.bar}>
    <TextButton
      type="ghost"
      text={cancelText}
      textStyle={styles.cancel}
      style={styles.button}
      backgroundStyle={styles.face}
      onPress={onCancel}
    />
    <View style={styles.divider} />
    <TextButton
      type="ghost"
      text={actionText}
      textStyle={styles.action}
      textDisabledStyle={styles.disabled}
      style={styles.button}
      backgroundStyle={styles.face}
      onPress={onAction}
      disabled={isActionDisabled}
      useReachable
    />
  </View>
);

const text = { ...baseStyle.smallTitles, textAlign: 'center' } as const;

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', borderTopWidth: 1, borderTopColor: colors.lightTone },
  button: { flex: 1, padding: size(1) },
  face: { flexGrow: 1, paddingHorizontal: size(2) },
  divider: { width: 1, backgroundColor: colors.lightTone },
  cancel: { ...text, color: colors.darkTone },
  action: { ...text, color: colors.brandRed },
  disabled: { color: colors.midTone, opacity: 1 },
});
