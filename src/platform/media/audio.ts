import { type AudioPlayer, createAudioPlayer, setAudioModeAsync } from 'expo-audio';
import { isAndroid } from '../system/platformFlags';

export type AudioTrack = { url: string; title: string; artist?: string };

/** Times are in seconds; the duration is 0 while it isn't known. */
export type AudioStatus = { isPlaying: boolean; position: number; duration: number; hasFailed: boolean };

type OpenAudio = {
  /** Also puts the track on the lock screen. After the end it starts over, after a failure it loads anew. */
  play: () => Promise<void>;
  pause: () => void;
  seekTo: (seconds: number) => Promise<void>;
  close: () => void;
};

/** iOS adds handlers for the headphones' button each time a player is put there, and two undo each other. */
let onLockScreen: AudioPlayer | undefined;

/** The lock screen's buttons act on the player itself; their effect arrives as a status, like any other. */
export const openAudio = (
  { url, title, artist }: AudioTrack,
  onStatus: (status: AudioStatus) => void,
): OpenAudio => {
  const player = createAudioPlayer(url, { updateInterval: 500 });
  let hasFailed = false;
  let isClosed = false;
  let isHeard = false;
  const subscription = player.addListener('playbackStatusUpdate', (status) => {
    hasFailed ||= Boolean(status.error);
    const wasHeard = isHeard;
    isHeard = status.playing && !status.isBuffering;
    // Whenever the sound stops, if only to load, Android lets other apps play again; only `play` silences them.
    if (isAndroid && isHeard && !wasHeard && player.playing) player.play();
    onStatus({
      isPlaying: status.playing,
      position: status.currentTime,
      duration: status.duration || 0,
      hasFailed,
    });
  });

  return {
    play: async () => {
      if (hasFailed) player.replace(url);
      else if (player.duration > 0 && player.duration - player.currentTime < 0.5) await player.seekTo(0);
      hasFailed = false;
      await setAudioModeAsync({
        playsInSilentMode: true,
        shouldPlayInBackground: true,
        interruptionMode: 'doNotMix',
      });
      if (isClosed) return;
      if (onLockScreen !== player) {
        player.setActiveForLockScreen(
          true,
          { title, artist },
          { showSeekBackward: true, showSeekForward: true },
        );
        onLockScreen = player;
      }
      player.play();
    },
    pause: () => player.pause(),
    seekTo: (seconds) => player.seekTo(seconds),
    close: () => {
      isClosed = true;
      subscription.remove();
      player.pause();
      player.clearLockScreenControls();
      if (onLockScreen === player) onLockScreen = undefined;
      player.remove();
      player.release();
    },
  };
};
