import { StyleSheet, View } from 'react-native';
import { circle } from '@/ui/theme/circle';
import { colors } from '@/ui/theme/colors';
import { size } from '@/ui/theme/size';

export const BookmarkSkeleton = () => (
  <View aria-hidden style={styles.row}>
    <View style={styles.icon} />
    <View style={styles.lines}>
      <View style={styles.line} />
      <View style={styles.line} />
    </View>
    <View style={styles.end}>
      <View style={styles.disc} />
      <View style={styles.caption} />
    </View>
  </View>
);

const shape = { backgroundColor: colors.lightTone };

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: size(4),
    height: size(30),
    paddingHorizontal: size(4),
    borderBottomWidth: 1,
    borderColor: colors.lightTone,
  },
  icon: { ...shape, width: size(7), height: size(7), borderRadius: size(1) },
  lines: { flex: 1, gap: size(2) },
  line: { ...shape, width: size(40), height: size(4) },
  end: { gap: size(2) },
  disc: { ...shape, ...circle(size(12)) },
  caption: { ...shape, width: size(12), height: size(5) },
});
