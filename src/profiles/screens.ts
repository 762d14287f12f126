import type { FeatureScreens, UnsettledProps } from '@/navigation/screens';
import { NotHereYet } from '@/ui/loading/NotHereYet';

declare module '@/navigation/screens' {
  interface Screens {
    USER_PROFILE: UnsettledProps;
    EDIT_USER_PROFILE: UnsettledProps;
    PROFILE_PREVIEW: UnsettledProps;
    AVATAR_CROPPER: UnsettledProps;
    COVER_PHOTO_PICKER: UnsettledProps;
    BOOKMARKS: UnsettledProps;
    COMMUNITY_GROUP: UnsettledProps;
    INACTIVE_MEMBER: UnsettledProps;
    BLOCK_SCREEN: UnsettledProps;
    REPORTING_AND_BLOCKING: UnsettledProps;
  }
}

export const screens: FeatureScreens<'profiles'> = {
  USER_PROFILE: NotHereYet,
  EDIT_USER_PROFILE: NotHereYet,
  PROFILE_PREVIEW: NotHereYet,
  AVATAR_CROPPER: NotHereYet,
  COVER_PHOTO_PICKER: NotHereYet,
  BOOKMARKS: NotHereYet,
  COMMUNITY_GROUP: NotHereYet,
  INACTIVE_MEMBER: NotHereYet,
  BLOCK_SCREEN: NotHereYet,
  REPORTING_AND_BLOCKING: NotHereYet,
};
