import { useEventListener } from 'expo';
import { useVideoPlayer, VideoView } from 'expo-video';
import { useEffect, useEffectEvent, useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { lockToPortrait, unlockOrientation } from '../display/orientation';
import { isiOS } from '../system/platformFlags';

/** In seconds; the duration is 0 while it isn't known. */
export type VideoProgress = { position: number; duration: number };

export type VideoPlayerProps = {
  /** The stream's address. */
  source: string;
  /** Keeps it from starting, and pauses it each time it turns true. Only the member plays on. */
  isPaused?: boolean;
  /** At least once in every second that is played. */
  onPosition?: (progress: VideoProgress) => void;
  onEnd?: (progress: VideoProgress) => void;
  onError?: (error: Error) => void;
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

/** Plays as soon as it is shown, with the phone's own controls, full screen and picture in picture. */
export const VideoPlayer = ({
  source,
  isPaused = false,
  onPosition,
  onEnd,
  onError,
  style,
  testID,
}: VideoPlayerProps) => {
  const player = useVideoPlayer(source, (created) => {
    // With a whole second between reports, drift would skip one now and then.
    created.timeUpdateEventInterval = 0.5;
  });
  const progressAt = (position: number) => ({ position, duration: player.duration || 0 });

  useEventListener(player, 'timeUpdate', ({ currentTime }) => onPosition?.(progressAt(currentTime)));
  useEventListener(player, 'playToEnd', () => onEnd?.(progressAt(player.currentTime)));
  useEventListener(player, 'statusChange', ({ status, error }) => {
    if (status === 'error') onError?.(new Error(error?.message ?? 'The video cannot be played'));
  });
  const start = useEffectEvent((created: typeof player) => {
    if (!isPaused) created.play();
  });
  useEffect(() => start(player), [player]);
  useEffect(() => {
    if (isPaused) player.pause();
  }, [player, isPaused]);

  const [isFullScreen, setIsFullScreen] = useState(false);
  useEffect(() => {
    if (!isFullScreen) return;
    // Android's full screen is a window of its own, which turns whatever the app has locked.
    if (isiOS) unlockOrientation();
    // Also when the player is taken away meanwhile, as after a failure.
    return lockToPortrait;
  }, [isFullScreen]);

  return (
    <VideoView
      player={player}
      nativeControls
      allowsPictureInPicture
      fullscreenOptions={{ enable: true }}
      onFullscreenEnter={() => setIsFullScreen(true)}
      onFullscreenExit={() => setIsFullScreen(false)}
      style={style}
      testID={testID}
    />
  );
};
