import { StyleSheet, View } from 'react-native';
import { appTheme } from '../theme/appTheme';
import { size } from '../theme/size';
import { renderSkeletonMultiples } from './renderSkeletonMultiples';
import { lineOf, skeletonStyles } from './skeletonStyles';

const { baseStyle, metrics } = appTheme;

export const TrendingSkeleton = () => (
  <View aria-hidden style={[skeletonStyles.tile, styles.tile]}>
    <View style={[skeletonStyles.picture, styles.picture]} />
    {renderSkeletonMultiples(styles.title, 2)}
    <View style={skeletonStyles.filler} />
    <View style={[skeletonStyles.divider, styles.divider]} />
    <View style={styles.footer}>
      <View style={skeletonStyles.footer} />
    </View>
  </View>
);

const styles = StyleSheet.create({
  tile: { width: metrics.recipeTileImageSize, marginBottom: size(4) },
  picture: { height: metrics.recipeTileImageSize },
  title: { ...lineOf(baseStyle.primaryOriginal), marginHorizontal: size(4), marginTop: size(4) },
  divider: { marginHorizontal: size(4), marginTop: size(5) },
  footer: { marginVertical: size(3), marginHorizontal: size(4) },
});
