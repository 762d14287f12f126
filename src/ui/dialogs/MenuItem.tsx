import { type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import type { MessageKey } from '@/messages/catalogue';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { IconLabelButton } from '../buttons/IconLabelButton';
import type { IconName } from '../icons/iconNames';
import { appTheme } from '../theme/appTheme';
import { size } from '../theme/size';

const { baseStyle, colors } = appTheme;

type LabelOf<Key> = Key extends `editMenu.labels.${infer Label}` ? Label : never;
export type MenuItemLabel = LabelOf<MessageKey>;

type MenuItemProps = {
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
export const MenuItem = ({ label, params, labelStyle, containerStyle, ...row }: MenuItemProps) => {
  const { getMessage } = useLocaleAndNavigation();
  const text = getMessage(`editMenu.labels.${label}` as MessageKey, { TYPE: params });
  return (
    <IconLabelButton
      {...row}
      label={text}
      iconSize={18}
      labelStyle={[baseStyle.formalOriginal, labelStyle]}
      containerStyle={[styles.row, containerStyle]}
    />
  );
};

const styles = StyleSheet.create({
  row: {
    columnGap: size(3),
    minHeight: size(13),
    paddingLeft: size(4),
    paddingRight: size(4),
    paddingVertical: size(3),
    borderTopWidth: 1,
    borderTopColor: colors.lightTone,
  },
});
