import {
  type ReactNode,
  type Ref,
  type RefObject,
  useEffect,
  useImperativeHandle,
  useRef,
  useState,
} from 'react';
import { Animated, PanResponder, Platform, StyleSheet, View, type ViewStyle } from 'react-native';
import { animate } from '@/platform/display/animate';
import { Icon } from '../icons/Icon';
import { iconNames } from '../icons/iconNames';
import { appTheme } from '../theme/appTheme';
import { size } from '../theme/size';

const { colors, metrics } = appTheme;

export type RemovableRowHandle = { triggerRemoval: () => void };

export type RemovableRowProps = {
  ref?: Ref<RemovableRowHandle>;
  children: ReactNode;
  /** A slide was completed. With `requiresConfirmation` the row then waits for `triggerRemoval`. */
  onRemove?: () => void;
  /** The row has left. A row that is still there once the result has settled comes back. */
  onAnimationComplete: () => unknown;
  requiresConfirmation?: boolean;
};

const DRAG_START = 10;
const FAR_ENOUGH = 80;
const FAST_ENOUGH = 0.6;
const LEAVE_TIME = 200;
const CLOSE_TIME = 150;

/** Tells of a removal's end, once. */
const finish = (removal: RefObject<(() => unknown) | undefined>) => {
  const tell = removal.current;
  removal.current = undefined;
  return tell?.();
};

/** A row that can be slid aside to remove it. */
export const RemovableRow = ({
  ref,
  children,
  onRemove,
  onAnimationComplete,
  requiresConfirmation = false,
}: RemovableRowProps) => {
  const [offset] = useState(() => new Animated.Value(0));
  const [isMoving, setIsMoving] = useState(false);
  /** The height of the gap that the row has left. */
  const [gap, setGap] = useState<Animated.Value>();
  const frame = useRef<View>(null);
  const removal = useRef<() => unknown>(undefined);
  // A row whose list goes away while it is leaving is removed all the same.
  useEffect(() => () => void finish(removal), []);

  const settle = () => animate(offset, 0, LEAVE_TIME, () => setIsMoving(false));

  const leave = () => {
    if (removal.current) return;
    removal.current = onAnimationComplete;
    setIsMoving(true);
    animate(offset, -metrics.screenWidth, LEAVE_TIME, () =>
      frame.current?.measure((_x, _y, _width, height) => {
        const closing = new Animated.Value(height);
        setGap(closing);
        Animated.timing(closing, { toValue: 0, duration: CLOSE_TIME, useNativeDriver: false }).start(
          async () => {
            await finish(removal);
            offset.setValue(0);
            setGap(undefined);
            setIsMoving(false);
          },
        );
      }),
    );
  };
  useImperativeHandle(ref, () => ({ triggerRemoval: leave }));

  const latest = useRef({ leave, onRemove });
  useEffect(() => {
    latest.current = { leave, onRemove };
  });
  // One responder for good: a new one would lose the drag that is under way.
  const [drag] = useState(() =>
    PanResponder.create({
      onMoveShouldSetPanResponder: (_event, { dx, dy }) => dx < -DRAG_START && -dx > 2 * Math.abs(dy),
      onPanResponderGrant: () => setIsMoving(true),
      onPanResponderMove: (_event, { dx }) => offset.setValue(Math.min(0, dx)),
      onPanResponderRelease: (_event, { dx, vx }) => {
        const isComplete = dx < -FAR_ENOUGH || (dx < 0 && vx < -FAST_ENOUGH);
        if (isComplete && !requiresConfirmation) return latest.current.leave();
        settle();
        if (isComplete) latest.current.onRemove?.();
      },
      onPanResponderTerminate: settle,
      onPanResponderTerminationRequest: () => false,
    }),
  );

  // Every row pays for its animated views and measurements, so the frame moves only when it must.
  const Frame = gap ? Animated.View : View;
  return (
    <Frame ref={frame} style={[styles.frame, gap && { height: gap }]}>
      {isMoving && (
        <View aria-hidden style={styles.removeArea}>
          <Icon name={iconNames.TRASH} size={size(5)} color={colors.primaryLight} />
        </View>
      )}
      {!gap && (
        <Animated.View
          {...drag.panHandlers}
          // A browser takes the end of a drag with the mouse for a click on the row.
          style={[styles.content, isMoving && styles.moving, { transform: [{ translateX: offset }] }]}
        >
          {children}
        </Animated.View>
      )}
    </Frame>
  );
};

const styles = StyleSheet.create({
  frame: { overflow: 'hidden' },
  removeArea: {
    ...StyleSheet.absoluteFill,
    alignItems: 'flex-end',
    justifyContent: 'center',
    paddingRight: size(7),
    backgroundColor: colors.brandRed,
  },
  content: {
    backgroundColor: colors.primaryLight,
    ...(Platform.OS === 'web' && ({ touchAction: 'pan-y' } as ViewStyle)),
  },
  moving: { pointerEvents: 'none' },
});
