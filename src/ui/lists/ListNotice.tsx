import { StyleSheet, View } from 'react-native';
import type { PlainMessageKey } from '@/messages/catalogue';
import { LocaleText } from '../controls/LocaleText';
import { Icon } from '../icons/Icon';
import type { IconName } from '../icons/iconNames';
import { appTheme } from '../theme/appTheme';
import { size } from '../theme/size';

const { baseStyle, colors } = appTheme;

export type ListNoticeProps = { icon: IconName; iconColor?: string; text: PlainMessageKey };

/** Stands in for a list that can't be shown or has nothing to show. */
export const ListNotice = ({ icon, iconColor = colors.primaryDark, text }: ListNoticeProps) => (
  <View style={styles.notice}>
    <Icon name={icon} size={size(8)} color={iconColor} />
    <LocaleText id={text} style={styles.text} />
  </View>
);

const styles = StyleSheet.create({
  notice: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: size(4),
    margin: size(4),
    padding: size(5),
    borderRadius: appTheme.metrics.borderRadius,
    backgroundColor: colors.warmTone,
  },
  text: { ...baseStyle.body, flex: 1 },
});
