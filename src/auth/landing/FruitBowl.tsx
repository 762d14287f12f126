import { Image, StyleSheet, useWindowDimensions, View } from 'react-native';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';

const { colors, images } = appTheme;

/** Of the picture's middle third, which holds the fruit; the rest is table and wall. */
const HEIGHT_PER_WIDTH = 700 / 860;

/** Takes the room that lettering and buttons leave, so that neither ever lies on it. */
export const FruitBowl = () => {
  const { width } = useWindowDimensions();
  return (
    <>
      <View style={styles.wall} />
      <View style={[styles.bowl, { maxHeight: width * HEIGHT_PER_WIDTH }]}>
        <Image source={images.loginBowl} resizeMode="cover" style={styles.picture} />
      </View>
      <View style={styles.table} />
    </>
  );
};

const styles = StyleSheet.create({
  wall: { flexGrow: 1, minHeight: size(3) },
  // Before wall and table grow, it reaches its full height; a scroll view's content never shrinks.
  bowl: { flexGrow: 1000, minHeight: size(24) },
  picture: { position: 'absolute', width: '100%', height: '100%' },
  // Overlaps its neighbours, or a seam shows where they end between two pixels.
  table: { flexGrow: 1, minHeight: size(3), marginVertical: -1, backgroundColor: colors.blush },
});
