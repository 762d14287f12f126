/*
 * Draws a single ring whose arc sweeps clockwise from twelve o'clock. One shared value, `reached`,
 * holds the degrees shown so far; an effect animates it whenever `progress` changes, and the solid
 * arc, the gradient tip and the gradient's end points are all computed from it, so they stay
 * together without a React render per frame.
 */
import { useEffect, useId } from 'react';
import Animated, {
  Easing,
  useAnimatedProps,
  useSharedValue,
  withDelay,
  withTiming,
} from 'react-native-reanimated';
import { Circle, Defs, LinearGradient, Path, Stop, Svg } from 'react-native-svg';
import { appTheme } from '@/ui/theme/appTheme';
import { clamp, createArcPath, pointAt, TWELVE_O_CLOCK } from './arcs';

const { colors } = appTheme;
const AnimatedPath = Animated.createAnimatedComponent(Path);
const AnimatedGradient = Animated.createAnimatedComponent(LinearGradient);

export type ProgressRoundelProps = {
  diameter: number;
  strokeWidth: number;
  /** In percent; beyond 100 the ring stays full. */
  progress: number;
  color: string;
  /** At the leading end. */
  gradientTipColor: string;
  /** In degrees. */
  gradientTipLength: number;
};

const START_DELAY = 50;
const MS_PER_QUARTER = 900;

/** A ring that fills from empty to each new progress. */
export const ProgressRoundel = ({
  diameter,
  strokeWidth,
  progress,
  color,
  gradientTipColor,
  gradientTipLength,
}: ProgressRoundelProps) => {
  const centre = diameter / 2;
  // A stroke is centred on its path, so half of it is taken off to keep it inside the drawing: 78
  // wide with a stroke of 7.5 gives 35.25.
  const radius = (diameter - strokeWidth) / 2;
  // Several rings can be on screen at once, and each needs a gradient id of its own to refer to.
  const gradientId = useId();

  const reached = useSharedValue(0);
  // Larger values take longer, with 900 ms as the least: 10 percent takes 900 ms, 50 percent takes
  // 1800 ms to reach 180 degrees. The target isn't capped here, so 150 percent runs on to 540
  // degrees; the limit of 360 is applied where the paths are made.
  useEffect(() => {
    const duration = MS_PER_QUARTER * Math.max(1, progress / 25);
    const degrees = progress * 3.6;
    // Going back to 0 first makes the ring play from empty instead of moving on from the old
    // value.
    reached.set(0);
    reached.set(withDelay(START_DELAY, withTiming(degrees, { duration, easing: Easing.out(Easing.cubic) })));
  }, [progress, reached]);

  // Runs as a worklet, which is why the helpers from `arcs` carry the `'worklet'` directive.
  const arc = useAnimatedProps(() => ({
    d: createArcPath(centre, radius, TWELVE_O_CLOCK, clamp(reached.get(), 0, 360)),
  }));
  // Covers the last `gradientTipLength` degrees of the arc. With 35, it spans 0 to 20 when 20 is
  // reached and 55 to 90 when 90 is reached. Past 360 its end stays put while its start moves on,
  // so it shrinks away by 395.
  const tip = useAnimatedProps(() => {
    const start = Math.max(0, reached.get() - gradientTipLength);
    return {
      d: createArcPath(centre, radius, TWELVE_O_CLOCK + start, Math.min(reached.get(), 360) - start),
    };
  });
  // The gradient runs in a straight line between the two ends of the tip, in the drawing's own
  // coordinates, so it has to be moved along with the arc.
  const gradient = useAnimatedProps(() => {
    const start = Math.max(0, reached.get() - gradientTipLength);
    const from = pointAt(centre, radius, TWELVE_O_CLOCK + start);
    const to = pointAt(centre, radius, TWELVE_O_CLOCK + reached.get());
    return { x1: from.x, y1: from.y, x2: to.x, y2: to.y };
  });

  const stroke = { strokeWidth, strokeLinecap: 'round', fill: 'none' } as const;
  return (
    <Svg width={diameter} height={diameter}>
      <Defs>
        <AnimatedGradient id={gradientId} gradientUnits="userSpaceOnUse" animatedProps={gradient}>
          <Stop offset={0} stopColor={color} />
          <Stop offset={1} stopColor={gradientTipColor} />
        </AnimatedGradient>
      </Defs>
      <Circle
        cx={centre}
        cy={centre}
        r={radius}
        stroke={colors.lightTone}
        strokeWidth={Math.max(1, strokeWidth - 3)}
        fill="none"
      />
      <AnimatedPath animatedProps={arc} stroke={color} {...stroke} />
      <AnimatedPath animatedProps={tip} stroke={`url(#${gradientId})`} {...stroke} />
    </Svg>
  );
};
