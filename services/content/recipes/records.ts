/*
 * Shapes recipes into tiles, and into article entries whose tiles are made on request.
 */
import type { Context } from 'hono';
import { RelatedEntityKind } from '@/common/interactions/interactionKinds';
import { type Recipe, recipes } from '../../food/recipes';
import { imageRecord } from '../../media/pictures';
import type { Article } from '../articles/records';

/**
 * The picture's name is taken out of the record and an image record, given the recipe's title,
 * goes in its place.
 */
export const recipeTile = (c: Context, { record: { picture, ...rest } }: Recipe) => ({
  ...rest,
  _type: 'RecipeTile',
  image: imageRecord(c, picture, rest.title),
});

export const recipeArticles = recipes.map(
  (recipe): Article => ({
    id: recipe.record.id,
    kind: RelatedEntityKind.RECIPE,
    earlierLikes: recipe.record.likesCount,
    // Waits for a request, because the image needs its context.
    tile: (c) => recipeTile(c, recipe),
  }),
);
