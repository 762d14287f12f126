import { type PaginationViewsState, paginationViewsReducer } from '../collections/paginationViews';
import { combineReducersNamed, type ReducerMap } from '../combineReducersNamed';

/** What single pages keep. Each feature adds its own with `declare module './view'`. */
// biome-ignore lint/suspicious/noEmptyInterface: filled by the features
export interface ViewPages {}

/** Small states of controls that several screens share; added in the same way. */
// biome-ignore lint/suspicious/noEmptyInterface: filled by the rooms that have the controls
export interface ViewComponents {}

/** State of screens and shared controls, as against server data. */
export type ViewState = {
  components: ViewComponents;
  collectionPagination: PaginationViewsState;
  pages: ViewPages;
};

export const createViewReducer = (pages: ReducerMap<ViewPages>, components: ReducerMap<ViewComponents>) =>
  combineReducersNamed<ViewState>({
    components: combineReducersNamed<ViewComponents>(components),
    collectionPagination: paginationViewsReducer,
    pages: combineReducersNamed<ViewPages>(pages),
  });
