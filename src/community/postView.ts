import type { CommunityPost } from '@/common/tiles/posts/records';
import { type EntityViewRecord, pageShowing } from '@/store/view/entityView';

export const GET_POST_DETAIL = 'communityActions/GET_POST_DETAIL';

declare module '@/store/actions' {
  interface Payloads {
    [GET_POST_DETAIL]: Promise<{ data: CommunityPost }>;
  }
}

declare module '@/store/view/view' {
  interface ViewPages {
    communityDetail: { post: EntityViewRecord };
  }
}

export const communityDetailReducer = pageShowing('post', GET_POST_DETAIL);
