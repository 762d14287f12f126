import {
  type ReactNode,
  type Ref,
  type RefObject,
  useEffect,
  useImperativeHandle,
  useRef,
  useState,
} from 'react';
import { Animated, Dimensions, PanResponder, Platform, StyleSheet, View, type ViewStyle } from 'react-native';
import { animate } from '@/platform/display/animate';
import { appTheme } from '../theme/appTheme';
import { RowAction, type RowActionProps, SpokenRowAction } from './RowAction';

const { colors } = appTheme;

export type SlidingActionRowHandle = { triggerRemoval: () => void };

type SlidingActionRowProps = RowActionProps & {
  ref?: Ref<SlidingActionRowHandle>;
  children: ReactNode;
  /**
   * A slide was completed; a row that leaves by itself tells it once it has left. Here and below: a row that
   * is still there when the result has settled comes back.
   */
  onRemove?: () => unknown;
  shouldAnimateOut?: boolean;
  /** The row stays until `triggerRemoval`, and then tells `onAnimationComplete` that it has left. */
  requiresConfirmation?: boolean;
  onAnimationComplete?: () => unknown;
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

/** A row that can be slid aside for its one action: to remove it, unless `actionConfig` names another. */
export const SlidingActionRow = ({
  ref,
  children,
  onRemove,
  onAnimationComplete,
  requiresConfirmation = false,
  shouldAnimateOut = true,
  ...action
}: SlidingActionRowProps) => {
  const [offset] = useState(() => new Animated.Value(0));
  const [isMoving, setIsMoving] = useState(false);
  /** The height of the gap that the row has left. */
  const [gap, setGap] = useState<Animated.Value>();
  const frame = useRef<View>(null);
  const removal = useRef<() => unknown>(undefined);
  // A row whose list goes away while it is leaving is removed all the same.
  useEffect(() => () => void finish(removal), []);

  const settle = () => animate(offset, 0, LEAVE_TIME, () => setIsMoving(false));

  const leave = (tell: () => unknown = () => {}) => {
    if (removal.current) return;
    removal.current = tell;
    setIsMoving(true);
    animate(offset, -Dimensions.get('window').width, LEAVE_TIME, () =>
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
  useImperativeHandle(ref, () => ({ triggerRemoval: () => leave(onAnimationComplete) }));

  const act = () => {
    if (shouldAnimateOut && !requiresConfirmation) return leave(onRemove);
    settle();
    onRemove?.();
  };
  const latest = useRef(act);
  useEffect(() => {
    latest.current = act;
  });
  // One responder for good: a new one would lose the drag that is under way.
  const [drag] = useState(() =>
    PanResponder.create({
      onMoveShouldSetPanResponder: (_event, { dx, dy }) => dx < -DRAG_START && -dx > 2 * Math.abs(dy),
      onPanResponderGrant: () => setIsMoving(true),
      onPanResponderMove: (_event, { dx }) => offset.setValue(Math.min(0, dx)),
      onPanResponderRelease: (_event, { dx, vx }) => {
        const isComplete = dx < -FAR_ENOUGH || (dx < 0 && vx < -FAST_ENOUGH);
        if (isComplete) latest.current();
        else settle();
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
          <RowAction {...action} />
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
      {!gap && action.actionConfig && <SpokenRowAction {...action} onPress={act} />}
    </Frame>
  );
};

const styles = StyleSheet.create({
  frame: { flexDirection: 'row', overflow: 'hidden' },
  removeArea: {
    ...StyleSheet.absoluteFill,
    alignItems: 'flex-end',
    justifyContent: 'center',
    backgroundColor: colors.brandRed,
  },
  content: {
    flex: 1,
    backgroundColor: colors.primaryLight,
    ...(Platform.OS === 'web' && ({ touchAction: 'pan-y' } as ViewStyle)),
  },
  moving: { pointerEvents: 'none' },
});
