import { pictureSchema } from '@/common/tiles/blocks/records';
import * as s from '@/gateway/schema';

export const episodeSchema = s.record(
  { id: s.id, slug: s.text },
  {
    title: s.text,
    description: s.text,
    thumbnail: pictureSchema,
    releasedDate: s.text,
    /** In whole minutes. */
    duration: s.number,
    podcastUrl: s.text,
    transcript: s.text,
  },
);
export type PodcastEpisode = s.Infer<typeof episodeSchema>;

const presenterSchema = s.record(
  { presenterName: s.text, presenterSlug: s.text },
  {
    id: s.id,
    description: s.text,
    image: pictureSchema,
    presenterPodcast: s.feed(s.record({}, { releasedDate: s.text, duration: s.number })),
  },
);
export type PodcastPresenter = s.Infer<typeof presenterSchema>;

export const aboutPageSchema = s.record({}, { description: s.text, presenters: s.feed(presenterSchema) });
export type PodcastAboutPage = s.Infer<typeof aboutPageSchema>;

declare module '@/store/entities/entityTypes' {
  interface Entities {
    podcast: PodcastEpisode;
  }
}

declare module '@/ui/inspiration/dailyInspiration' {
  interface PageRecord {
    presenters?: PodcastPresenter[];
  }
}

/** Only the empty text means no category: 0 is one. */
export const podcastCategories = [
  { name: 'All episodes', requestParam: '' },
  { name: 'Vittara', requestParam: 0 },
  { name: 'Active lifestyle', requestParam: 1 },
  { name: 'Keeping motivated', requestParam: 2 },
  { name: 'Shop to slim', requestParam: 3 },
  { name: 'Managing your mindset', requestParam: 4 },
] as const;
export type PodcastCategory = (typeof podcastCategories)[number]['requestParam'];
