import { StyleSheet, View } from 'react-native';
import { colors } from '@/ui/theme/colors';
import { size } from '@/ui/theme/size';

export const Separator = () => <View style={styles.rule} />;

const styles = StyleSheet.create({
  rule: { marginVertical: size(2), borderTopWidth: 1, borderTopColor: colors.lightTone },
});
