import { useEffect, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { animate } from '@/platform/display/animate';
import { AnimationPlayer } from '@/platform/media/AnimationPlayer';
import { appTheme } from '@/ui/theme/appTheme';

const DURATION = 2000;

/** Fades in and out over the whole screen, once. */
export const ReachedTarget = () => {
  const [opacity] = useState(() => new Animated.Value(0));
  const [showingAnimation, setShowingAnimation] = useState(true);
  useEffect(() => {
    animate(opacity, 1, DURATION / 2, () =>
      animate(opacity, 0, DURATION / 2, () => setShowingAnimation(false)),
    );
    return () => opacity.stopAnimation();
  }, [opacity]);

  if (!showingAnimation) return null;
  return (
    <Animated.View testID="ReachedTarget" style={[styles.cover, { opacity }]}>
      <AnimationPlayer
        source={appTheme.animations.reachTargetWeight}
        duration={DURATION}
        resizeMode="cover"
        style={StyleSheet.absoluteFill}
      />
    </Animated.View>
  );
};

const styles = StyleSheet.create({
  cover: { ...StyleSheet.absoluteFill, zIndex: 20, pointerEvents: 'none' },
});
