import { StyleSheet, View } from 'react-native';
import { getAccount } from '@/auth/account/accountActions';
import type { CommunityGroup, CommunityPost } from '@/common/tiles/posts/records';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { reportAs } from '@/platform/reporting/reportAs';
import { collectionClearAll } from '@/store/collections/collectionActions';
import { communityPostsCollectionId } from '@/store/collections/collectionIds';
import { getEntity } from '@/store/entities/entitiesReducer';
import type { EntityId } from '@/store/entities/entityActions';
import { entityTypes } from '@/store/entities/entityTypes';
import { useAppSelector } from '@/store/hooks';
import type { AppThunk } from '@/store/types';
import { Loaded } from '@/ui/loading/Loaded';
import { useLoad } from '@/ui/loading/useLoad';
import { colors } from '@/ui/theme/colors';
import { postTagsSelector } from '../../api/communitySelectors';
import { getCommunityGroupPosts, refreshCommunityPosts } from '../../api/feedActions';
import { getCommunityTags } from '../../api/lookUpActions';
import {
  createCommunityPost,
  editCommunityPost,
  getOwnNewestPosts,
  getPostDetail,
  type PostDraft,
} from '../../api/postActions';
import { CrossHeader } from '../ComposerPage';
import { type Publishing, usePublishOnce } from '../usePublishOnce';
import { CreatePost, type CreatePostProps } from './CreatePost';

export type CreatePostScreenProps = Pick<CreatePostProps, 'maxTitleCharacterCount' | 'charLimit'> & {
  editPostId?: EntityId;
  communityGroup?: CommunityGroup;
  /** The order of the group's page, which is read anew for the new post. */
  sortType?: string;
  /** Openers send these along; the stored post is what counts. */
  initialValues?: object;
};

const postPublishing: Publishing<PostDraft, CommunityPost, unknown> = {
  entityType: entityTypes.POST,
  create: createCommunityPost,
  readNewest: getOwnNewestPosts,
  hasWordsOf: (post, { title, text }) =>
    post.title?.trim() === title.trim() && post.text?.trim() === text.trim(),
  adopt: (previousPost, changed) => async (dispatch) => {
    if (changed) await dispatch(editCommunityPost({ ...changed, previousPost }));
    dispatch(collectionClearAll(communityPostsCollectionId()));
  },
};

const refreshGroupPosts = (slug: string, sort?: string) =>
  getCommunityGroupPosts(slug, { includeCommunityGroupPinnedFirst: true, loadMore: false, sort }, true);

const publishPost =
  (create: AppThunk<Promise<unknown>>, group?: CommunityGroup, sort?: string): AppThunk<Promise<void>> =>
  async (dispatch) => {
    await dispatch(create);
    if (group?.slug) dispatch(refreshGroupPosts(group.slug, sort)).catch(reportAs('Error refreshing posts'));
    void dispatch(refreshCommunityPosts());
  };

export const CreatePostWithLocale = ({
  editPostId,
  communityGroup,
  sortType,
  ...limits
}: CreatePostScreenProps) => {
  const { getMessage, dismissModal } = useLocaleAndNavigation();
  const tags = useAppSelector(postTagsSelector);
  const isEdit = editPostId !== undefined;
  const post = useAppSelector(({ entities }) => getEntity(entities, entityTypes.POST, editPostId ?? ''));
  const groupOfPost = useAppSelector(({ entities }) =>
    getEntity(entities, entityTypes.COMMUNITY_GROUP, post?.communityGroupId ?? ''),
  );
  const createOnce = usePublishOnce(postPublishing);
  useLoad(() => getCommunityTags(), []);
  useLoad(() => getAccount(), []);
  const load = useLoad(() => getPostDetail(editPostId ?? ''), [editPostId], { when: isEdit });

  // An empty form would be sent in place of the post.
  if (isEdit && !post) {
    return (
      <View style={styles.page}>
        <CrossHeader text={getMessage('createPost.headerTitle')} onLeftButtonPress={() => dismissModal()} />
        <Loaded load={load} />
      </View>
    );
  }
  return (
    <CreatePost
      maxTitleCharacterCount={limits.maxTitleCharacterCount}
      charLimit={limits.charLimit}
      editPostData={post}
      groupName={(communityGroup ?? groupOfPost)?.name}
      tags={tags}
      send={(written, previousPost) => {
        const draft = { ...written, communityGroupId: communityGroup?.id };
        return previousPost
          ? editCommunityPost({ ...draft, previousPost })
          : publishPost(createOnce(draft), communityGroup, sortType);
      }}
    />
  );
};

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: colors.primaryLight } });
