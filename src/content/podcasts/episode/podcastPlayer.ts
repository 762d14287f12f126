import { useState } from 'react';
import type { AudioTrack } from '@/platform/media/audio';
import { useAudioTrack } from '@/platform/media/useAudioTrack';
import type { PodcastEpisode } from '../records';

export type PodcastTrack = AudioTrack;

/**
 * Plays the episode for as long as its screen is open, also in the background. The system's controls act on the
 * player itself, and what is drawn is the player's state.
 */
export const usePodcastPlayer = (episode: PodcastEpisode | undefined) => {
  // Built once: a later answer with another address must not cut the sound off.
  const [track, setTrack] = useState<PodcastTrack>();
  if (!track && episode?.podcastUrl) {
    const { podcastUrl: url, title = '' } = episode;
    setTrack({ url, title, artist: title });
  }
  const { play: playPodcast, pause: pausePodcast, seekTo: seekToFragment, ...audio } = useAudioTrack(track);
  const [isBarShown, setIsBarShown] = useState(false);

  const toggle = () => {
    setIsBarShown(true);
    if (audio.isPlaying) pausePodcast();
    else playPodcast();
  };
  return { ...audio, track, isBarShown, toggle, seekToFragment };
};

export type PodcastPlayer = ReturnType<typeof usePodcastPlayer>;
