import { type ReactNode, useEffect } from 'react';
import { Keyboard, Pressable, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { spendTouch } from '@/platform/controls/secondTap';
import { TextButton } from '../buttons/TextButton';
import { appTheme } from '../theme/appTheme';
import { size } from '../theme/size';
import { WindowOverlay } from './WindowOverlay';

const { colors, fonts } = appTheme;

type PickerSheetProps = {
  title?: string;
  confirmButtonTitle: string;
  cancelButtonTitle: string;
  canConfirm?: boolean;
  onConfirm: () => void;
  onCancel: () => void;
  children: ReactNode;
};

type BarButtonProps = { text: string; color: string; disabled?: boolean; onPress: () => void };

const BarButton = ({ color, ...button }: BarButtonProps) => (
  <TextButton
    {...button}
    hitSlop={0}
    style={styles.barButton}
    textStyle={[styles.barText, { color }]}
    textDisabledStyle={[styles.barText, { color: colors.midTone }]}
  />
);

/** Holds a picker at the foot of the window, over everything else. */
export const PickerSheet = ({
  title,
  confirmButtonTitle,
  cancelButtonTitle,
  canConfirm = true,
  onConfirm,
  onCancel,
  children,
}: PickerSheetProps) => {
  const { bottom } = useSafeAreaInsets();
  useEffect(() => {
    // A double tap on the field would close it again.
    spendTouch();
    // iOS's lies over everything, and this takes no focus from the field that it belongs to.
    Keyboard.dismiss();
  }, []);
  return (
    <WindowOverlay onClose={onCancel}>
      <View style={styles.layer}>
        <View style={[styles.sheet, { paddingBottom: bottom }]}>
          <View style={styles.bar}>
            <BarButton text={cancelButtonTitle} color={colors.primaryDark} onPress={onCancel} />
            <BarButton
              text={confirmButtonTitle}
              color={colors.brandRed}
              disabled={!canConfirm}
              onPress={onConfirm}
            />
          </View>
          {!!title && (
            <Text accessibilityRole="header" style={styles.title}>
              {title}
            </Text>
          )}
          {children}
        </View>
        <Pressable style={styles.backdrop} accessible={false} tabIndex={-1} onPress={onCancel} />
      </View>
    </WindowOverlay>
  );
};

const styles = StyleSheet.create({
  // The first element in it gets the focus, which must not be the backdrop.
  layer: { flex: 1, flexDirection: 'column-reverse' },
  backdrop: { flex: 1, backgroundColor: colors.primaryDark, opacity: 0.5 },
  sheet: { backgroundColor: colors.primaryLight },
  bar: { flexDirection: 'row', justifyContent: 'space-between', backgroundColor: colors.warmTone },
  barButton: { minHeight: size(12), justifyContent: 'center', paddingHorizontal: size(4), flexShrink: 1 },
  barText: { fontFamily: fonts.SANS_SERIF, fontSize: 18 },
  title: {
    fontFamily: fonts.SANS_SERIF_MEDIUM,
    fontSize: 18,
    color: colors.brandRed,
    textAlign: 'center',
    padding: size(3),
    borderBottomWidth: 1,
    borderBottomColor: colors.lightTone,
  },
});
