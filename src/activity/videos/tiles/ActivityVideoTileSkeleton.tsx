import { StyleSheet, View } from 'react-native';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';

const { colors, metrics } = appTheme;

export const ActivityVideoTileSkeleton = () => (
  <View aria-hidden style={styles.tile}>
    <View style={styles.picture} />
    <View style={[styles.bar, styles.category]} />
    <View style={[styles.bar, styles.title]} />
    <View style={styles.bar} />
    <View style={styles.bar} />
    <View style={styles.bar} />
  </View>
);

const styles = StyleSheet.create({
  tile: {
    height: metrics.isCompactDevice ? size(120) : size(110),
    overflow: 'hidden',
    gap: size(4),
    marginVertical: size(2),
    marginHorizontal: size(4),
    borderWidth: 2,
    borderColor: colors.lightTone,
  },
  picture: { height: metrics.recipeTileImageSize, backgroundColor: colors.lightTone },
  bar: { height: size(5), marginHorizontal: size(3), backgroundColor: colors.lightTone },
  category: { width: '25%', height: size(4) },
  title: { width: '50%' },
});
