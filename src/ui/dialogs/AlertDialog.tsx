/*
 * Shows a modal card with an optional icon and title, one or two descriptions, an OK button and,
 * if `onCancelPress` is given, a Cancel button. The parent owns `visible`: a press only calls its
 * callback, and the dialog stays until the parent hides it. On showing, screen reader focus goes
 * to the texts. While `isRunning`, OK is disabled under a spinner, but Cancel and the back key can
 * still cancel.
 */
import { type ReactNode, useRef } from 'react';
import {
  type ModalProps,
  ScrollView,
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { moveScreenReaderFocus } from '@/platform/accessibility/screenReaderFocus';
import { Modal } from '@/platform/display/Modal';
import { TextButton } from '../buttons/TextButton';
import { Spinner } from '../loading/Spinner';
import { testIds } from '../testIds';
import { appTheme } from '../theme/appTheme';
import { column } from '../theme/column';
import { size } from '../theme/size';

const { baseStyle, colors } = appTheme;

/**
 * Other modal props are passed through to `Modal`; `children` is left out because the dialog
 * builds its own content.
 */
export type AlertDialogProps = Omit<ModalProps, 'children'> & {
  visible: boolean;
  title?: ReactNode;
  description?: ReactNode;
  secondDescription?: ReactNode;
  /**
   * `secondDescription` is drawn only when this is true; passing the text alone shows nothing.
   */
  includesSecondDescription?: boolean;
  icon?: ReactNode;
  iconStyle?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
  descriptionStyle?: StyleProp<TextStyle>;
  /**
   * Without a Cancel button, the back key calls this as well.
   */
  onOkPress: () => void;
  /**
   * Without a text of its own, either button takes its wording from the catalogue.
   */
  okButtonText?: ReactNode;
  /** Of the OK button only. */
  disabled?: boolean;
  /** The OK button turns a spinner. Cancel stays: whoever waits can leave. */
  isRunning?: boolean;
  /** When given, there is a Cancel button. */
  onCancelPress?: () => void;
  cancelButtonText?: ReactNode;
};

export const AlertDialog = ({
  visible,
  title,
  description,
  secondDescription,
  includesSecondDescription = false,
  icon,
  iconStyle,
  titleStyle,
  descriptionStyle,
  onOkPress,
  okButtonText,
  disabled = false,
  isRunning = false,
  onCancelPress,
  cancelButtonText,
  onShow,
  ...presenter
}: AlertDialogProps) => {
  const { getMessage } = useLocaleAndNavigation();
  // The view around title and descriptions. It is `accessible` as a whole, so a screen reader
  // takes the texts as one element.
  const texts = useRef<View>(null);
  // What the back key does. With Cancel it cancels, even while `isRunning`. Without Cancel it
  // stands for OK, but does nothing while OK is disabled or running, so the key can't confirm what
  // the button refuses.
  const pressBack = onCancelPress ?? (disabled || isRunning ? undefined : onOkPress);

  // The order of props matters. Those before the spread are defaults that a caller may replace,
  // `onRequestClose` included; `visible` and `onShow` come after it and hold.
  return (
    <Modal
      transparent
      statusBarTranslucent
      animationType="fade"
      onRequestClose={() => pressBack?.()}
      {...presenter}
      visible={visible}
      onShow={(event) => {
        // `onShow` is taken out of the passed-on props so that a caller's handler adds to this
        // focus move instead of replacing it. The handler runs second, so it can still send the
        // focus elsewhere.
        moveScreenReaderFocus(texts.current);
        onShow?.(event);
      }}
    >
      <View accessibilityViewIsModal={visible} style={styles.layer}>
        <View style={styles.card}>
          <ScrollView style={styles.scroll} alwaysBounceVertical={false}>
            {icon && <View style={iconStyle}>{icon}</View>}
            <View ref={texts} accessible accessibilityRole="alert">
              {Boolean(title) && <Text style={[styles.title, titleStyle]}>{title}</Text>}
              <Text style={[styles.description, descriptionStyle]}>{description}</Text>
              {includesSecondDescription && (
                <Text style={[styles.description, styles.secondDescription]}>{secondDescription}</Text>
              )}
            </View>
          </ScrollView>
          <View style={styles.divider} />
          <View style={styles.buttons}>
            {onCancelPress && (
              <TextButton
                text={cancelButtonText ?? getMessage('communityInteractions.alertView.cancelButton')}
                textStyle={styles.cancelText}
                style={styles.button}
                onPress={onCancelPress}
              />
            )}
            <View style={[styles.ok, onCancelPress && styles.besideCancel]}>
              <TextButton
                text={okButtonText ?? getMessage('communityInteractions.alertView.okButton')}
                textStyle={styles.okText}
                textDisabledStyle={isRunning && styles.unseen}
                style={styles.okButton}
                onPress={onOkPress}
                disabled={disabled || isRunning}
                accessibilityState={{ busy: isRunning }}
                testID={testIds.CONFIRM_ALERT}
              />
              {isRunning && (
                <Spinner containerStyle={StyleSheet.absoluteFill} color={colors.brandRed} size="small" />
              )}
            </View>
          </View>
        </View>
      </View>
    </Modal>
  );
};

/**
 * Declared outside `StyleSheet.create`, `textAlign` would widen to a plain string and no longer
 * fit a text style; `as const` keeps it the literal 'center'. Inside the component the same name
 * means the prop.
 */
const description = {
  ...baseStyle.primaryOriginal,
  textAlign: 'center',
  marginBottom: size(2),
  paddingHorizontal: size(4),
} as const;

/**
 * The card may shrink and the scroll area doesn't grow: a short text gives a low card, while a
 * long one scrolls and leaves the buttons in view. `unseen` hides the OK text by opacity, so it
 * keeps its space and the button its size while the spinner lies over it.
 */
const styles = StyleSheet.create({
  layer: {
    ...StyleSheet.absoluteFill,
    justifyContent: 'center',
    paddingHorizontal: size(5),
    paddingVertical: size(10),
    backgroundColor: colors.darkTone56,
    zIndex: 3,
    elevation: 1,
  },
  card: {
    ...column,
    flexShrink: 1,
    borderRadius: size(1),
    backgroundColor: colors.white,
  },
  scroll: { flexGrow: 0 },
  title: {
    ...baseStyle.strong,
    color: colors.primaryDark,
    textAlign: 'center',
    marginTop: size(5),
    marginBottom: size(2),
    paddingHorizontal: size(4),
  },
  description,
  secondDescription: { marginTop: size(4) },
  divider: { height: 1, marginTop: size(5), backgroundColor: colors.lightTone },
  buttons: { flexDirection: 'row', justifyContent: 'space-between' },
  button: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingVertical: size(4) },
  ok: { flex: 1 },
  okButton: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', paddingVertical: size(4) },
  unseen: { opacity: 0 },
  besideCancel: { borderLeftWidth: 1, borderLeftColor: colors.lightTone },
  cancelText: { color: colors.primaryDark },
  okText: { color: colors.brandRed },
});
