import type { ReactNode } from 'react';
import { StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { getMessage, hasMessage, type PlainMessageKey } from '@/messages/catalogue';
import { ActionButton, type ActionButtonProps } from '@/ui/buttons/ActionButton';
import { PageHeaderButtonType } from '@/ui/header/pageHeaderTypes';
import { KeyboardWrapper } from '@/ui/inputs/KeyboardWrapper';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';
import { BackHeader } from '../BackHeader';
import { WriteFailure } from '../WriteFailure';

const { baseStyle, colors, metrics } = appTheme;

/** The texts of one page type by their field; empty for those that it doesn't have. */
export const copyOf = (pageType: string) => (field: string) => {
  const key = `${pageType}.${field}`;
  return hasMessage(key) ? getMessage(key as PlainMessageKey) : '';
};

type Props = {
  header: string;
  title: string;
  paragraphs: string[];
  /** The last is the main one. */
  buttons: (ActionButtonProps & { text: string })[];
  failure?: PlainMessageKey;
  /** There is no way back. */
  isDone?: boolean;
  isUnderAlert?: boolean;
  children?: ReactNode;
};

/** The look that blocking, reporting and their results share. */
export const ModerationPage = ({
  header,
  title,
  paragraphs,
  buttons,
  failure,
  isDone,
  isUnderAlert,
  children,
}: Props) => {
  const { bottom } = useSafeAreaInsets();
  const { fontScale } = useWindowDimensions();
  return (
    <View aria-hidden={isUnderAlert || undefined} style={baseStyle.pageContainer}>
      <BackHeader
        text={header}
        leftButtonType={isDone ? PageHeaderButtonType.NONE : PageHeaderButtonType.BACK}
      />
      <KeyboardWrapper key={title}>
        {/* A keyboard scrolls only what it can reach. */}
        <View tabIndex={0} style={styles.body}>
          <Text accessibilityRole="header" accessibilityLiveRegion="polite" style={baseStyle.strong}>
            {title}
          </Text>
          {paragraphs.filter(Boolean).map((paragraph) => (
            <Text key={paragraph} style={baseStyle.primaryOriginal}>
              {paragraph}
            </Text>
          ))}
          {children}
        </View>
      </KeyboardWrapper>
      {failure && <WriteFailure id={failure} />}
      <View style={[styles.bar, { paddingBottom: bottom + size(3) }]}>
        {buttons.map((button, index) => (
          <ActionButton
            key={button.text}
            {...button}
            type={index === buttons.length - 1 ? 'primary' : 'secondary'}
            style={fontScale > 1 || metrics.isCompactDevice ? styles.byLabel : styles.button}
            backgroundStyle={styles.face}
          />
        ))}
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  body: { gap: size(4), padding: size(5) },
  bar: {
    flexDirection: 'row',
    gap: size(2),
    padding: size(3),
    borderTopWidth: 1,
    borderTopColor: colors.lightTone,
  },
  button: { flex: 1 },
  // On a small phone or with large text, half the bar is too narrow for the longer label.
  byLabel: { flexGrow: 1, flexShrink: 1 },
  face: { paddingHorizontal: size(1) },
});
