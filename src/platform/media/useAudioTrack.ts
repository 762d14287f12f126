import { useEffect, useRef, useState } from 'react';
import type { AudioTrack } from './audio';
import { type OpenTrack, openTrack, silent } from './tracks';

/**
 * A track that plays on in the background for as long as its screen is open. It never starts by itself, only
 * one is heard at a time, and the status is the player's own, whoever pressed what.
 */
export const useAudioTrack = (track: AudioTrack | undefined) => {
  const { url, title = '', artist } = track ?? {};
  const opened = useRef<OpenTrack>(undefined);
  const [status, setStatus] = useState(silent);

  useEffect(() => {
    if (!url) return;
    const own = openTrack({ url, title, artist }, setStatus);
    opened.current = own;
    return () => {
      opened.current = undefined;
      own.close();
      setStatus(silent);
    };
  }, [url, title, artist]);

  return {
    ...status,
    play: (): void => opened.current?.play(),
    pause: (): void => opened.current?.pause(),
    seekTo: (seconds: number): void => opened.current?.seekTo(seconds),
  };
};
