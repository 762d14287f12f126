import { type DimensionValue, StyleSheet, View } from 'react-native';
import { renderSkeletonMultiples } from '@/ui/skeletons/renderSkeletonMultiples';
import { lineOf } from '@/ui/skeletons/skeletonStyles';
import { appTheme } from '@/ui/theme/appTheme';
import { circle } from '@/ui/theme/circle';
import { size } from '@/ui/theme/size';

const { baseStyle, colors, metrics } = appTheme;

const bars = (width: DimensionValue, count = 1) =>
  renderSkeletonMultiples({ ...lineOf(baseStyle.primaryFootnote), width }, count);

const AvatarSkeleton = () => (
  <View style={styles.author}>
    <View style={styles.avatar} />
    <View style={styles.lines}>
      {bars('35%')}
      {bars('70%')}
    </View>
  </View>
);

export const PostSkeleton = () => (
  <View aria-hidden style={styles.page}>
    <AvatarSkeleton />
    {bars('70%')}
    {bars('40%', 2)}
    {bars('80%', 3)}
    {bars('30%')}
  </View>
);

const styles = StyleSheet.create({
  page: { gap: size(3), padding: size(4) },
  author: { flexDirection: 'row', alignItems: 'center', gap: size(3), marginBottom: size(3) },
  avatar: { ...circle(metrics.avatarImageSize), backgroundColor: colors.lightTone },
  lines: { flex: 1, gap: size(1) },
});
