import type { FeatureScreens, PropsOf } from '@/navigation/screens';
import { AvatarCropper } from './avatar/AvatarCropper';
import { BookmarksContainer } from './bookmarks/BookmarksContainer';
import { CoverPhotoPickerContainer } from './cover/CoverPhotoPickerContainer';
import { EditProfileContainer } from './edit/EditProfileContainer';
import { CommunityGroupDetailContainer } from './group/CommunityGroupDetailContainer';
import { BlockScreenContainer, type BlockScreenProps } from './moderation/BlockScreenContainer';
import { ReportingAndBlockingContainer } from './moderation/ReportingAndBlockingContainer';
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
    BOOKMARKS: PropsOf<typeof BookmarksContainer>;
    COMMUNITY_GROUP: PropsOf<typeof CommunityGroupDetailContainer>;
    INACTIVE_MEMBER: PropsOf<typeof InactiveMember>;
    BLOCK_SCREEN: BlockScreenProps;
    REPORTING_AND_BLOCKING: PropsOf<typeof ReportingAndBlockingContainer>;
  }
}

export const screens: FeatureScreens<'profiles'> = {
  USER_PROFILE: UserProfileContainer,
  EDIT_USER_PROFILE: EditProfileContainer,
  PROFILE_PREVIEW: ProfilePreviewContainer,
  AVATAR_CROPPER: AvatarCropper,
  COVER_PHOTO_PICKER: CoverPhotoPickerContainer,
  BOOKMARKS: BookmarksContainer,
  COMMUNITY_GROUP: CommunityGroupDetailContainer,
  INACTIVE_MEMBER: InactiveMember,
  BLOCK_SCREEN: BlockScreenContainer,
  REPORTING_AND_BLOCKING: ReportingAndBlockingContainer,
};
