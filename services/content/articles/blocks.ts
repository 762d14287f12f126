// What articles are written with. A block's pictures need the request's address, so each is a function of it.
import type { Context } from 'hono';
import type { Block } from '@/common/tiles/blocks/records';
import { imageRecord, picturePath } from '../../media/pictures';
import { type ClipName, videoIdOf } from '../../video/clips';

/**
 * Articles hold these functions and call them when a request comes in; the kinds without a picture
 * simply ignore the context.
 */
export type Written = (c: Context) => Block;

export const picture = (c: Context, name: string) => imageRecord(c, picturePath(name));

/** For the dishes and scenes, which are all three by two. With its size an article keeps its place free. */
export const widePicture = (c: Context, name: string) => ({ ...picture(c, name), width: 720, height: 480 });

/**
 * `paragraphs('One', 'Two')` gives `<p>One</p><p>Two</p>`, and without texts the result is an
 * empty string.
 */
export const paragraphs = (...texts: string[]) => texts.map((text) => `<p>${text}</p>`).join('');

/**
 * Takes its arguments in three rounds: the block type here, the words where an article is written,
 * and the context when it is served. The three kinds below differ only in `_type`.
 */
const titled =
  (_type: string) =>
  (title: string, ...texts: string[]): Written =>
  () => ({ _type, title, text: paragraphs(...texts) });

export const section = titled('RichTextBlock');
export const aside = titled('RichTextWithBackgroundBlock');
export const closing = titled('TextWithTitleBlock');

export const text =
  (words: string): Written =>
  () => ({ _type: 'TextBlock', text: words });

export const illustrated =
  (name: string, title: string, ...texts: string[]): Written =>
  (c) => ({
    _type: 'RichTextWithImageBlock',
    image: widePicture(c, name),
    title,
    text: paragraphs(...texts),
  });

export const photo =
  (name: string, caption: string): Written =>
  (c) => ({ _type: 'ImageBlock', image: widePicture(c, name), caption: `<i>${caption}</i>` });

/**
 * The portrait is found through the author's name: `Anna` asks for the picture `member-anna`. A
 * changed spelling therefore asks for another picture. An omitted note is left out of the JSON.
 */
export const quote =
  (quotation: string, author: string, note?: string): Written =>
  (c) => ({
    _type: 'QuotationBlock',
    quotation,
    author,
    note,
    authorPhoto: picture(c, `member-${author.toLowerCase()}`),
  });

/**
 * Numbered and bulleted lists share one block type and are told apart by `listType` alone.
 */
const list =
  (listType: number) =>
  (title: string, ...items: string[]): Written =>
  () => ({ _type: 'ListBlock', title, listType, listItems: items.map((listItem) => ({ listItem })) });

export const steps = list(0);
export const bullets = list(1);

/**
 * Rows are passed on as they are; nothing here marks one as a heading or evens out their lengths.
 */
export const table =
  (title: string, ...rows: string[][]): Written =>
  () => ({ _type: 'TableBlock', title, rows });

/** Takes captions by the names of their pictures. */
export const gallery =
  (captions: Record<string, string>): Written =>
  (c) => ({
    _type: 'ImageWithCaptionCarouselBlock',
    imageCarousel: Object.entries(captions).map(([name, caption]) => ({
      image: widePicture(c, name),
      caption,
    })),
  });

/**
 * The clip's name picks both the video and its thumbnail, so a new clip also needs a picture named
 * `video-` and then the clip.
 */
export const film =
  (clip: ClipName, title: string, videoCaption: string): Written =>
  (c) => ({
    _type: 'VideoWithThumbnailBlock',
    title,
    video: { video: { videoId: videoIdOf(clip) }, videoThumbnail: picture(c, `video-${clip}`) },
    videoCaption,
  });

/**
 * Carries only the id of the riddle, not its question or answers.
 */
export const quiz =
  (riddleId: string): Written =>
  () => ({ _type: 'RiddleBlock', riddleId });
