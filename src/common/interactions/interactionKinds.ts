import { type EntityType, entityTypes } from '@/store/entities/entityTypes';

/** What members do with content; each value names its list in the store and in the service's answer. */
export const InteractionType = { BOOKMARK: 'bookmarks', LIKE: 'likes' } as const;
export type InteractionType = (typeof InteractionType)[keyof typeof InteractionType];

/** What an interaction is about, as the service numbers it. */
export const RelatedEntityKind = {
  RECIPE: 0,
  FEATURE: 1,
  SUCCESS_STORY: 2,
  COMMENT: 3,
  POST: 4,
  PLANNER_ACTIVITY: 5,
  MOVESSA_VIDEO: 9,
} as const;
export type RelatedEntityKind = (typeof RelatedEntityKind)[keyof typeof RelatedEntityKind];

const storedAs = new Map<unknown, EntityType>(
  Object.entries(RelatedEntityKind).map(([key, kind]) => [
    kind,
    entityTypes[key as keyof typeof RelatedEntityKind],
  ]),
);

/** The kind of record under which such a subject is stored. */
export const getEntityTypeFromRelatedEntityKind = (kind: unknown) => storedAs.get(kind);
