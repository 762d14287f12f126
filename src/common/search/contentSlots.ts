import { type EntityViewRecord, pageShowing } from '@/store/view/entityView';

export const GET_RECIPE_DETAIL = 'recipeActions/GET_RECIPE_DETAIL';
export const GET_SUCCESS_STORIES_DETAIL = 'successStoryActions/GET_SUCCESS_STORIES_DETAIL';
export const GET_STATIC_CONTENT = 'componentActions/GET_STATIC_CONTENT';

declare module '@/store/view/view' {
  interface ViewPages {
    recipeDetail: { recipe: EntityViewRecord };
    successStoriesDetail: { successStory: EntityViewRecord };
    staticContent: { page: EntityViewRecord };
  }
}

/** Each names what was asked for last. A screen that can lie under another of its kind reads by its own slug. */
export const contentSlots = {
  RECIPE: 'view.pages.recipeDetail.recipe',
  SUCCESS_STORY: 'view.pages.successStoriesDetail.successStory',
  PAGE: 'view.pages.staticContent.page',
} as const;

export const recipeDetailReducer = pageShowing('recipe', GET_RECIPE_DETAIL);
export const successStoriesDetailReducer = pageShowing('successStory', GET_SUCCESS_STORIES_DETAIL);
export const staticContentReducer = pageShowing('page', GET_STATIC_CONTENT);
