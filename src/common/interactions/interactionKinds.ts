import { type EntityType, entityTypes } from '@/store/entities/entityTypes';

/** What members do with content; each value names its list in the store and in the service's answer. */
export const InteractionType = {
  BOOKMARK: 'bookmarks',
  LIKE: 'likes',
  READ: 'reads',
  PIN: 'pins',
  PIN_TO_GROUP: 'pinToGroup',
  FAVOURITE: 'favourites',
  RECIPE: 'recipe',
} as const;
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

/** The `_type` of the tile that shows a bookmarked record of each kind. */
export const BookmarkTileType = {
  [entityTypes.RECIPE]: entityTypes.RECIPE_BOOKMARK_TILE,
  [entityTypes.FEATURE]: entityTypes.FEATURE_BOOKMARK_TILE,
  [entityTypes.FEATURE_TILE]: 'FeatureTile',
  [entityTypes.SUCCESS_STORY]: entityTypes.SUCCESS_STORY_BOOKMARK_TILE,
  [entityTypes.POST]: entityTypes.POST_BOOKMARK_TILE,
  [entityTypes.VITTARA_BOOKMARK]: 'VittaraBookmark',
  [entityTypes.MOVESSA_VIDEO]: entityTypes.VIDEO_BOOKMARK_TILE,
} as const;

/** The tiles that a service sends, each stored under its own name. */
export const servedTileTypes = [
  BookmarkTileType.recipe,
  BookmarkTileType.feature,
  BookmarkTileType.successStory,
  BookmarkTileType.post,
  BookmarkTileType.movessaVideo,
] as const;
export type TileKey = (typeof servedTileTypes)[number] | typeof entityTypes.NO_BOOKMARK_TILE;

/** Empty for a subject that has no tile; nothing for a kind that the app doesn't know. */
export const getBookmarkTileTypeFromSubjectKind = (kind: unknown): TileKey | undefined => {
  const entityType = getEntityTypeFromRelatedEntityKind(kind);
  if (!entityType) return undefined;
  const name = (BookmarkTileType as Partial<Record<EntityType, string>>)[entityType];
  return servedTileTypes.find((served) => served === name) ?? entityTypes.NO_BOOKMARK_TILE;
};
