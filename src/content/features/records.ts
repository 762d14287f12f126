import { blocksSchema } from '@/common/search/records';
import { pictureSchema } from '@/common/tiles/blocks/records';
import * as s from '@/gateway/schema';

/** Lists send it without its text. */
export const featureSchema = s.record(
  { id: s.map(s.id, String) },
  {
    _type: s.text,
    slug: s.text,
    link: s.text,
    title: s.text,
    description: s.text,
    image: pictureSchema,
    nestedContent: blocksSchema,
    likesCount: s.number,
  },
);
export type Feature = s.Infer<typeof featureSchema>;

declare module '@/store/entities/entityTypes' {
  interface Entities {
    feature: Feature;
    featureDetail: Feature;
  }
}
