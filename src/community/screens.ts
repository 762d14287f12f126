import type { FeatureScreens, PropsOf } from '@/navigation/screens';
import {
  type CreateCommentScreenProps,
  CreateCommentWithLocale,
} from './composer/comment/CreateCommentContainer';
import { AddPhoto, type AddPhotoProps } from './composer/photo/AddPhoto';
import { type CreatePostScreenProps, CreatePostWithLocale } from './composer/post/CreatePostContainer';
import { TagSelector, type TagSelectorProps } from './composer/post/TagSelector';
import { CommunityDetailContainer, type PostScreenProps } from './detail/CommunityDetailContainer';
import { CommunityOverviewContainer } from './feed/CommunityOverviewContainer';
import type { OptionsProps } from './options/CommunityInteractionContainer';
import { OptionsSheet } from './options/OptionsSheet';

declare module '@/navigation/screens' {
  interface Screens {
    COMMUNITY: PropsOf<typeof CommunityOverviewContainer>;
    COMMUNITY_DETAIL: PostScreenProps;
    COMMUNITY_DETAIL_FROM_GROUP: PostScreenProps;
    COMMUNITY_INTERACTION: OptionsProps;
    CREATE_POST: CreatePostScreenProps;
    CREATE_COMMENT: CreateCommentScreenProps;
    TAG_SELECTOR: TagSelectorProps;
    ADD_PHOTO: AddPhotoProps;
  }
}

export const screens: FeatureScreens<'community'> = {
  COMMUNITY: CommunityOverviewContainer,
  COMMUNITY_DETAIL: CommunityDetailContainer,
  COMMUNITY_DETAIL_FROM_GROUP: CommunityDetailContainer,
  COMMUNITY_INTERACTION: OptionsSheet,
  CREATE_POST: CreatePostWithLocale,
  CREATE_COMMENT: CreateCommentWithLocale,
  TAG_SELECTOR: TagSelector,
  ADD_PHOTO: AddPhoto,
};
