import { safeParse } from 'valibot';
import * as s from '@/gateway/schema';

export const contentBlockTypes = {
  RICH_TEXT_BLOCK: 'RichTextBlock',
  RICH_TEXT_WITH_IMAGE_BLOCK: 'RichTextWithImageBlock',
  RICH_TEXT_WITH_BACKGROUND_BLOCK: 'RichTextWithBackgroundBlock',
  TABLE_BLOCK: 'TableBlock',
  QUOTATION_BLOCK: 'QuotationBlock',
  TEXT_BLOCK: 'TextBlock',
  LIST_BLOCK: 'ListBlock',
  TEXT_WITH_TITLE_BLOCK: 'TextWithTitleBlock',
  VIDEO_WITH_THUMBNAIL_BLOCK: 'VideoWithThumbnailBlock',
  IMAGE_BLOCK: 'ImageBlock',
  IMAGE_WITH_CAPTION_CAROUSEL_BLOCK: 'ImageWithCaptionCarouselBlock',
  RIDDLE_BLOCK: 'RiddleBlock',
} as const;

export const blockColourNames = { DARK_BLUE: 'dark-blue', LIGHT_BLUE: 'light-blue' } as const;

/** The content service's own palette. */
export const blockColours = {
  red: '#D33A29',
  orange: '#FF8730',
  green: '#90C92B',
  [blockColourNames.LIGHT_BLUE]: '#3CABEA',
  [blockColourNames.DARK_BLUE]: '#001489',
  purple: '#AF2E84',
  pink: '#E03D6E',
  grey: '#546067',
  white: '#ffffff',
  creme: '#F8F6EE',
} as const;

/** One that tells its size has its place before it has loaded. */
export const pictureSchema = s.record({}, { id: s.id, src: s.text, width: s.number, height: s.number });
export type BlockPicture = s.Infer<typeof pictureSchema>;

/** Which of the fields a block has goes by its `_type`. */
export const blockSchema = s.record(
  { _type: s.text },
  {
    title: s.text,
    text: s.text,
    image: pictureSchema,
    caption: s.text,
    quotation: s.text,
    author: s.text,
    note: s.text,
    authorPhoto: pictureSchema,
    /** 0 is numbered. */
    listType: s.number,
    listItems: s.feed(s.record({}, { listItem: s.text })),
    /** The first holds the headings. */
    rows: s.list(s.list(s.orElse(s.textOrNumber, ''))),
    video: s.record({}, { video: s.record({}, { videoId: s.id }), videoThumbnail: pictureSchema }),
    videoCaption: s.text,
    imageCarousel: s.feed(s.record({ image: pictureSchema }, { caption: s.text })),
    riddleId: s.id,
  },
);
export type Block = s.Infer<typeof blockSchema>;

/** Records carry their blocks unread. One that makes no sense is left out, and the article stands. */
export const readBlocks = (entries: readonly unknown[] = []): Block[] =>
  entries.flatMap((entry) => {
    const result = safeParse(blockSchema, entry);
    return result.success ? [result.output] : [];
  });
