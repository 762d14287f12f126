import { type ReactNode, type Ref, useImperativeHandle, useRef, useState } from 'react';
import {
  Animated,
  type LayoutChangeEvent,
  PanResponder,
  Platform,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { animate } from '../../platform/animate';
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
  const [closing, setClosing] = useState<Animated.Value>();
  const height = useRef(0);
  const isLeaving = useRef(false);

  const settle = () => animate(offset, 0, LEAVE_TIME, () => setIsMoving(false));

  const leave = () => {
    if (isLeaving.current) return;
    isLeaving.current = true;
    setIsMoving(true);
    animate(offset, -metrics.screenWidth, LEAVE_TIME, () => {
      const gap = new Animated.Value(height.current);
      setClosing(gap);
      Animated.timing(gap, { toValue: 0, duration: CLOSE_TIME, useNativeDriver: false }).start(async () => {
        await onAnimationComplete();
        isLeaving.current = false;
        setClosing(undefined);
        settle();
      });
    });
  };
  useImperativeHandle(ref, () => ({ triggerRemoval: leave }));

  const drag = PanResponder.create({
    onMoveShouldSetPanResponder: (_event, { dx, dy }) => dx < -DRAG_START && -dx > 2 * Math.abs(dy),
    onPanResponderGrant: () => setIsMoving(true),
    onPanResponderMove: (_event, { dx }) => offset.setValue(Math.min(0, dx)),
    onPanResponderRelease: (_event, { dx, vx }) => {
      const isComplete = dx < -FAR_ENOUGH || (dx < 0 && vx < -FAST_ENOUGH);
      if (isComplete && !requiresConfirmation) return leave();
      settle();
      if (isComplete) onRemove?.();
    },
    onPanResponderTerminate: settle,
    onPanResponderTerminationRequest: () => false,
  });

  return (
    <Animated.View
      onLayout={({ nativeEvent }: LayoutChangeEvent) => {
        if (!closing) height.current = nativeEvent.layout.height;
      }}
      style={[styles.frame, closing && { height: closing }]}
    >
      {isMoving && (
        <View aria-hidden style={styles.removeArea}>
          <Icon name={iconNames.TRASH} size={size(5)} color={colors.primaryLight} />
        </View>
      )}
      <Animated.View
        {...drag.panHandlers}
        // A browser takes the end of a drag with the mouse for a click on the row.
        style={[styles.content, isMoving && styles.moving, { transform: [{ translateX: offset }] }]}
      >
        {children}
      </Animated.View>
    </Animated.View>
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
