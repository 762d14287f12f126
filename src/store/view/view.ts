import { type PaginationViewsState, paginationViewsReducer } from '../collections/paginationViews';
import { combineReducersNamed } from '../combineReducersNamed';
import { fieldHandlers, type Handled, handleActionsAsync } from '../handleActionsAsync';
import { type ComponentsState, componentsReducer } from './components';
import { type EntityViewRecord, entityViewReducer } from './entityView';
import { withLoadingCount } from './withLoadingCount';

export type ZetsEstimatorState = {
  zetsEstimatorProduct: { productName?: string; [field: string]: unknown } | null;
  nutritionalInfo: Record<string, unknown> | null;
  zetsEstimate: { zetsPerPortion: number | string } | null;
  dailyZetsRequestsData: {
    firstRequestInDayDate: Date | string;
    requestsCount: number;
    dailyLimitReached: boolean;
  };
};

const { set } = fieldHandlers<ZetsEstimatorState>();

const zetsEstimator = handleActionsAsync<ZetsEstimatorState>(
  {
    'zetsEstimatorActions/ADD_ZETS_ESTIMATOR_PRODUCT': set('zetsEstimatorProduct'),
    'zetsEstimatorActions/ADD_ZETS_ESTIMATOR_NUTRITIONAL_INFO': set('nutritionalInfo'),
    'zetsEstimatorActions/ADD_ZETS_ESTIMATE': set('zetsEstimate'),
    'zetsEstimatorActions/SET_DAILY_ZETS_ESTIMATE_REQUESTS_DATA': set('dailyZetsRequestsData'),
    'plannerSearchActions/UPDATE_PRODUCT_NAME': (state, { payload }: Handled<string>) => ({
      ...state,
      zetsEstimatorProduct: { ...state.zetsEstimatorProduct, productName: payload },
    }),
  },
  {
    zetsEstimatorProduct: null,
    nutritionalInfo: null,
    zetsEstimate: null,
    dailyZetsRequestsData: {
      firstRequestInDayDate: new Date(),
      requestsCount: 0,
      dailyLimitReached: false,
    },
  },
);

const shows = (actionType: string) => withLoadingCount(entityViewReducer, actionType);

type PagesState = {
  communityDetail: { post: EntityViewRecord };
  search: { results: EntityViewRecord };
  recipeDetail: { recipe: EntityViewRecord };
  successStoriesDetail: { successStory: EntityViewRecord };
  featuresDetail: { feature: EntityViewRecord };
  staticContent: { page: EntityViewRecord };
  home: { profile: EntityViewRecord };
  zetsEstimator: ZetsEstimatorState;
};

const pages = combineReducersNamed<PagesState>({
  communityDetail: combineReducersNamed({ post: shows('communityActions/GET_POST_DETAIL') }),
  search: combineReducersNamed({ results: shows('searchActions/GET_SEARCH_RESULTS') }),
  recipeDetail: combineReducersNamed({ recipe: shows('recipeActions/GET_RECIPE_DETAIL') }),
  successStoriesDetail: combineReducersNamed({
    successStory: shows('successStoryActions/GET_SUCCESS_STORIES_DETAIL'),
  }),
  featuresDetail: combineReducersNamed({ feature: shows('featureActions/GET_FEATURE_DETAIL') }),
  staticContent: combineReducersNamed({ page: shows('componentActions/GET_STATIC_CONTENT') }),
  home: combineReducersNamed({ profile: shows('profileActions/GET_PROFILE') }),
  zetsEstimator,
});

/** State of screens and shared controls, as against server data. */
export type ViewState = {
  components: ComponentsState;
  collectionPagination: PaginationViewsState;
  pages: PagesState;
};

export const viewReducer = combineReducersNamed<ViewState>({
  components: componentsReducer,
  collectionPagination: paginationViewsReducer,
  pages,
});
