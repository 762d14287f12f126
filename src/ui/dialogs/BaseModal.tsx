import type { ReactNode } from 'react';
import { type ColorValue, ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { TextButton } from '../buttons/TextButton';
import { testIds } from '../testIds';
import { appTheme } from '../theme/appTheme';
import { size } from '../theme/size';

const { baseStyle, colors } = appTheme;

type BaseModalProps = {
  HeaderComponent?: ReactNode;
  children?: ReactNode;
  okButton?: () => void;
  okButtonText?: ReactNode;
  okButtonTextColor?: ColorValue;
  /** Of the OK button, which also waits for the internet, unless it only closes the dialog. */
  disabled?: boolean;
  okOnlyCloses?: boolean;
  cancelButton?: () => void;
  cancelButtonText?: ReactNode;
  hideButtons?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** The inside of a dialog card: a header, a body that scrolls, and a bar of buttons. */
export const BaseModal = ({
  HeaderComponent,
  children,
  okButton,
  okButtonText,
  okButtonTextColor = colors.brand,
  disabled,
  okOnlyCloses = false,
  cancelButton,
  cancelButtonText,
  hideButtons,
  style,
}: BaseModalProps) => (
  <View style={[styles.frame, style]}>
    {HeaderComponent}
    <ScrollView tabIndex={0} contentContainerStyle={styles.body}>
      {children}
    </ScrollView>
    {!hideButtons && (
      <View style={styles.bar}>
        {cancelButton && (
          <TextButton
            type="ghost"
            text={cancelButtonText}
            onPress={cancelButton}
            style={[styles.cell, styles.divided]}
            backgroundStyle={styles.face}
            textStyle={[baseStyle.smallTitles, styles.cancel]}
          />
        )}
        <TextButton
          type="ghost"
          text={okButtonText}
          onPress={() => okButton?.()}
          disabled={disabled}
          useReachable={!okOnlyCloses}
          testID={testIds.VT_AWARD_BUTTON}
          style={styles.cell}
          backgroundStyle={styles.face}
          textStyle={[baseStyle.smallTitles, { color: okButtonTextColor }]}
          textDisabledStyle={styles.disabled}
        />
      </View>
    )}
  </View>
);

const styles = StyleSheet.create({
  // Fills a card of fixed height, and is as high as its content in one that has none.
  frame: { flexGrow: 1, flexShrink: 1 },
  body: { paddingBottom: size(8) },
  bar: {
    flexDirection: 'row',
    minHeight: size(16),
    borderTopWidth: 1,
    borderTopColor: colors.lightTone,
    // Square, it would cover the card's corners.
    overflow: 'hidden',
    borderBottomLeftRadius: size(1),
    borderBottomRightRadius: size(1),
    backgroundColor: colors.primaryLight,
  },
  cell: { flex: 1, justifyContent: 'center' },
  divided: { borderRightWidth: 1, borderRightColor: colors.lightTone },
  face: { paddingHorizontal: size(2) },
  cancel: { color: colors.darkTone },
  disabled: { color: colors.lightTone, opacity: 1 },
});
