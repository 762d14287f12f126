/**
 * Names the kinds of content block and the colours that go with them. The values are what stands
 * in a block's `_type`, so they must stay exactly as the records spell them.
 */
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

/**
 * These two also serve as computed keys of `blockColours`, so a name and its colour entry can't
 * drift apart.
 */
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
