import { Animated } from 'react-native';
import { useNativeDriver } from '@/platform/display/animate';

const HALF_TURN = 180;

/** Turns a card over. `facingFront` says which way this turn goes; the answer is that flag for the next. */
export const flipCard = ({
  animatedValue,
  facingFront,
}: {
  animatedValue: Animated.Value;
  facingFront: boolean;
}) => {
  Animated.spring(animatedValue, {
    toValue: facingFront ? 0 : HALF_TURN,
    friction: 8,
    tension: 10,
    useNativeDriver,
  }).start();
  return !facingFront;
};

/** The faces change places while the card stands on its edge. */
export const cardFlipAnimatedStyle = (value: Animated.Value, isFrontFace: boolean, width: number) => ({
  transform: [
    { perspective: 2 * width },
    {
      rotateY: value.interpolate({
        inputRange: [0, HALF_TURN],
        outputRange: isFrontFace ? ['0deg', '-180deg'] : ['-180deg', '-360deg'],
      }),
    },
  ],
  opacity: value.interpolate({
    inputRange: [HALF_TURN / 2 - 1, HALF_TURN / 2],
    outputRange: isFrontFace ? [1, 0] : [0, 1],
    extrapolate: 'clamp',
  }),
});
