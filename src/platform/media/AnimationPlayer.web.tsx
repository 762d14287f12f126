import type { AnimationItem } from 'lottie-web';
import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { debugLog } from '../reporting/debugLog';
import type { AnimationPlayerProps } from './AnimationPlayer';

const log = debugLog('AnimationPlayer');

const loadPlayer = async () => (await import('lottie-web/build/player/lottie_light')).default;

export const AnimationPlayer = ({
  source,
  isPlaying = true,
  loop = false,
  duration,
  resizeMode = 'contain',
  style,
  testID,
}: AnimationPlayerProps) => {
  const stage = useRef<HTMLDivElement>(null);
  const file = source();

  useEffect(() => {
    let animation: AnimationItem | undefined;
    let isWanted = true;
    loadPlayer()
      .then((player) => {
        if (!isWanted || !stage.current) return;
        animation = player.loadAnimation({
          container: stage.current,
          // The player writes into what it is given.
          animationData: structuredClone(file),
          autoplay: isPlaying,
          loop,
          rendererSettings: { preserveAspectRatio: `xMidYMid ${resizeMode === 'cover' ? 'slice' : 'meet'}` },
        });
        if (duration) animation.setSpeed((animation.getDuration() * 1000) / duration);
      })
      .catch((error) => log('Unable to play the animation', error));
    return () => {
      isWanted = false;
      animation?.destroy();
    };
  }, [file, isPlaying, loop, duration, resizeMode]);

  return (
    <View aria-hidden testID={testID} style={[styles.frame, style]}>
      <div ref={stage} style={{ position: 'absolute', inset: 0, display: 'flex' }} />
    </View>
  );
};

const styles = StyleSheet.create({ frame: { pointerEvents: 'none' } });
