/*
 * Holds the place of a feature panel with plain bars, hidden from screen readers.
 */
import { StyleSheet, View } from 'react-native';
import { colors } from '@/ui/theme/colors';
import { size } from '@/ui/theme/size';

export const FeatureTileSkeleton = () => (
  <View aria-hidden style={styles.box}>
    <View style={[styles.bar, styles.title]} />
    <View style={styles.bar} />
    <View style={styles.bar} />
    <View style={styles.bar} />
    <View style={styles.bar} />
    <View style={[styles.bar, styles.button]} />
  </View>
);

/**
 * The height equals the minHeight of the panel in FeatureBlockTile, so keep the two in step. The
 * title and button styles follow bar in their arrays and override its width alone.
 */
const styles = StyleSheet.create({
  box: {
    height: size(58),
    justifyContent: 'space-between',
    margin: size(4),
    padding: size(4),
    borderWidth: 2,
    borderColor: colors.lightTone,
  },
  bar: { width: size(50), height: size(6), backgroundColor: colors.lightTone },
  title: { width: size(38) },
  button: { width: size(25) },
});
