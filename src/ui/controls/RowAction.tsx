/*
 * Draws the action of a sliding row as an icon with an optional label, and offers that same
 * drawing as a pressable button while a screen reader is on. The button form passes its props on
 * to the plain form, so the two look alike; only `onPress` stays with the button. Without a config
 * both fall back to removal.
 */
import { StyleSheet, Text, View } from 'react-native';
import { getMessage, type PlainMessageKey } from '@/messages/catalogue';
import { useScreenReaderEnabled } from '@/platform/accessibility/useScreenReaderEnabled';
import { Button } from '../buttons/Button';
import { Icon } from '../icons/Icon';
import { type IconName, iconNames } from '../icons/iconNames';
import { appTheme } from '../theme/appTheme';
import { size } from '../theme/size';

const { baseStyle, colors } = appTheme;

/**
 * Without `minWidth` the width depends on the stacking; without `iconSize` the choice is left to
 * `Icon`.
 */
export type ActionConfig = { icon: IconName; text: PlainMessageKey; minWidth?: number; iconSize?: number };

const removeAction: ActionConfig = { icon: iconNames.TRASH, text: 'general.cta.remove' };

export type RowActionProps = { actionConfig?: ActionConfig; stackVertically?: boolean };

/** What lies under a row that slides. */
export const RowAction = ({ actionConfig, stackVertically }: RowActionProps) => {
  // The width default fills in only for undefined, so a config's own `minWidth` wins in both
  // layouts. The label below tests the `actionConfig` prop and not this fallback, so the default
  // removal shows its icon alone.
  const { icon, iconSize, minWidth = stackVertically ? size(20) : size(25) } = actionConfig ?? removeAction;
  return (
    <View style={[styles.action, stackVertically && styles.stacked, { minWidth }]}>
      <Icon name={icon} size={iconSize} color={colors.primaryLight} />
      {actionConfig && (
        <Text style={[styles.label, stackVertically && styles.smallLabel]}>
          {getMessage(actionConfig.text)}
        </Text>
      )}
    </View>
  );
};

/** With a screen reader on, a swipe moves its focus: the action stands beside the row instead. */
export const SpokenRowAction = ({ onPress, ...action }: RowActionProps & { onPress: () => void }) =>
  useScreenReaderEnabled() && (
    <Button onPress={onPress} style={styles.button}>
      <RowAction {...action} />
    </Button>
  );

/**
 * `stacked` comes after `action` in the style list, so its column direction replaces the row; the
 * gap between icon and label is then `rowGap`.
 */
const styles = StyleSheet.create({
  action: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    columnGap: size(2),
    paddingHorizontal: size(2),
  },
  stacked: { flexDirection: 'column', rowGap: size(1), paddingVertical: size(1) },
  label: { ...baseStyle.primaryFootnote, color: colors.primaryLight, userSelect: 'none' },
  smallLabel: { fontSize: 11, lineHeight: 13, textAlign: 'center' },
  button: { justifyContent: 'center', backgroundColor: colors.brandRed },
});
