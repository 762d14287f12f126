import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { type Adjustable, adjustableProps } from '@/platform/accessibility/adjustable';
import { animate } from '@/platform/display/animate';
import { circle } from '@/ui/theme/circle';
import { colors } from '@/ui/theme/colors';
import { size } from '@/ui/theme/size';
import { lineXPadding, type Measures, xSpacing } from '../measures';

const MOVE_MS = 300;

/** The left edge of a column. */
export const getLinePos = (column: number) => lineXPadding + xSpacing * column;

type Props = { selectionPos: number; measures: Measures; control: Adjustable };

/** Stays in its column while the weeks pass under it. To a keyboard and a screen reader it is a slider. */
export const SelectionLine = ({ selectionPos, measures: { circleRadius, xAxisHeight }, control }: Props) => {
  const [translateX] = useState(() => new Animated.Value(getLinePos(selectionPos)));
  useEffect(() => animate(translateX, getLinePos(selectionPos), MOVE_MS), [translateX, selectionPos]);
  return (
    <Animated.View
      {...adjustableProps(control)}
      style={[styles.column, { paddingBottom: xAxisHeight / 2 - circleRadius, transform: [{ translateX }] }]}
    >
      <View style={styles.line} />
      <View style={[circle(2 * circleRadius), styles.ring]} />
    </Animated.View>
  );
};

const styles = StyleSheet.create({
  column: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    width: xSpacing,
    alignItems: 'center',
    borderRadius: size(3),
    outlineColor: colors.red300,
  },
  line: { flex: 1, width: 1, backgroundColor: colors.red300 },
  ring: { borderWidth: 1, borderColor: colors.brandRed, backgroundColor: colors.primaryLight },
});
