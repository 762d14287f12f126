import type { FeatureScreens, PropsOf, UnsettledProps } from '@/navigation/screens';
import { NotHereYet } from '@/ui/loading/NotHereYet';
import { AvatarCropper } from './avatar/AvatarCropper';
import { CoverPhotoPickerContainer } from './cover/CoverPhotoPickerContainer';
import { EditProfileContainer } from './edit/EditProfileContainer';
import { InactiveMember } from './profile/InactiveMember';
import { ProfilePreviewContainer } from './profile/ProfilePreview';
import { UserProfileContainer, type UserProfileProps } from './profile/UserProfileContainer';

declare module '@/navigation/screens' {
  interface Screens {
    USER_PROFILE: UserProfileProps;
    EDIT_USER_PROFILE: PropsOf<typeof EditProfileContainer>;
    PROFILE_PREVIEW: PropsOf<typeof ProfilePreviewContainer>;
    AVATAR_CROPPER: PropsOf<typeof AvatarCropper>;
    COVER_PHOTO_PICKER: PropsOf<typeof CoverPhotoPickerContainer>;
    BOOKMARKS: UnsettledProps;
    COMMUNITY_GROUP: UnsettledProps;
    INACTIVE_MEMBER: PropsOf<typeof InactiveMember>;
    BLOCK_SCREEN: UnsettledProps;
    REPORTING_AND_BLOCKING: UnsettledProps;
  }
}

export const screens: FeatureScreens<'profiles'> = {
  USER_PROFILE: UserProfileContainer,
  EDIT_USER_PROFILE: EditProfileContainer,
  PROFILE_PREVIEW: ProfilePreviewContainer,
  AVATAR_CROPPER: AvatarCropper,
  COVER_PHOTO_PICKER: CoverPhotoPickerContainer,
  BOOKMARKS: NotHereYet,
  COMMUNITY_GROUP: NotHereYet,
  INACTIVE_MEMBER: InactiveMember,
  BLOCK_SCREEN: NotHereYet,
  REPORTING_AND_BLOCKING: NotHereYet,
};
