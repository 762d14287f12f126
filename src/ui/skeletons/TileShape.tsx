/*
 * Holds the grey tile that ColumnSkeleton and TrendingSkeleton share. They pass in the outer
 * style, picture height, title style and inset; the order and colours of the parts are fixed here.
 */
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { appTheme } from '../theme/appTheme';
import { size } from '../theme/size';
import { renderSkeletonMultiples } from './renderSkeletonMultiples';
import { lineOf } from './skeletonStyles';

const { baseStyle, colors } = appTheme;

type TileShapeProps = {
  style: StyleProp<ViewStyle>;
  pictureHeight: number;
  /**
   * Only its lineHeight is used, as the height of each title bar.
   */
  titleStyle: TextStyle;
  /** Of all that stands under the picture. */
  inset: number;
};

/** A tile of half a screen's width, in grey: picture, two lines of title, and the bookmark's bar. */
export const TileShape = ({ style, pictureHeight, titleStyle, inset }: TileShapeProps) => (
  <View aria-hidden style={[styles.tile, style]}>
    <View style={[styles.picture, { height: pictureHeight }]} />
    <View style={[styles.texts, { marginHorizontal: inset }]}>
      {renderSkeletonMultiples({ ...lineOf(titleStyle), marginTop: size(4) }, 2)}
      <View style={styles.filler} />
      <View style={styles.divider} />
      <View style={styles.footer} />
    </View>
  </View>
);

/**
 * In a tile made taller than its content, texts and filler both grow, which pushes the divider and
 * footer to the bottom edge. The filler's minimum height keeps a gap otherwise.
 */
const styles = StyleSheet.create({
  tile: { borderRadius: size(1), overflow: 'hidden', backgroundColor: colors.primaryLight },
  picture: { backgroundColor: colors.lightTone },
  texts: { flexGrow: 1 },
  filler: { flexGrow: 1, minHeight: size(6) },
  divider: { height: 1, backgroundColor: colors.lightTone },
  footer: { ...lineOf(baseStyle.formalOriginal), width: '70%', marginVertical: size(4) },
});
