import { type EntityViewRecord, pageShowing } from '@/store/view/entityView';

export const GET_PRODUCT_DETAIL = 'shopActions/GET_PRODUCT_DETAIL';

declare module '@/store/view/view' {
  interface ViewComponents {
    productDetail: { product: EntityViewRecord };
  }
}

export const productDetailReducer = pageShowing('product', GET_PRODUCT_DETAIL);
