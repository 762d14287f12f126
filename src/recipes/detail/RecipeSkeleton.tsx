/*
 * Stands in for a recipe while there is none to show, with a spinner where the photo goes and grey
 * shapes for the title, facts and text. The photo's box comes from the same hook module as the
 * real image.
 */
import { StyleSheet, View } from 'react-native';
import { ActivityIndicator } from '@/platform/display/ActivityIndicator';
import { lineOf } from '@/ui/skeletons/skeletonStyles';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';
import { usePhotoBox } from './ResponsiveImage';

const { baseStyle, colors } = appTheme;

/**
 * The hook is called inside the JSX, but on every render and without a condition, so the rules of
 * hooks hold. Keep it out of any branch.
 */
export const RecipeSkeleton = () => (
  <>
    <View style={[styles.photo, usePhotoBox()]}>
      <ActivityIndicator color={colors.darkTone} />
    </View>
    <View style={styles.texts}>
      <View style={styles.title} />
      <View style={styles.row}>
        <View style={styles.icon} />
        <View style={styles.fact} />
        <View style={styles.icon} />
        <View style={styles.fact} />
      </View>
      <View style={styles.information} />
    </View>
  </>
);

/**
 * Each line takes its shape from the text style passed to lineOf; the width comes after the
 * spread, so it has the last word.
 */
const styles = StyleSheet.create({
  photo: { justifyContent: 'center', backgroundColor: colors.lightTone },
  texts: { padding: size(4), gap: size(4) },
  title: { ...lineOf(baseStyle.strong), width: '70%' },
  row: { flexDirection: 'row', alignItems: 'center', gap: size(3) },
  icon: { width: size(7), height: size(7), borderRadius: size(7), backgroundColor: colors.lightTone },
  fact: { ...lineOf(baseStyle.formalLight), width: '20%' },
  information: { ...lineOf(baseStyle.formal), width: '30%' },
});
