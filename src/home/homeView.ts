/*
 * Ties the home view's `profile` entry to the GET_PROFILE request and registers its type.
 */
import { GET_PROFILE } from '@/auth/profile/profileActions';
import { type EntityViewRecord, pageShowing } from '@/store/view/entityView';

declare module '@/store/view/view' {
  interface ViewPages {
    home: { profile: EntityViewRecord };
  }
}

export const homeReducer = pageShowing('profile', GET_PROFILE);
