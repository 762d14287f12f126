import { array } from 'valibot';
import * as s from '@/gateway/schema';

/** What likes and bookmarks name. */
const contentId = s.map(s.id, String);

export const imageShape = s.record(
  { src: s.text },
  { alt: s.text, focalPoint: s.record({ left: s.number, top: s.number }) },
);

/** The body of an article or page, unread: each block is read by whatever draws its kind. */
export const blocksSchema: s.Schema<unknown[]> = array(s.anything);

/** How much of a recipe comes from the club's supermarket range. */
export const foodRangeCategory = { NOT: 0, WHOLE: 1, PART: 2 } as const;

const articleFields = {
  _type: s.text,
  slug: s.text,
  link: s.text,
  title: s.text,
  description: s.text,
  image: imageShape,
  likesCount: s.number,
};

const recipeTileFields = {
  ...articleFields,
  /** The id under which the food service plans the recipe; some answers name it `recipeDbId`. */
  recipeId: s.id,
  recipeDbId: s.id,
  /** Bits, see `convertRecipeFlagsToIconClass`: without them a recipe would pass for free of dairy and gluten. */
  characteristics: s.vital(s.number),
  zets: s.vital(s.number),
  /** "each" or "per person". */
  zetsType: s.text,
  servings: s.number,
  /** Minutes, as all times are. */
  totalTime: s.number,
  isFoodRange: s.flag,
  /** It has the partner charity's nutrition information. */
  isGlycara: s.flag,
};

const recipeBonavitSchema = s.record(
  { productName: s.text, zetValue: s.number, isBonavitChoiceA: s.flag, isBonavitChoiceB: s.flag },
  { isBonavitChoiceC: s.flag, portionSize: s.number },
);
export type RecipeBonavit = s.Infer<typeof recipeBonavitSchema>;

const nutritionRowSchema = s.record(
  {},
  { type: s.text, typeDescription: s.text, content: s.text, colour: s.text },
);
export type NutritionRow = s.Infer<typeof nutritionRowSchema>;

/** Lists send the tile's fields only. Nothing that a member cooks or counts by may lose a row unnoticed. */
export const recipeSchema = s.record(
  { id: contentId },
  {
    ...recipeTileFields,
    subdescription: s.text,
    privateVideoId: s.id,
    preparationTime: s.number,
    cookingTime: s.number,
    additionalTimeInMinutes: s.number,
    additionalTimeSuffix: s.text,
    bonavits: s.list(recipeBonavitSchema),
    tip: s.text,
    ingredients: s.list(s.text),
    method: s.list(s.text),
    subSections: s.list(s.record({}, { title: s.text, ingredients: s.list(s.text) })),
    diabetesNutritionalInformation: s.list(nutritionRowSchema),
    foodRangeCategoryId: s.number,
    related: s.feed(s.record({ id: contentId }, recipeTileFields)),
  },
);
export type Recipe = s.Infer<typeof recipeSchema>;

/** A recipe that the member planned of late, of which the food service tells only under which id. */
export const recentRecipeSchema: s.Schema<Recipe> = s.map(s.record({ recipeId: s.id }), ({ recipeId }) => ({
  id: String(recipeId),
  recipeId,
}));

const storyTileFields = {
  ...articleFields,
  person: s.text,
  /** Empty or 0 where it isn't told. */
  age: s.map(s.textOrNumber, Number),
  height: s.text,
  /** Pounds, all three. */
  startWeight: s.number,
  currentWeight: s.number,
  lostWeight: s.number,
  /** Before; `image` is after. */
  oldImage: imageShape,
};

export const successStorySchema = s.record(
  { id: contentId },
  {
    ...storyTileFields,
    nestedContent: blocksSchema,
    related: s.feed(s.record({ id: contentId }, storyTileFields)),
  },
);
export type SuccessStory = s.Infer<typeof successStorySchema>;

export const coverPhotoSchema = s.record({ id: contentId, image: imageShape });
export type CoverPhoto = s.Infer<typeof coverPhotoSchema>;

declare module '@/store/entities/entityTypes' {
  interface Entities {
    recipe: Recipe;
    successStory: SuccessStory;
    'cover-photo': CoverPhoto;
  }
}

declare module '@/ui/inspiration/dailyInspiration' {
  interface PageRecord {
    /** Of the recipes' landing page, which shows them itself. */
    foodIdeas?: { id: string | number }[];
  }
}
