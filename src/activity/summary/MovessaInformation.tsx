import { StyleSheet, Text, View } from 'react-native';
import { Icon } from '@/ui/icons/Icon';
import { iconNames } from '@/ui/icons/iconNames';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';

const { baseStyle, colors, metrics } = appTheme;

/** A hint. */
export const MovessaInformation = ({ text }: { text: string }) => (
  <View style={styles.line}>
    <Icon name={iconNames.LIGHTBULB} size={metrics.iconSize} color={colors.primaryDark} style={styles.icon} />
    <Text style={styles.text}>{text}</Text>
  </View>
);

const styles = StyleSheet.create({
  line: { flexDirection: 'row', gap: size(3), padding: size(4) },
  icon: { marginTop: 2 },
  text: { ...baseStyle.primaryOriginal, flex: 1 },
});
