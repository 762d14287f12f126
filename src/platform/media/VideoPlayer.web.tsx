import { useEffect, useEffectEvent, useRef } from 'react';
import { View } from 'react-native';
import { debugLog } from '../reporting/debugLog';
import type { VideoPlayerProps, VideoProgress } from './VideoPlayer';

const log = debugLog('VideoPlayer');

const progressOf = ({ currentTime, duration }: HTMLVideoElement): VideoProgress => ({
  position: currentTime,
  duration: Number.isFinite(duration) ? duration : 0,
});

export const VideoPlayer = ({
  source,
  isPaused = false,
  onPosition,
  onEnd,
  onError,
  style,
  testID,
}: VideoPlayerProps) => {
  const video = useRef<HTMLVideoElement>(null);
  const start = useEffectEvent(() => {
    // A browser may refuse to start by itself; the controls are there for that.
    if (!isPaused) video.current?.play().catch((error) => log('The video did not start', error));
  });
  useEffect(() => {
    if (source) start();
  }, [source]);
  useEffect(() => {
    if (isPaused) video.current?.pause();
  }, [isPaused]);

  return (
    <View style={style} testID={testID}>
      {/* biome-ignore lint/a11y/useMediaCaption: captions travel inside the stream */}
      <video
        ref={video}
        src={source}
        controls
        playsInline
        onTimeUpdate={({ currentTarget }) => onPosition?.(progressOf(currentTarget))}
        onEnded={({ currentTarget }) => onEnd?.(progressOf(currentTarget))}
        onError={({ currentTarget }) =>
          onError?.(new Error(currentTarget.error?.message || 'The video cannot be played'))
        }
        style={{ position: 'absolute', width: '100%', height: '100%', background: 'black' }}
      />
    </View>
  );
};
