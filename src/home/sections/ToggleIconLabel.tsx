import { type StyleProp, StyleSheet, Text, type TextStyle } from 'react-native';
import type { MessageKey } from '@/messages/catalogue';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { Button, type PressableProps } from '@/ui/buttons/Button';
import { Icon } from '@/ui/icons/Icon';
import { iconNames } from '@/ui/icons/iconNames';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';

const { baseStyle, colors } = appTheme;

type ToggleIconLabelProps = PressableProps & {
  isActive: boolean;
  activeMessage: MessageKey;
  inactiveMessage: MessageKey;
  textStyle?: StyleProp<TextStyle>;
};

export const ToggleIconLabel = ({
  isActive,
  activeMessage,
  inactiveMessage,
  textStyle,
  ...button
}: ToggleIconLabelProps) => {
  const { getMessage } = useLocaleAndNavigation();
  return (
    <Button
      {...button}
      isRepeatable
      accessibilityRole="link"
      accessibilityState={{ expanded: isActive }}
      backgroundStyle={styles.row}
    >
      <Text style={[styles.text, textStyle]}>{getMessage(isActive ? activeMessage : inactiveMessage)}</Text>
      <Icon name={isActive ? iconNames.ARROW_UP : iconNames.ARROW_DOWN} size={size(4)} color={colors.brand} />
    </Button>
  );
};

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: size(2),
    minHeight: size(11),
  },
  text: { ...baseStyle.formal, color: colors.brand },
});
