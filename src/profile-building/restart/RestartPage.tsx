import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { getMessage, type PlainMessageKey } from '@/messages/catalogue';
import { ActionButton } from '@/ui/buttons/ActionButton';
import { testIds } from '@/ui/testIds';
import { appTheme } from '@/ui/theme/appTheme';
import { column } from '@/ui/theme/column';
import { size } from '@/ui/theme/size';

const { baseStyle, colors, metrics } = appTheme;

/** A step's content, with its buttons at the foot of the screen or of the content, whichever is lower. */
export const RestartPage = ({
  children,
  foot,
  isCentred,
}: {
  children: ReactNode;
  foot: ReactNode;
  isCentred?: boolean;
}) => (
  <View style={[styles.page, { paddingBottom: size(6) + useSafeAreaInsets().bottom }]}>
    <View style={[styles.content, isCentred && styles.centred]}>{children}</View>
    <View style={styles.foot}>{foot}</View>
  </View>
);

type NextButtonProps = {
  text: PlainMessageKey;
  onPress: () => unknown;
  disabled?: boolean;
  isRunning?: boolean;
};

export const NextButton = ({ text, ...button }: NextButtonProps) => (
  <ActionButton
    {...button}
    type="primary"
    text={getMessage(text)}
    textStyle={restartStyles.centred}
    testID={testIds.RESTART_JOURNEY_NEXT_BUTTON}
  />
);

export const restartStyles = StyleSheet.create({
  title: metrics.isCompactDevice ? { ...baseStyle.strong, fontSize: size(5) } : baseStyle.strong,
  section: baseStyle.details,
  text: baseStyle.primaryOriginal,
  bold: baseStyle.primaryOriginalBold,
  italic: baseStyle.primaryOriginalItalic,
  red: { color: colors.brandRed },
  centred: { textAlign: 'center' },
});

const styles = StyleSheet.create({
  page: { ...column, flexGrow: 1, gap: size(6), paddingTop: size(6), paddingHorizontal: size(5) },
  content: { flexGrow: 1, gap: size(4) },
  centred: { alignItems: 'center', justifyContent: 'center' },
  foot: { gap: size(4), paddingHorizontal: metrics.isCompactDevice ? 0 : size(3) },
});
