import { debugLog } from '../reporting/debugLog';
import { type AudioStatus, type AudioTrack, openAudio } from './audio';

const log = debugLog('Audio');

export const silent: AudioStatus = { isPlaying: false, position: 0, duration: 0, hasFailed: false };

/** Nothing here rejects: sound that can't be played shows in the status. */
export type OpenTrack = {
  status: () => AudioStatus;
  play: () => void;
  pause: () => void;
  seekTo: (seconds: number) => void;
  close: () => void;
};

let inControl: OpenTrack | undefined;

/** The track played last, while it is open: the only one heard, and the one the system's controls mean. */
export const trackInControl = () => inControl;

export const openTrack = (source: AudioTrack, onStatus: (status: AudioStatus) => void): OpenTrack => {
  let status = silent;
  let isClosed = false;
  const change = (changes: Partial<AudioStatus>) => {
    status = { ...status, ...changes };
    if (!isClosed) onStatus(status);
  };
  const audio = openAudio(source, change);

  const track: OpenTrack = {
    status: () => status,
    play: () => {
      if (inControl !== track) inControl?.pause();
      inControl = track;
      change({ hasFailed: false });
      audio.play().catch((error) => {
        log('Unable to play', error);
        change({ isPlaying: false, hasFailed: true });
      });
    },
    pause: audio.pause,
    seekTo: (seconds) => void audio.seekTo(seconds).catch((error) => log('Unable to seek', error)),
    close: () => {
      isClosed = true;
      if (inControl === track) inControl = undefined;
      audio.close();
    },
  };
  return track;
};
