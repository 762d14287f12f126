import { useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { handleAddComment } from '@/common/interactions/barMoves';
import {
  BookmarkButton,
  CreateCommentButton,
  InteractionBar,
  LikeButton,
} from '@/common/interactions/InteractionBar';
import { RelatedEntityKind } from '@/common/interactions/interactionKinds';
import { CommunityGroupSubtitle } from '@/common/tiles/posts/CommunityGroupSubtitle';
import { type CommunityPost, MODERATOR_KIND } from '@/common/tiles/posts/records';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { reportAs } from '@/platform/reporting/reportAs';
import { PageHeader } from '@/ui/header/PageHeader';
import { PageHeaderButtonType, PageHeaderType } from '@/ui/header/pageHeaderTypes';
import { Loaded } from '@/ui/loading/Loaded';
import type { Load } from '@/ui/loading/useLoad';
import { Avatar } from '@/ui/pictures/Avatar';
import { ScalableImage } from '@/ui/pictures/ScalableImage';
import { testIds } from '@/ui/testIds';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';
import { CommentSectionContainer } from '../comments/CommentSection';
import type { CommentLink } from '../comments/discussion';
import { CommunityItemType, type NotificationData } from '../options/blockReferences';
import { OptionsSheet } from '../options/OptionsSheet';
import { ActivityContainer } from './ActivityContainer';
import { CommunityDetailGroupHeader } from './CommunityDetailGroupHeader';
import { PostSkeleton } from './PostSkeleton';
import { PostText } from './PostText';
import { useScrollToComment } from './useScrollToComment';

const { baseStyle, colors } = appTheme;

type CommunityDetailProps = {
  load: Load;
  /** With its group. Absent where there is no such post any more. */
  post?: CommunityPost;
  componentId: string;
  isModal?: boolean;
  showCommunityGroupHeader: boolean;
  link: CommentLink;
  /** Comments or replies around the linked one are on their way. */
  isLinkLoading: boolean;
  scrollToEndOnCommentsLoaded?: boolean;
  notificationData: NotificationData;
  onPostDeleted: () => void;
};

const PostBlock = ({
  post,
  notificationData,
}: {
  post: CommunityPost;
  notificationData: NotificationData;
}) => {
  const { author, title, media } = post;
  return (
    <>
      <View style={styles.heading}>
        <Avatar
          id={author?.id}
          userName={author?.userName ?? ''}
          avatar={author?.avatar}
          userIsModerator={author?.kind === MODERATOR_KIND}
          linkToProfilePage
          testID={testIds.POST_AUTHOR}
          notificationData={notificationData}
          details={
            <CommunityGroupSubtitle
              communityGroupName={post.communityGroup?.name ?? post.communityGroupName}
            />
          }
        />
        {!!title && (
          <Text accessibilityRole="header" style={styles.title}>
            {title}
          </Text>
        )}
      </View>
      {!!media?.content && <ScalableImage source={{ uri: media.content }} style={styles.picture} />}
      <PostText post={post} />
      <View style={styles.divider} />
      <ActivityContainer
        createdDate={post.createdDate}
        latestActivityDate={post.latestActivityDate}
        tags={post.tags}
      />
    </>
  );
};

export const CommunityDetail = ({
  load,
  post: heldPost,
  componentId,
  isModal,
  showCommunityGroupHeader,
  link,
  isLinkLoading,
  scrollToEndOnCommentsLoaded,
  notificationData,
  onPostDeleted,
}: CommunityDetailProps) => {
  const { getMessage, showModal, popTo, popToRoot } = useLocaleAndNavigation();
  const [showOptions, setShowOptions] = useState(false);
  const { scrollRef, contentRef, commentRef, ...scrollEvents } = useScrollToComment(
    isLinkLoading,
    scrollToEndOnCommentsLoaded,
  );
  const post = load.status === 'loaded' ? heldPost : undefined;
  const unjoinedGroup = post?.communityGroup?.hasJoined ? undefined : post?.communityGroup;

  return (
    <View style={styles.screen}>
      <PageHeader
        type={PageHeaderType.SUB_PAGE}
        text={getMessage(load.status === 'loaded' ? 'communityDetail.title' : 'appNavigationLinks.community')}
        leftButtonType={isModal ? PageHeaderButtonType.CROSS : PageHeaderButtonType.BACK}
        rightButtonType={post ? PageHeaderButtonType.OPTIONS : PageHeaderButtonType.NONE}
        onRightButtonPress={() => setShowOptions(true)}
      />
      <Loaded
        load={load}
        skeleton={<PostSkeleton />}
        isEmpty={!post}
        empty={getMessage('communityDetail.deletedText')}
      >
        {post && (
          <>
            <ScrollView ref={scrollRef} {...scrollEvents} testID={testIds.COMMUNITY_POST_SCROLL_VIEW}>
              <View ref={contentRef} collapsable={false}>
                {showCommunityGroupHeader && unjoinedGroup && (
                  <CommunityDetailGroupHeader communityGroup={unjoinedGroup} />
                )}
                <PostBlock post={post} notificationData={notificationData} />
                <CommentSectionContainer
                  {...link}
                  discussionId={post.id}
                  parentTitle={post.title}
                  parentText={post.text}
                  commentRef={commentRef}
                  postComponentId={componentId}
                  disableInteraction={Boolean(unjoinedGroup)}
                  notificationData={notificationData}
                />
              </View>
            </ScrollView>
            <InteractionBar>
              <LikeButton article={post} type={RelatedEntityKind.POST} testID={testIds.LIKE_INTERACTION} />
              <BookmarkButton
                article={post}
                type={RelatedEntityKind.POST}
                testID={testIds.BOOKMARK_INTERACTION}
              />
              <CreateCommentButton post={post} flexGrow onPress={() => handleAddComment(post, showModal)} />
            </InteractionBar>
            <OptionsSheet
              isVisible={showOptions}
              type={CommunityItemType.POST}
              data={post}
              authorId={post.author?.id}
              notificationData={notificationData}
              onPostDeleted={onPostDeleted}
              navigationFuncs={{
                dismissView: () => setShowOptions(false),
                successBlockAndReportNavigation: () =>
                  popToRoot(componentId).catch(reportAs('Error leaving a blocked post')),
                cancelBlockAndReportNavigation: () => popTo(componentId),
              }}
            />
          </>
        )}
      </Loaded>
    </View>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.primaryLight },
  heading: { alignItems: 'flex-start', gap: size(4), padding: size(4) },
  // As wide as the screen at most, so that a long word breaks.
  title: { ...baseStyle.strong, maxWidth: '100%' },
  picture: { marginBottom: size(4) },
  divider: {
    height: 1,
    marginTop: size(1),
    marginHorizontal: size(4),
    backgroundColor: colors.veryLightTone,
  },
});
