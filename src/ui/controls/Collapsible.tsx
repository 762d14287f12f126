import { type ReactNode, useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';

const DURATION = 250;

/** Slides open and shut. While it is shut its content isn't mounted. */
export const Collapsible = ({ collapsed, children }: { collapsed: boolean; children: ReactNode }) => {
  const [openness] = useState(() => new Animated.Value(collapsed ? 0 : 1));
  const [contentHeight, setContentHeight] = useState(0);
  const [motion, setMotion] = useState({ collapsed, isMoving: false });
  if (motion.collapsed !== collapsed) setMotion({ collapsed, isMoving: true });

  useEffect(() => {
    if (!motion.isMoving) return;
    const slide = Animated.timing(openness, {
      toValue: motion.collapsed ? 0 : 1,
      duration: DURATION,
      easing: Easing.inOut(Easing.ease),
      useNativeDriver: false,
    });
    slide.start(({ finished }) => finished && setMotion({ ...motion, isMoving: false }));
    return () => slide.stop();
  }, [motion, openness]);

  if (collapsed && !motion.isMoving) return null;
  // At rest it is as high as its content, however that changes.
  const height = motion.isMoving ? Animated.multiply(openness, contentHeight) : 'auto';
  return (
    <Animated.View style={[motion.isMoving && styles.clipped, { height }]}>
      <View
        onLayout={({ nativeEvent }) => setContentHeight(nativeEvent.layout.height)}
        style={motion.isMoving && styles.unsqueezed}
      >
        {children}
      </View>
    </Animated.View>
  );
};

const styles = StyleSheet.create({
  clipped: { overflow: 'hidden' },
  unsqueezed: { position: 'absolute', top: 0, left: 0, right: 0 },
});
