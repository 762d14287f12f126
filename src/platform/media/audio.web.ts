import type { openAudio as Open } from './audio';
import { type RemoteEvent, raiseRemoteEvent } from './remoteControls';

const remoteEvents: [MediaSessionAction, RemoteEvent][] = [
  ['play', 'play'],
  ['pause', 'pause'],
  ['seekforward', 'jumpForward'],
  ['seekbackward', 'jumpBackward'],
  ['seekto', 'seek'],
];

/** The element that the browser's own media controls show. */
let inControl: HTMLAudioElement | undefined;

/** Without an element the controls are the browser's again, for videos. */
const setControls = (audio: HTMLAudioElement | undefined, metadata?: MediaMetadataInit) => {
  inControl = audio;
  if (!('mediaSession' in navigator)) return;
  navigator.mediaSession.metadata = audio ? new MediaMetadata(metadata) : null;
  for (const [action, event] of remoteEvents) {
    navigator.mediaSession.setActionHandler(
      action,
      audio ? ({ seekTime }) => raiseRemoteEvent(event, seekTime) : null,
    );
  }
};

export const openAudio: typeof Open = ({ url, title, artist }, onStatus) => {
  const audio = new Audio(url);
  const listening = new AbortController();
  const report = () =>
    onStatus({
      isPlaying: !audio.paused && !audio.error,
      position: audio.currentTime,
      duration: Number.isFinite(audio.duration) ? audio.duration : 0,
      hasFailed: audio.error !== null,
    });
  for (const event of ['play', 'pause', 'timeupdate', 'durationchange', 'error']) {
    audio.addEventListener(event, report, { signal: listening.signal });
  }

  return {
    play: async () => {
      if (audio.error) audio.load();
      setControls(audio, { title, artist });
      // A pause that overtakes the start is no failure.
      await audio.play().catch((error: Error) => {
        if (error.name !== 'AbortError') throw error;
      });
    },
    pause: () => audio.pause(),
    seekTo: async (seconds) => {
      audio.currentTime = seconds;
      report();
    },
    close: () => {
      listening.abort();
      if (inControl === audio) setControls(undefined);
      audio.removeAttribute('src');
      audio.load();
    },
  };
};
