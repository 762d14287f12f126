import { array, safeParse } from 'valibot';
import * as s from '@/gateway/schema';

/** One that tells its size has its place before it has loaded. */
export const pictureSchema = s.record({}, { id: s.id, src: s.text, width: s.number, height: s.number });
export type BlockPicture = s.Infer<typeof pictureSchema>;

/** Which of the fields a block has goes by its `_type`; an odd one of another kind's must not cost the block. */
const blockSchema = s.record(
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
    /** The first holds the headings. With an odd one, none is shown. */
    rows: array(array(s.orElse(s.textOrNumber, ''))),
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
