import { blocksSchema } from '@/common/search/records';
import { contentBlockTypes } from '@/common/tiles/blocks/contentBlockTypes';
import type { Block } from '@/common/tiles/blocks/records';
import * as s from '@/gateway/schema';

/** Names a section for links, by its title. */
export const ANCHOR_BLOCK = 'DeepLinkBlock';

export const staticPageSchema = s.record(
  {},
  { slug: s.text, description: s.text, nestedContent: blocksSchema },
);

declare module '@/ui/inspiration/dailyInspiration' {
  interface PageRecord {
    slug?: string;
    description?: string;
    /** For `readBlocks`. */
    nestedContent?: unknown[];
  }
}

export const joinedText = (blocks: readonly Block[]): string =>
  blocks
    .filter(({ _type }) => _type === contentBlockTypes.RICH_TEXT_BLOCK)
    .map(({ title, text = '' }) => (title ? `<h2>${title}</h2>${text}` : text))
    .join('')
    .replace(/[\t\n\r]/g, '');
