import * as s from '@/gateway/schema';

/** The video platform plays it under the same id. */
const id = s.map(s.id, String);
/** Bits, see `videoFlags`. */
const mask = s.number;

const videoFields = {
  title: s.text,
  description: s.text,
  longDescription: s.text,
  equipmentRequired: s.text,
  activityType: mask,
  movessaLevel: mask,
  segmentDuration: mask,
  /** `content` is the picture's address. */
  media: s.record({}, { content: s.text }),
};

/** Lists send it without its related videos. */
export const movessaVideoSchema = s.record(
  { id },
  { ...videoFields, relatedVideos: s.feed(s.record({ id }, videoFields)) },
);
export type MovessaVideo = s.Infer<typeof movessaVideoSchema>;

/** Bits: where an entry of the hub is shown. */
export const ClientDisplayType = { APP: 1, WEB: 2 } as const;

const cardFields = {
  title: s.text,
  /** HTML. */
  body: s.text,
  link: s.text,
  image: s.record({}, { src: s.text }),
  clientDisplayType: s.number,
};

const contentCardSchema = s.record({}, cardFields);
export type ContentCard = s.Infer<typeof contentCardSchema>;

const featureBlockSchema = s.record({}, { ...cardFields, footerCtaText: s.text, ctaText: s.text });
export type FeatureBlock = s.Infer<typeof featureBlockSchema>;

export const hubPageSchema = s.record(
  {},
  {
    introText: s.text,
    featureBlocks: s.feed(featureBlockSchema),
    featuredActivityVideos: s.feed(movessaVideoSchema),
    featuredContent: s.feed(contentCardSchema),
  },
);
export type HubPage = s.Infer<typeof hubPageSchema>;

declare module '@/store/entities/entityTypes' {
  interface Entities {
    movessaVideo: MovessaVideo;
  }
}

declare module '@/ui/inspiration/dailyInspiration' {
  interface PageRecord extends HubPage {}
}
