import { type EntityViewRecord, pageShowing } from '@/store/view/entityView';

export const GET_POST_DETAIL = 'communityActions/GET_POST_DETAIL';

declare module '@/store/view/view' {
  interface ViewPages {
    communityDetail: { post: EntityViewRecord };
  }
}

export const communityDetailReducer = pageShowing('post', GET_POST_DETAIL);
