import { StyleSheet, View } from 'react-native';
import { screenIds } from '@/config/screenIds';
import { columnStyle } from '../lists/columnStyle';
import { appTheme } from '../theme/appTheme';
import { size } from '../theme/size';
import { renderSkeletonMultiples } from './renderSkeletonMultiples';
import { lineOf, skeletonStyles } from './skeletonStyles';

const { baseStyle, metrics } = appTheme;

export const ColumnSkeleton = ({ index, pageId }: { index: number; pageId?: string }) => (
  <View aria-hidden style={[skeletonStyles.tile, columnStyle(index)]}>
    <View
      style={[skeletonStyles.picture, pageId === screenIds.SUCCESS_STORIES ? styles.portrait : styles.square]}
    />
    {renderSkeletonMultiples(styles.title, 2)}
    <View style={skeletonStyles.filler} />
    <View style={[skeletonStyles.divider, styles.divider]} />
    <View style={styles.footer}>
      <View style={skeletonStyles.footer} />
    </View>
  </View>
);

const styles = StyleSheet.create({
  portrait: { height: metrics.successTileImageHeight },
  square: { height: metrics.recipeTileImageSize },
  title: { ...lineOf(baseStyle.formalLight), marginHorizontal: size(3), marginTop: size(4) },
  divider: { marginHorizontal: size(3), marginTop: size(6) },
  footer: { marginVertical: size(3), marginHorizontal: size(2) },
});
