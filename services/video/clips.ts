import recordings from '../media/recordings.json';

export type ClipName = keyof typeof recordings.clips;

const names = Object.keys(recordings.clips) as ClipName[];

export const videoIdOf = (name: ClipName) => String(6_000_000 * names.length + names.indexOf(name));

/** Every id of digits has one of the club's few clips. */
export function clipOf(videoId: string) {
  const name = /^\d+$/.test(videoId) && names[Number(videoId) % names.length];
  return name ? recordings.clips[name] : undefined;
}
