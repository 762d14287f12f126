import { Animated, StyleSheet, View } from 'react-native';
import { maskSensitiveView } from '@/platform/sessionRecording';
import { colors } from '@/ui/theme/colors';
import type { Point } from '../geometry';
import { pointRadius, startPointRadius, xSpacing } from '../measures';
import { PointTypes, type Slot } from '../slots';

const LINE_WIDTH = 2;
const HALO_RADIUS = 11;

/** A dot's centre, from the top left; `from` is how far down it was on the axis before. */
type Dot = { index: number; x: number; y: number; from: number; slot?: Slot };

const glide = <Value extends number | string>(progress: Animated.Value, from: Value, to: Value) =>
  progress.interpolate({ inputRange: [0, 1], outputRange: [from, to] as number[] | string[] });

const isPredicted = ({ slot }: Dot) => slot?.type === PointTypes.PREDICTION;

/** A turned bar, not a path: only transforms can be left to the animation thread. */
const Stretch = ({ a, b, progress }: { a: Dot; b: Dot; progress: Animated.Value }) => {
  const across = b.x - a.x;
  const [dropBefore, drop] = [b.from - a.from, b.y - a.y];
  const length = Math.hypot(across, drop);
  const angleOf = (down: number) => `${Math.atan2(down, across)}rad`;
  const isGuessed = b.index - a.index > 1 || isPredicted(b);
  const transform = [
    { translateY: glide(progress, (a.from + b.from) / 2, (a.y + b.y) / 2) },
    { rotate: glide(progress, angleOf(dropBefore), angleOf(drop)) },
    { scaleX: glide(progress, Math.hypot(across, dropBefore) / length, 1) },
  ];
  return (
    <Animated.View
      style={[
        styles.stretch,
        isGuessed && styles.guessed,
        { left: (a.x + b.x - length) / 2, width: length, transform },
      ]}
    />
  );
};

const disc = (radius: number) => ({ width: 2 * radius, height: 2 * radius, borderRadius: radius });

const Marker = ({
  dot,
  isSelected,
  progress,
}: {
  dot: Dot;
  isSelected: boolean;
  progress: Animated.Value;
}) => {
  const { type, firstWeighIn } = dot.slot ?? {};
  const transform = [{ translateY: glide(progress, dot.from, dot.y) }];
  return (
    <Animated.View
      style={[styles.marker, isSelected && styles.halo, { left: dot.x - HALO_RADIUS, transform }]}
    >
      <View
        style={[
          styles.dot,
          firstWeighIn && styles.start,
          type === PointTypes.TARGET && styles.belowTarget,
          isPredicted(dot) && styles.predicted,
        ]}
      />
    </Animated.View>
  );
};

type Props = {
  /** Of the plot with its top margin. */
  height: number;
  slots: Slot[];
  points: Point[];
  prevPoints: Point[];
  /** From 0, on the axis before, to 1. */
  animatedVal: Animated.Value;
  /** The first and the last framed slot that are drawn. */
  near: [number, number];
  selectedIndex: number;
};

/** The weights and the line through them, paler where it crosses missed weeks or predicts. */
export const GraphPoints = ({
  height,
  slots,
  points,
  prevPoints,
  animatedVal,
  near: [first, last],
  selectedIndex,
}: Props) => {
  const floor = height - pointRadius;
  const dots = points.flatMap(({ x, y }, index): Dot[] =>
    y === null
      ? []
      : [
          {
            index,
            x: x + xSpacing / 2,
            y: floor - y,
            from: floor - (prevPoints[index]?.y ?? y),
            slot: slots[index],
          },
        ],
  );
  return (
    <View
      ref={maskSensitiveView}
      collapsable={false}
      style={[styles.plot, { height: height + HALO_RADIUS, marginBottom: -HALO_RADIUS }]}
    >
      {dots.map((b, position) => {
        const a = dots[position - 1];
        return (
          a &&
          b.index >= first &&
          a.index <= last && <Stretch key={b.index} a={a} b={b} progress={animatedVal} />
        );
      })}
      {dots
        .filter(({ index }) => index >= first && index <= last)
        .map((dot) => (
          <Marker key={dot.index} dot={dot} isSelected={dot.index === selectedIndex} progress={animatedVal} />
        ))}
    </View>
  );
};

const styles = StyleSheet.create({
  plot: { overflow: 'hidden', pointerEvents: 'none' },
  stretch: {
    position: 'absolute',
    top: -LINE_WIDTH / 2,
    height: LINE_WIDTH,
    backgroundColor: colors.brandRed,
  },
  guessed: { opacity: 0.3 },
  marker: {
    ...disc(HALO_RADIUS),
    position: 'absolute',
    top: -HALO_RADIUS,
    alignItems: 'center',
    justifyContent: 'center',
  },
  halo: { backgroundColor: colors.red200 },
  dot: { ...disc(pointRadius), backgroundColor: colors.brandRed },
  start: { ...disc(startPointRadius), backgroundColor: colors.darkTone },
  belowTarget: { backgroundColor: colors.orange400 },
  predicted: { backgroundColor: colors.warmTone, borderWidth: 1, borderColor: colors.brandRed },
});
