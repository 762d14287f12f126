/*
 * Turns the written features into article records with a short form, the tile, and a whole form
 * that extends it. Ids and early likes are worked out once, when the module loads, from a
 * feature's place in the list. Pictures and body blocks wait for a request, since they are
 * functions of its context.
 */
import type { Context } from 'hono';
import { RelatedEntityKind } from '@/common/interactions/interactionKinds';
import type { Feature } from '@/content/features/records';
import { paragraphs, widePicture } from '../articles/blocks';
import type { ShelvedArticle } from '../articles/records';
import { features } from './writing';

/**
 * The id of the last feature in the list, which is the oldest; newer ones count up from here.
 */
const FIRST_ID = 6000;

export const featureArticles = features.map(
  ({ slug, title, standfirst, picture, topics, body }, index): ShelvedArticle => {
    // Counts from the end, so that a feature added at the top leaves the other ids alone. With 21
    // features the first gets 6020 and the last 6000; with 22 the new one gets 6021 and the former
    // first keeps 6020. Adding or removing one further down does change the ids above it.
    const id = String(FIRST_ID + features.length - 1 - index);
    const tile = (c: Context): Feature => ({
      id,
      _type: 'FeatureTile',
      link: `/features/${slug}`,
      slug,
      title,
      image: widePicture(c, `article-${picture}`),
    });
    return {
      id,
      kind: RelatedEntityKind.FEATURE,
      earlierLikes: 24 + ((index * 37) % 160),
      slug,
      headline: title,
      summary: standfirst,
      topics,
      tile,
      // _type comes after the spread so that it replaces the tile's 'FeatureTile'. The body's
      // blocks are called in their written order.
      whole: (c) => ({
        ...tile(c),
        _type: 'Feature',
        description: paragraphs(standfirst),
        nestedContent: body.map((block) => block(c)),
      }),
    };
  },
);
