import { type EntityViewRecord, pageShowing } from '@/store/view/entityView';

export const GET_SEARCH_RESULTS = 'searchActions/GET_SEARCH_RESULTS';

declare module '@/store/view/view' {
  interface ViewPages {
    search: { results: EntityViewRecord };
  }
}

export const searchReducer = pageShowing('results', GET_SEARCH_RESULTS);
