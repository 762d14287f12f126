import { useState } from 'react';
import { AppRecordingScreenNames } from '@/analytics/recordingScreenNames';
import { PostTileContainer } from '@/common/tiles/posts/PostTileContainer';
import type { CommunityGroup, CommunityPost } from '@/common/tiles/posts/records';
import { GET_COMMUNITY_GROUP_POSTS, getCommunityGroupPosts } from '@/community/api/feedActions';
import { hasMorePosts, isEmptied, loadOfEmptied, unbounded } from '@/community/api/postListState';
import {
  groupSortedCommunityPinnedPostSelector,
  unjoinedGroupCommunityPostSelector,
} from '@/community/api/postSelectors';
import { screenIds } from '@/config/screenIds';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { useAppSelector } from '@/store/hooks';
import { makeIsLoadingSelector } from '@/store/slices/async';
import { StartChatButton } from '@/ui/buttons/StartChatButton';
import { ArticleList } from '@/ui/lists/ArticleList';
import { isSkeletonItem } from '@/ui/lists/createSkeletonItems';
import { useIsAwaited } from '@/ui/loading/useIsAwaited';
import { useLoad } from '@/ui/loading/useLoad';
import { CommunitySkeleton } from '@/ui/skeletons/CommunitySkeleton';
import { GroupHeaderContainer } from './GroupHeaderContainer';

const isLoadingSelector = makeIsLoadingSelector(GET_COMMUNITY_GROUP_POSTS);

/** The group's header and posts. Joining and leaving start it anew, newest first. */
export const GroupContentContainer = ({ group }: { group: CommunityGroup }) => {
  const { getMessage, goToPage } = useLocaleAndNavigation();
  const { slug = '', hasJoined = false } = group;
  const [sortType, setSortType] = useState('-id');
  const selectPosts = hasJoined ? groupSortedCommunityPinnedPostSelector : unjoinedGroupCommunityPostSelector;
  const { entities, pagination } = useAppSelector((state) => selectPosts(state, slug, sortType));
  const load = useLoad(
    () =>
      getCommunityGroupPosts(
        slug,
        { sort: sortType, includeCommunityGroupPinnedFirst: hasJoined, loadMore: false },
        true,
      ),
    [slug, sortType],
    { reportAs: 'Error loading a group’s posts' },
  );
  const isEmpty = isEmptied(entities.length, pagination);
  const isOnItsWay = useIsAwaited((state) => isEmpty && isLoadingSelector(state));
  const hasMore = hasJoined && hasMorePosts(entities.length, pagination);

  const open = (post: CommunityPost) =>
    goToPage(screenIds.COMMUNITY_DETAIL_FROM_GROUP, {
      passProps: {
        article: { ...post, communityGroup: group },
        showCommunityGroupHeader: false,
        recordingScreenName: `${AppRecordingScreenNames.COMMUNITY_GROUP_POST} - ${post.title ?? ''}`,
      },
    });

  return (
    <>
      <ArticleList
        load={isEmpty ? loadOfEmptied(load, isOnItsWay) : load}
        items={entities}
        pagination={unbounded}
        loadMore={hasMore ? () => getCommunityGroupPosts(slug, { sort: sortType }) : undefined}
        skeletonPageId={screenIds.COMMUNITY}
        emptyTitle={getMessage('communityOverview.emptyScreen.title')}
        listHeaderItem={<GroupHeaderContainer group={group} sortType={sortType} onSort={setSortType} />}
        renderItem={({ item, index }) =>
          isSkeletonItem(item) ? (
            <CommunitySkeleton />
          ) : (
            <PostTileContainer
              testID={`GroupPost${index + 1}`}
              isGroupTile
              data={item}
              goToPage={() => open(item)}
            />
          )
        }
      />
      {hasJoined && <StartChatButton sortType={sortType} communityGroup={group} />}
    </>
  );
};
