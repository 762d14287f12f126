import recordings from '../media/recordings.json';

export type ClipName = keyof typeof recordings.clips;

const names = Object.keys(recordings.clips) as ClipName[];

/** An id that plays the clip; every `serial` gives another. */
export const videoIdOf = (name: ClipName, serial = 6_000_000) =>
  String(serial * names.length + names.indexOf(name));

const talks = Object.keys(recordings.talks) as (keyof typeof recordings.talks)[];

/** The talks on the eating plan answer only to their own ids. */
export const talkIdOf = (name: (typeof talks)[number]) => String(7_700_000_000_001 + talks.indexOf(name));

const dishes = Object.entries(recordings.dishes).map(([slug, film], index) => ({
  slug,
  film,
  videoId: String(7_800_000_000_001 + index),
}));

/** Few recipes have a film. */
export const recipeVideoIdOf = (slug: string) => dishes.find((dish) => dish.slug === slug)?.videoId;

/** Every other id of digits has one of the club's few clips. */
export function clipOf(videoId: string) {
  const talk = talks.find((name) => talkIdOf(name) === videoId);
  if (talk) return recordings.talks[talk];
  const dish = dishes.find((each) => each.videoId === videoId);
  if (dish) return dish.film;
  const name = /^\d+$/.test(videoId) && names[Number(videoId) % names.length];
  return name ? recordings.clips[name] : undefined;
}
