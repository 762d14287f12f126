/*
 * Lays out a row of a title, an optional word for the state, and a `SwitchButton`. The row holds
 * no state either: `isActive` comes from the parent and presses go back through `onPress`.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, Text, type TextStyle, View } from 'react-native';
import { getMessage } from '@/messages/catalogue';
import { appTheme } from '../theme/appTheme';
import { size } from '../theme/size';
import { SwitchButton } from './SwitchButton';

const { baseStyle } = appTheme;

type SwitchItemProps = {
  title: ReactNode;
  /** The state in a word, beside the switch. */
  actionTitle?: ReactNode;
  /**
   * Left out, it counts as off: the default label is then the "public" one.
   */
  isActive?: boolean;
  onPress: () => void;
  disabled?: boolean;
  labelStyle?: StyleProp<TextStyle>;
  testID?: string;
  /** Without these two it is a button that says only whether it is private or public. */
  role?: 'button' | 'switch';
  accessibilityLabel?: string;
};

/**
 * What remains in `button` is spread after the defaults, so a given `role` or `accessibilityLabel`
 * replaces them.
 */
export const SwitchItem = ({ title, actionTitle, isActive, labelStyle, ...button }: SwitchItemProps) => (
  <View style={styles.row}>
    <Text style={[labelStyle ?? baseStyle.formalOriginal, styles.title]}>{title}</Text>
    {actionTitle ? (
      <Text aria-hidden style={styles.actionTitle}>
        {actionTitle}
      </Text>
    ) : null}
    <SwitchButton
      role="button"
      active={isActive}
      accessibilityLabel={getMessage(`privacyToggle.accessibility.${isActive ? 'private' : 'public'}`)}
      {...button}
    />
  </View>
);

/**
 * `title` takes the free width, which pushes the word and the switch to the end of the row.
 */
const styles = StyleSheet.create({
  row: { alignSelf: 'stretch', flexDirection: 'row', alignItems: 'center', gap: size(2) },
  title: { flex: 1 },
  actionTitle: { ...baseStyle.primaryFootnote, textAlign: 'right' },
});
