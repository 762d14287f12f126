import { debugLog } from '../reporting/debugLog';
import type { openAudio as Open } from './audio';

const log = debugLog('Audio');

const JUMP_SECONDS = 15;

/** The element that the browser's own media controls act on. */
let inControl: HTMLAudioElement | undefined;

const setControls = (audio: HTMLAudioElement | undefined, metadata?: MediaMetadataInit) => {
  inControl = audio;
  if (!('mediaSession' in navigator)) return;
  const moveTo = (seconds: number) => audio && Object.assign(audio, { currentTime: Math.max(seconds, 0) });
  const handlers: [MediaSessionAction, MediaSessionActionHandler][] = [
    ['play', () => void audio?.play().catch((error) => log('Unable to play', error))],
    ['pause', () => audio?.pause()],
    ['seekforward', () => audio && moveTo(audio.currentTime + JUMP_SECONDS)],
    ['seekbackward', () => audio && moveTo(audio.currentTime - JUMP_SECONDS)],
    ['seekto', ({ seekTime = 0 }) => moveTo(seekTime)],
  ];
  navigator.mediaSession.metadata = audio ? new MediaMetadata(metadata) : null;
  for (const [action, handler] of handlers) {
    navigator.mediaSession.setActionHandler(action, audio ? handler : null);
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
