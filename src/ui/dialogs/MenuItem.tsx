import { type StyleProp, StyleSheet, Text, type TextStyle, type ViewStyle } from 'react-native';
import type { MessageKey } from '@/messages/catalogue';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { Button } from '../buttons/Button';
import { Icon } from '../icons/Icon';
import type { IconName } from '../icons/iconNames';
import { appTheme } from '../theme/appTheme';
import { size } from '../theme/size';

const { baseStyle, colors } = appTheme;

type LabelOf<Key> = Key extends `editMenu.labels.${infer Label}` ? Label : never;
export type MenuItemLabel = LabelOf<MessageKey>;

export type MenuItemProps = {
  label: MenuItemLabel;
  /** What the label's action is about, for labels that name it. */
  params?: string;
  icon?: IconName;
  onPress: () => void;
  disabled?: boolean;
  testID?: string;
  labelStyle?: StyleProp<TextStyle>;
  containerStyle?: StyleProp<ViewStyle>;
};

/** One row of an options menu. */
export const MenuItem = ({
  label,
  params,
  icon,
  onPress,
  disabled = false,
  testID,
  labelStyle,
  containerStyle,
}: MenuItemProps) => {
  const { getMessage } = useLocaleAndNavigation();
  const text = getMessage(`editMenu.labels.${label}` as MessageKey, { TYPE: params });
  return (
    <Button
      onPress={onPress}
      disabled={disabled}
      testID={testID}
      breadcrumbMessage={text}
      backgroundStyle={[styles.row, containerStyle]}
    >
      {icon && <Icon name={icon} size={18} color={disabled ? colors.midTone : colors.primaryDark} />}
      <Text style={[styles.label, labelStyle, disabled && styles.disabled]}>{text}</Text>
    </Button>
  );
};

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: size(3),
    minHeight: size(13),
    paddingHorizontal: size(4),
    paddingVertical: size(3),
    borderTopWidth: 1,
    borderTopColor: colors.lightTone,
  },
  label: { ...baseStyle.formalOriginal, flexShrink: 1 },
  disabled: { color: colors.midTone },
});
