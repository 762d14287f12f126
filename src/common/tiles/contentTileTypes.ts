/** What stands in an item's `_type`. The two success story names are crossed, as the service has them. */
export const contentTileTypes = {
  BUTTON: 'ButtonBackgroundIconTile',
  FEATURE: 'Feature',
  FEATURE_TILE: 'FeatureTile',
  RECIPE_TILE: 'RecipeTile',
  RECIPE_BOOKMARK_TILE: 'BookmarkRecipeTile',
  RECIPE: 'Recipe',
  SUCCESS_STORY: 'SuccessStoryTile',
  SUCCESS_STORY_TILE: 'SuccessStory',
  PUBLIC_SUCCESS_STORY: 'PublicSuccessStoryTile',
  POST: 'Post',
  SEARCH_POST: 'PostTile',
  SKELETON_TILE: 'SkeletonTile',
  WEIGH_IN_POST: 'WeighInPost',
  DEFAULT: 'Default',
} as const;

export type Picture = { src?: string };

/** What tiles read of a record. Lists, bookmarks and the home screen each get a different cut of it. */
export type TiledContent = {
  id: string | number;
  _type?: string;
  title?: string;
  link?: string;
  image?: Picture;
};
export type TiledRecipe = TiledContent & { zets?: number; characteristics?: number; isGlycara?: boolean };
export type TiledStory = TiledContent & { person?: string; oldImage?: Picture; lostWeight?: number };
