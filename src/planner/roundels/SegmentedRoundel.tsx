/*
 * Draws a ring of equal arcs, with a thin track for each slot and a coloured fill on top where
 * there is something to show. One shared value, `filled`, counts from 0 to the number of fills,
 * and each `Fill` reads its own part of that count, which makes them run in sequence off a single
 * animation. The geometry comes from `arcs`, computed once for the track width and once for the
 * fill width.
 */
import { useEffect } from 'react';
import Animated, {
  Easing,
  type SharedValue,
  useAnimatedProps,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { Path, Svg } from 'react-native-svg';
import { appTheme } from '@/ui/theme/appTheme';
import { type Arc, clamp, createArcPath, createSegmentArcPaths, getArcInsetDegrees } from './arcs';

const { colors } = appTheme;
const AnimatedPath = Animated.createAnimatedComponent(Path);

export type SegmentSpec = { color: string; fraction: number };

export type SegmentedRoundelProps = {
  diameter: number;
  strokeWidth: number;
  /** From twelve o'clock on; an empty slot shows its track only. */
  segments: (SegmentSpec | undefined)[];
  /** After every segment. */
  gapDeg: number;
};

const MS_PER_SEGMENT = 900;

type FillProps = SegmentSpec & {
  arc: Arc;
  /** How many segments are filled before this one. */
  position: number;
  /**
   * The running count shared by the fills; 1.5 means the first is complete and the second is
   * halfway.
   */
  filled: SharedValue<number>;
  centre: number;
  radius: number;
  strokeWidth: number;
};

const Fill = ({ color, fraction, arc, position, filled, centre, radius, strokeWidth }: FillProps) => {
  // The end point of this fill: a fraction of 0.5 stops halfway along the slot.
  const sweep = arc.sweep * clamp(fraction, 0, 1);
  // With `filled` at 1.5, position 0 clamps to 1 and is fully drawn, position 1 gives 0.5, and
  // position 2 clamps to 0 and yields an empty path.
  const animatedProps = useAnimatedProps(() => ({
    d: createArcPath(centre, radius, arc.start, sweep * clamp(filled.get() - position, 0, 1)),
  }));
  return (
    <AnimatedPath
      animatedProps={animatedProps}
      stroke={color}
      strokeWidth={strokeWidth}
      strokeLinecap="round"
      fill="none"
    />
  );
};

/** A ring of equal segments that fill one after another. */
export const SegmentedRoundel = ({ diameter, strokeWidth, segments, gapDeg }: SegmentedRoundelProps) => {
  const centre = diameter / 2;
  const radius = (diameter - strokeWidth) / 2;
  const trackWidth = Math.max(1, strokeWidth - 3);
  // The inset depends on the stroke width, so the caps of the thin track and the thick fill end at
  // the same angle. Counting at least one segment avoids dividing by zero and leaves a track when
  // the list is empty.
  const arcsFor = (width: number) =>
    createSegmentArcPaths(Math.max(1, segments.length), gapDeg, getArcInsetDegrees(width, radius));

  const fillArcs = arcsFor(strokeWidth);
  // The arc is looked up by slot before empty slots are dropped, so a fill keeps its place on the
  // ring while its later `position` counts drawn fills alone. An empty slot therefore causes no
  // pause in the sequence.
  const fills = segments.flatMap((segment, index) => {
    const arc = fillArcs[index];
    return segment && arc && segment.fraction > 0 ? [{ ...segment, arc }] : [];
  });

  const filled = useSharedValue(0);
  const count = fills.length;
  // Replays when the number of fills changes; a new fraction or colour by itself doesn't restart
  // it. Three fills take 2700 ms, eased over the whole run and not per segment.
  useEffect(() => {
    filled.set(0);
    if (count === 0) return;
    const easing = Easing.out(Easing.quad);
    filled.set(withTiming(count, { duration: MS_PER_SEGMENT * count, easing }));
  }, [count, filled]);

  // Starts lie 360 / count degrees apart, so they are distinct and can serve as keys.
  return (
    <Svg width={diameter} height={diameter}>
      {arcsFor(trackWidth).map(({ start, sweep }) => (
        <Path
          key={start}
          d={createArcPath(centre, radius, start, sweep)}
          stroke={colors.lightTone}
          strokeWidth={trackWidth}
          strokeLinecap="round"
          fill="none"
        />
      ))}
      {fills.map((fill, position) => (
        <Fill
          key={fill.arc.start}
          {...fill}
          position={position}
          filled={filled}
          centre={centre}
          radius={radius}
          strokeWidth={strokeWidth}
        />
      ))}
    </Svg>
  );
};
