import { useRef } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { PostTileContainer } from '@/common/tiles/posts/PostTileContainer';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { navigateToPostWithUniqueId } from '@/navigation/uniqueMoves';
import { FlashList, type FlashListRef } from '@/ui/lists/FlashList';
import { useLoadMoreLock } from '@/ui/lists/useLoadMoreLock';
import { NextPage } from '@/ui/loading/Loaded';
import { testIds } from '@/ui/testIds';
import { size } from '@/ui/theme/size';
import { FollowTileContainer } from '../follow/FollowTileContainer';
import { ProfileHead } from '../head/ProfileHead';
import type { ProfileView } from '../profile/profileView';
import { PROFILE_ACTIVITY_TAB_IDS } from './activityTabs';
import { UserCommunityActivity } from './UserCommunityActivity';
import type { ActivityEntry, MemberActivity } from './useMemberActivity';

type Props = {
  view: ProfileView;
  activity?: MemberActivity;
  /** In the preview, what every row does instead of leading on. */
  showPreviewAlert?: () => void;
};

/** The scrolling body of a profile: its head, then the rows of the selected tab. */
export const ProfileList = ({ view, activity, showPreviewAlert }: Props) => {
  const { goToPage } = useLocaleAndNavigation();
  const { bottom } = useSafeAreaInsets();
  const { listEvents } = useLoadMoreLock(() => activity?.loadMore() ?? false, view.isPreview);
  const tab = activity?.tab ?? PROFILE_ACTIVITY_TAB_IDS.MY_POSTS;

  const list = useRef<FlashListRef<ActivityEntry>>(null);
  const scrollYPosition = useRef(0);
  const scrollToPosition = () =>
    list.current?.scrollToOffset({ offset: scrollYPosition.current, animated: true });

  return (
    <FlashList<ActivityEntry>
      ref={list}
      testID={`${testIds.MEMBER_PROFILE_SCROLL_VIEW}-${tab}`}
      data={activity?.entries}
      keyExtractor={(entry) => `${tab}-${'profileId' in entry ? entry.profileId : entry.id}`}
      getItemType={(entry) => ('profileId' in entry ? 'member' : 'post')}
      renderItem={({ item }) =>
        'profileId' in item ? (
          <FollowTileContainer
            {...item}
            showPreviewAlert={showPreviewAlert}
            userProfileProps={{ backHandler: scrollToPosition }}
          />
        ) : (
          <PostTileContainer
            data={item}
            disableLinks={view.isPreview}
            goToPage={showPreviewAlert ?? (() => navigateToPostWithUniqueId(goToPage, item))}
          />
        )
      }
      maintainVisibleContentPosition={{ disabled: true }}
      {...listEvents}
      onScrollBeginDrag={listEvents.onMomentumScrollBegin}
      onScroll={(event) => {
        scrollYPosition.current = event.nativeEvent.contentOffset.y;
        listEvents.onScroll(event);
      }}
      onEndReachedThreshold={0.1}
      contentContainerStyle={{ paddingBottom: bottom + size(6) }}
      ListHeaderComponent={
        <>
          <ProfileHead view={view} showPreviewAlert={showPreviewAlert} />
          {activity && (
            <UserCommunityActivity
              activity={activity}
              isOwnUserProfile={view.isOwnUserProfile}
              userName={view.userAccount?.userName}
            />
          )}
        </>
      }
      ListFooterComponent={activity && <NextPage load={activity.load} />}
    />
  );
};
