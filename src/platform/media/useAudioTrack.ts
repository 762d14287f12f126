import { useEffect, useRef, useState } from 'react';
import { debugLog } from '../reporting/debugLog';
import { type AudioStatus, type AudioTrack, type OpenAudio, openAudio } from './audio';

const log = debugLog('Audio');

const silent: AudioStatus = { isPlaying: false, position: 0, duration: 0, hasFailed: false };

const opened = new Set<OpenAudio>();

const playAlone = (audio: OpenAudio) => {
  for (const other of opened) if (other !== audio) other.pause();
  return audio.play();
};

/**
 * A track that plays on in the background for as long as its screen is open. It never starts by itself, only
 * one is heard at a time, and the status is the player's own, whoever pressed what.
 */
export const useAudioTrack = (track: AudioTrack | undefined) => {
  const { url, title = '', artist } = track ?? {};
  const audio = useRef<OpenAudio>(undefined);
  const [status, setStatus] = useState(silent);

  useEffect(() => {
    if (!url) return;
    const own = openAudio({ url, title, artist }, setStatus);
    audio.current = own;
    opened.add(own);
    return () => {
      opened.delete(own);
      audio.current = undefined;
      own.close();
      setStatus(silent);
    };
  }, [url, title, artist]);

  return {
    ...status,
    play: (): void => {
      if (!audio.current) return;
      setStatus((known) => ({ ...known, hasFailed: false }));
      playAlone(audio.current).catch((error) => {
        log('Unable to play', error);
        setStatus((known) => ({ ...known, isPlaying: false, hasFailed: true }));
      });
    },
    pause: (): void => audio.current?.pause(),
    seekTo: (seconds: number): void => {
      audio.current?.seekTo(seconds).catch((error) => log('Unable to seek', error));
    },
  };
};
