import LottieView, { type AnimationObject } from 'lottie-react-native';
import { useEffect, useRef } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

export type AnimationPlayerProps = {
  /** One of the theme's animations. */
  source: () => object;
  /** Otherwise it stands at its first picture. */
  isPlaying?: boolean;
  loop?: boolean;
  /** Milliseconds for one run, in place of the file's own. */
  duration?: number;
  resizeMode?: 'contain' | 'cover';
  /** Must give it a size. */
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

/** Decoration: it takes no touches and screen readers pass it by. */
export const AnimationPlayer = ({
  source,
  isPlaying = true,
  loop = false,
  duration,
  resizeMode = 'contain',
  style,
  testID,
}: AnimationPlayerProps) => {
  const player = useRef<LottieView>(null);
  useEffect(() => {
    if (isPlaying) player.current?.play();
    else player.current?.reset();
  }, [isPlaying]);

  return (
    <View aria-hidden testID={testID} style={[styles.frame, style]}>
      <LottieView
        ref={player}
        source={source() as AnimationObject}
        autoPlay={isPlaying}
        loop={loop}
        duration={duration}
        resizeMode={resizeMode}
        style={StyleSheet.absoluteFill}
      />
    </View>
  );
};

const styles = StyleSheet.create({ frame: { pointerEvents: 'none' } });
