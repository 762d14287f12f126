import { safeParse } from 'valibot';
import { getStaticContent, pageSelector } from '@/common/search/staticContentActions';
import { pictureSchema } from '@/common/tiles/blocks/records';
import { staticPageSchema } from '@/content/staticPages/records';
import * as s from '@/gateway/schema';
import type { RootState } from '@/store/types';

export const CIRCLES_PAGE = 'vittara-introduction?timeZone=Uk&count=0';
export const DISHES_PAGE = 'vittara-introduction-recipe-images';

/** A page's entries. Its pictures are known by their positions, so an odd entry keeps its place. */
export type Pictures = readonly unknown[] | undefined;

export const getPicturePage = (slug: string) => getStaticContent(slug, false, undefined, staticPageSchema);

export const picturesSelector = (state: RootState, slug: string): Pictures =>
  pageSelector(state, slug)?.nestedContent;

const entrySchema = s.record({ image: pictureSchema });

export const pictureAt = (content: Pictures, position: number) => {
  const entry = safeParse(entrySchema, content?.[position]);
  return entry.success ? entry.output.image.src : undefined;
};
