import { StyleSheet, Text, View } from 'react-native';
import { type CommunityComment, MODERATOR_KIND } from '@/common/tiles/posts/records';
import { getMessage } from '@/messages/catalogue';
import { IconButton } from '@/ui/icons/IconButton';
import { iconNames } from '@/ui/icons/iconNames';
import { Avatar } from '@/ui/pictures/Avatar';
import { TileImage } from '@/ui/pictures/TileImage';
import { testIds } from '@/ui/testIds';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';
import { useMetrics } from '@/ui/theme/useMetrics';
import { MemberText } from '../detail/MemberText';
import { CommentInteractionBar, type ReplyButtonProps } from './CommentInteractionBar';
import type { Discussion } from './discussion';

const { baseStyle, colors, metrics } = appTheme;

const REPLY_INSET = size(10);

type CommentContentProps = {
  comment: CommunityComment;
  isReply?: boolean;
  discussion: Discussion;
  /** Opens the options. */
  editReply: () => void;
  replies?: ReplyButtonProps;
};

const deletionNotice = (isDeletedByAuthor?: boolean) =>
  isDeletedByAuthor
    ? getMessage('commentContent.deletedByMember')
    : getMessage('commentContent.deletedByModerator', { MODERATOR: getMessage('general.user.isAdmin') });

/** The body of one comment or reply. */
export const CommentContent = ({
  comment,
  isReply = false,
  discussion,
  editReply,
  replies,
}: CommentContentProps) => {
  const { id, author, message, mentions, media, deletionInfo } = comment;
  const { commentImageSize } = useMetrics();
  const pictureSide = commentImageSize - (isReply ? REPLY_INSET + size(2) : 0);
  return (
    <View
      ref={String(id) === String(discussion.commentId) ? discussion.commentRef : undefined}
      collapsable={false}
      style={[styles.body, isReply && styles.reply]}
    >
      <View style={styles.heading}>
        <Avatar
          id={author?.id}
          userName={author?.userName ?? ''}
          avatar={author?.avatar}
          userIsModerator={author?.kind === MODERATOR_KIND}
          iconSize={isReply ? 36 : 44}
          showDetails={false}
          linkToProfilePage
          notificationData={discussion.notificationData}
        />
        {!deletionInfo && (
          <IconButton
            icon={iconNames.EXTRA_OPTIONS}
            iconSize={22}
            iconColor={colors.darkTone}
            accessibilityLabel={getMessage('pageHeader.optionsMenu')}
            testID={testIds.COMMENT_EDIT_MENU}
            onPress={editReply}
          />
        )}
      </View>
      {message ? (
        <MemberText text={message} mentions={deletionInfo ? undefined : mentions} style={styles.text} />
      ) : (
        deletionInfo && <Text style={styles.notice}>{deletionNotice(deletionInfo.isDeletedByAuthor)}</Text>
      )}
      {!!media?.content && (
        <View style={styles.picture}>
          <TileImage
            image={media.content}
            width={pictureSide}
            height={pictureSide}
            borderRadius={metrics.borderRadius}
            accessibilityHint=""
          />
        </View>
      )}
      {!deletionInfo && (
        <CommentInteractionBar
          id={id}
          likesCount={comment.likesCount}
          replies={replies}
          disableInteraction={discussion.disableInteraction}
        />
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  body: { paddingTop: size(4), paddingHorizontal: size(4), paddingBottom: size(1) },
  reply: {
    marginLeft: REPLY_INSET,
    marginRight: size(4),
    marginBottom: size(3),
    paddingTop: size(3),
    paddingHorizontal: size(3),
    borderRadius: size(2),
    backgroundColor: colors.warmTone,
  },
  heading: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: size(4),
    marginBottom: size(2),
  },
  // The paragraph brings more space below it than the bar needs.
  text: { paddingHorizontal: 0, marginBottom: -size(3) },
  notice: { ...baseStyle.primaryOriginalItalic, color: colors.darkTone56, marginBottom: size(2) },
  picture: { alignItems: 'center', marginTop: size(3) },
});
