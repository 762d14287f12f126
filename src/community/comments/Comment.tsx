import { useState } from 'react';
import { LayoutAnimation, StyleSheet, View } from 'react-native';
import type { CommunityComment } from '@/common/tiles/posts/records';
import { screenIds } from '@/config/screenIds';
import { formNames } from '@/forms/tables/formNames';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { getEntity } from '@/store/entities/entitiesReducer';
import type { EntityId } from '@/store/entities/entityActions';
import { entityTypes } from '@/store/entities/entityTypes';
import { useAppSelector } from '@/store/hooks';
import { Loaded } from '@/ui/loading/Loaded';
import { appTheme } from '@/ui/theme/appTheme';
import { CommunityItemType } from '../options/blockReferences';
import { OptionsSheet } from '../options/OptionsSheet';
import { CommentContent } from './CommentContent';
import type { Discussion } from './discussion';
import { PagingButton } from './PagingButton';
import { useCommentList } from './useCommentList';

const useComment = (id: EntityId) =>
  useAppSelector(({ entities }) => getEntity(entities, entityTypes.COMMENT, id));

type ReplyProps = { id: EntityId; discussion: Discussion; onOptions: (reply: CommunityComment) => void };

const Reply = ({ id, discussion, onOptions }: ReplyProps) => {
  const reply = useComment(id);
  if (!reply || reply.isBlockedByCurrentUser) return null;
  return (
    <CommentContent comment={reply} isReply discussion={discussion} editReply={() => onOptions(reply)} />
  );
};

/** A comment with its replies, whose first page is read at once so that their number shows. */
export const Comment = ({ comment, discussion }: { comment: CommunityComment; discussion: Discussion }) => {
  const { showModal, popTo } = useLocaleAndNavigation();
  const { discussionId, replyDeeplink, postComponentId } = discussion;
  const replies = useCommentList(comment.id, true, replyDeeplink);
  const [showingReplies, setShowingReplies] = useState(Boolean(replyDeeplink));
  // The item stays while the sheet fades out.
  const [options, setOptions] = useState({ item: comment, isShown: false });
  const openOptions = (item: CommunityComment) => setOptions({ item, isShown: true });

  const answered = { title: comment.author?.userName, text: comment.message };
  const handleReply = () =>
    showModal(screenIds.CREATE_COMMENT, {
      passProps: {
        form: `${formNames.CREATE_COMMENT}/${comment.id}`,
        parentId: comment.id,
        isReply: true,
        discussionId,
        ...answered,
      },
    });
  const toggleShowReplies = () => {
    LayoutAnimation.easeInEaseOut();
    setShowingReplies(!showingReplies);
  };
  const backToPost = () => popTo(postComponentId);
  const isReply = options.item.id !== comment.id;

  return (
    <View style={styles.thread}>
      {!comment.isBlockedByCurrentUser && (
        <CommentContent
          comment={comment}
          discussion={discussion}
          editReply={() => openOptions(comment)}
          replies={{
            // Where the replies couldn't be read or counted, there must still be a way to them.
            replyCount: Math.max(
              (replies.load.status === 'loaded' ? replies.total : undefined) ?? comment.repliesCount ?? 0,
              replies.ids.length,
            ),
            showingReplies,
            onReply: handleReply,
            onShowReplies: toggleShowReplies,
          }}
        />
      )}
      {showingReplies && (
        <Loaded load={replies.load}>
          {replies.hasPrevious && (
            <PagingButton
              label="comment.interaction.loadOlder"
              load={replies.load}
              onPress={replies.loadPrevious}
            />
          )}
          {replies.ids.map((id) => (
            <Reply key={id} id={id} discussion={discussion} onOptions={openOptions} />
          ))}
          {replies.hasNext && (
            <PagingButton
              label={
                replyDeeplink ? 'comment.interaction.loadNewer' : 'communityInteractions.loadMoreReplies'
              }
              load={replies.load}
              onPress={replies.loadNext}
            />
          )}
        </Loaded>
      )}
      <OptionsSheet
        isVisible={options.isShown}
        type={isReply ? CommunityItemType.REPLY : CommunityItemType.COMMENT}
        data={{ isReportedByCurrentUser: comment.isReportedByCurrentUser, ...options.item }}
        authorId={options.item.author?.id}
        discussionId={discussionId}
        parentId={isReply ? comment.id : discussionId}
        title={isReply ? answered : { title: discussion.parentTitle, text: discussion.parentText }}
        isReply={isReply}
        navigationFuncs={{
          dismissView: () => setOptions((last) => ({ ...last, isShown: false })),
          successBlock: backToPost,
          successBlockAndReportNavigation: backToPost,
          cancelBlockAndReportNavigation: backToPost,
        }}
      />
    </View>
  );
};

/** A deleted comment takes its replies with it. */
export const CommentContainer = ({ id, discussion }: { id: EntityId; discussion: Discussion }) => {
  const comment = useComment(id);
  return comment && !comment.deletionInfo && <Comment comment={comment} discussion={discussion} />;
};

const styles = StyleSheet.create({
  thread: { borderTopWidth: 1, borderTopColor: appTheme.colors.veryLightTone },
});
