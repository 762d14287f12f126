/*
 * Draws a community card in grey while there is no content to show: a round avatar beside a name,
 * two lines of title and two counts below. The bars that stand for titles and counts take their
 * height from the text styles through lineOf.
 */
import { StyleSheet, View } from 'react-native';
import { appTheme } from '../theme/appTheme';
import { cardShadow } from '../theme/cardShadow';
import { circle } from '../theme/circle';
import { size } from '../theme/size';
import { renderSkeletonMultiples } from './renderSkeletonMultiples';
import { lineOf } from './skeletonStyles';

const { baseStyle, colors, metrics } = appTheme;

/**
 * Hidden from screen readers, as grey bars have nothing to read out. The styles below are read on
 * rendering, when the module has long been evaluated.
 */
export const CommunitySkeleton = () => (
  <View aria-hidden style={styles.card}>
    <View style={styles.header}>
      <View style={styles.avatar} />
      <View style={styles.name} />
    </View>
    <View style={styles.title} />
    <View style={[styles.title, styles.secondTitle]} />
    <View style={styles.footer}>{renderSkeletonMultiples(styles.count, 2)}</View>
  </View>
);

const styles = StyleSheet.create({
  card: {
    ...cardShadow,
    marginHorizontal: size(4),
    marginBottom: size(6),
    padding: size(6),
    borderRadius: size(1),
    backgroundColor: colors.primaryLight,
  },
  header: { flexDirection: 'row', alignItems: 'center', gap: size(4), marginBottom: size(4) },
  avatar: { ...circle(metrics.avatarImageSize), backgroundColor: colors.lightTone },
  name: { width: '40%', height: size(4), backgroundColor: colors.lightTone },
  title: { ...lineOf(baseStyle.strong), width: '80%' },
  secondTitle: { width: '50%', marginTop: size(2) },
  footer: { flexDirection: 'row', justifyContent: 'space-between', marginTop: size(6) },
  count: { ...lineOf(baseStyle.formalOriginal), width: '30%' },
});
