/*
 * Draws an opening with four marked corners and shades everything around it. The shade is a single
 * view whose very wide border is the dark part, so the opening needs no mask. The parent has to
 * clip what reaches beyond it.
 */
import { StyleSheet, View } from 'react-native';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';

/** Shows the member where to hold the barcode. */
export const ScanFrame = () => (
  <View style={styles.frame}>
    <View style={styles.shade} />
    <View style={[styles.corner, styles.topLeft]} />
    <View style={[styles.corner, styles.topRight]} />
    <View style={[styles.corner, styles.bottomLeft]} />
    <View style={[styles.corner, styles.bottomRight]} />
  </View>
);

const LINE = 4;
const RADIUS = size(4);
/** Wide enough to reach every edge of a screen. */
const SHADE = 1000;

/**
 * With an inset of -1000 the shade around a 300 by 250 frame measures 2300 by 2250, and its border
 * of 1000 leaves just the frame open. The inner corner is the outer radius less the border, (1000
 * + RADIUS) - 1000, which matches the corner marks.
 */
const styles = StyleSheet.create({
  frame: { width: 300, height: 250, maxWidth: '90%', maxHeight: '90%' },
  shade: {
    position: 'absolute',
    inset: -SHADE,
    borderWidth: SHADE,
    borderRadius: SHADE + RADIUS,
    borderColor: appTheme.colors.midTone24,
  },
  corner: {
    position: 'absolute',
    width: size(12),
    height: size(12),
    borderColor: appTheme.colors.primaryLight,
  },
  topLeft: { top: 0, left: 0, borderTopWidth: LINE, borderLeftWidth: LINE, borderTopLeftRadius: RADIUS },
  topRight: { top: 0, right: 0, borderTopWidth: LINE, borderRightWidth: LINE, borderTopRightRadius: RADIUS },
  bottomLeft: {
    bottom: 0,
    left: 0,
    borderBottomWidth: LINE,
    borderLeftWidth: LINE,
    borderBottomLeftRadius: RADIUS,
  },
  bottomRight: {
    bottom: 0,
    right: 0,
    borderBottomWidth: LINE,
    borderRightWidth: LINE,
    borderBottomRightRadius: RADIUS,
  },
});
