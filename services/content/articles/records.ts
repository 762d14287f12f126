import type { Context } from 'hono';
import type { RelatedEntityKind } from '@/common/interactions/interactionKinds';

/** Content as likes and bookmarks know it, whatever its kind. */
export type Article = {
  /**
   * Likes and bookmarks are taken back by id alone, so no two kinds share one: recipes count from 3001,
   * stories from 5001, features from 6001, videos from 8001, and posts and comments from 400001.
   */
  id: string;
  kind: RelatedEntityKind;
  /** From members who aren't seeded. */
  earlierLikes: number;
  tile(c: Context): object;
};

/** A story or a feature. */
export type ShelvedArticle = Article & {
  slug: string;
  /** What a search reads. */
  headline: string;
  summary: string;
  /** Keys of the filter options that find it. */
  topics: string[];
  whole(c: Context): object;
};
