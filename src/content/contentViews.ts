import { type EntityViewRecord, pageShowing } from '@/store/view/entityView';

export const GET_SUCCESS_STORIES_DETAIL = 'successStoryActions/GET_SUCCESS_STORIES_DETAIL';
export const GET_FEATURE_DETAIL = 'featureActions/GET_FEATURE_DETAIL';
export const GET_STATIC_CONTENT = 'componentActions/GET_STATIC_CONTENT';

declare module '@/store/view/view' {
  interface ViewPages {
    successStoriesDetail: { successStory: EntityViewRecord };
    featuresDetail: { feature: EntityViewRecord };
    staticContent: { page: EntityViewRecord };
  }
}

export const successStoriesDetailReducer = pageShowing('successStory', GET_SUCCESS_STORIES_DETAIL);
export const featuresDetailReducer = pageShowing('feature', GET_FEATURE_DETAIL);
export const staticContentReducer = pageShowing('page', GET_STATIC_CONTENT);
