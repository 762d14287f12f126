import { type EntityViewRecord, pageShowing } from '@/store/view/entityView';

export const GET_FEATURE_DETAIL = 'featureActions/GET_FEATURE_DETAIL';

declare module '@/store/view/view' {
  interface ViewPages {
    featuresDetail: { feature: EntityViewRecord };
  }
}

export const featuresDetailReducer = pageShowing('feature', GET_FEATURE_DETAIL);
