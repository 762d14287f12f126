import {
  type AudioPlayer,
  createAudioPlayer,
  type AudioStatus as PlayerStatus,
  setAudioModeAsync,
} from 'expo-audio';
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

const openPlayer = (url: string, onUpdate: (status: PlayerStatus, player: AudioPlayer) => void) => {
  const player = createAudioPlayer(url, { updateInterval: 500 });
  let tellLoaded = () => {};
  const whenLoaded = new Promise<void>((resolve) => {
    tellLoaded = resolve;
  });
  const subscription = player.addListener('playbackStatusUpdate', (status) => {
    if (status.isLoaded) tellLoaded();
    onUpdate(status, player);
  });
  const release = () => {
    subscription.remove();
    player.clearLockScreenControls();
    if (onLockScreen === player) onLockScreen = undefined;
    player.remove();
    player.release();
  };
  return { player, whenLoaded, release };
};

/** The lock screen's buttons act on the player itself; their effect arrives as a status, like any other. */
export const openAudio = (
  { url, title, artist }: AudioTrack,
  onStatus: (status: AudioStatus) => void,
): OpenAudio => {
  let hasFailed = false;
  /** Between Play and the next Pause. */
  let isWanted = false;
  let isHeard = false;
  const open = () =>
    openPlayer(url, (status, player) => {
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
  let opened = open();

  return {
    play: async () => {
      if (hasFailed) {
        opened.release();
        opened = open();
      }
      const { player, whenLoaded } = opened;
      if (player.duration > 0 && player.duration - player.currentTime < 0.5) await player.seekTo(0);
      hasFailed = false;
      isWanted = true;
      await setAudioModeAsync({
        playsInSilentMode: true,
        shouldPlayInBackground: true,
        interruptionMode: 'doNotMix',
      });
      // While it plays, the library asks an iPhone for the time, which may hold the whole app until it has loaded.
      if (!isAndroid) await whenLoaded;
      if (!isWanted || player !== opened.player) return;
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
    pause: () => {
      isWanted = false;
      opened.player.pause();
    },
    seekTo: (seconds) => opened.player.seekTo(seconds),
    close: () => {
      isWanted = false;
      opened.player.pause();
      opened.release();
    },
  };
};
