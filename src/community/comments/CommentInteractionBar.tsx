import { StyleSheet, Text, View } from 'react-native';
import { ConnectedInteractionToggle } from '@/common/interactions/ConnectedInteractionToggle';
import { type InteractionButtonProps, InteractionFace } from '@/common/interactions/InteractionFace';
import { InteractionType, RelatedEntityKind } from '@/common/interactions/interactionKinds';
import { useLikesCount } from '@/common/interactions/useLikesCount';
import { getMessage } from '@/messages/catalogue';
import { Button } from '@/ui/buttons/Button';
import { IconButton } from '@/ui/icons/IconButton';
import { iconNames } from '@/ui/icons/iconNames';
import { testIds } from '@/ui/testIds';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';

const { baseStyle, colors, icons } = appTheme;

export type ReplyButtonProps = {
  replyCount?: number;
  showingReplies: boolean;
  onReply: () => void;
  onShowReplies: () => void;
};

/** Replies can be read also where the member can't write any. */
const ReplyButton = ({
  replyCount = 0,
  showingReplies,
  onReply,
  onShowReplies,
  disabled,
}: ReplyButtonProps & { disabled: boolean }) => (
  <View style={styles.replies}>
    <Button testID={testIds.REPLY_INTERACTION} disabled={disabled} onPress={onReply} style={styles.control}>
      <Text style={[styles.label, disabled && styles.disabled]}>
        {getMessage('general.post.reply.label')}
      </Text>
    </Button>
    {replyCount > 0 && (
      <IconButton
        icon={showingReplies ? iconNames.ARROW_UP : iconNames.ARROW_DOWN}
        iconSize={14}
        iconColor={colors.green500}
        testID={testIds.REPLY_DROPDOWN_INTERACTION}
        accessibilityLabel={getMessage('communityDetail.showRepliesAccessibility')}
        accessibilityState={{ expanded: showingReplies }}
        isRepeatable
        hitSlop={0}
        onPress={onShowReplies}
        containerStyle={styles.control}
        contentContainerStyle={[styles.pill, showingReplies && styles.openPill]}
      >
        <Text style={styles.label}>{replyCount}</Text>
      </IconButton>
    )}
  </View>
);

type LikeProps = InteractionButtonProps & { likeCount?: number; hideLabel?: boolean };

const CommentLikeButton = ({ likeCount = 0, hideLabel, ...button }: LikeProps) => {
  const label = [styles.label, button.disabled && styles.disabled];
  return (
    <InteractionFace
      {...button}
      icon={button.isActive ? icons.likedIcon : icons.likeIcon}
      iconSize={18}
      accessibilityLabel={getMessage('communityDetail.likeAccessibility')}
    >
      {!hideLabel && (
        <Text style={label}>
          {getMessage(button.isActive ? 'general.post.like.ctaUnlike' : 'general.post.like.cta', {
            TOTAL_LIKES: 0,
          })}
        </Text>
      )}
      <Text style={[label, styles.count]}>{likeCount > 0 ? likeCount : ''}</Text>
    </InteractionFace>
  );
};

type CommentInteractionBarProps = {
  id: number;
  likesCount?: number;
  /** Absent under a reply. */
  replies?: ReplyButtonProps;
  disableInteraction: boolean;
};

export const CommentInteractionBar = ({
  id,
  likesCount,
  replies,
  disableInteraction,
}: CommentInteractionBarProps) => (
  <View style={styles.bar}>
    {replies && <ReplyButton {...replies} disabled={disableInteraction} />}
    <ConnectedInteractionToggle
      interactionType={InteractionType.LIKE}
      targetId={String(id)}
      targetType={RelatedEntityKind.COMMENT}
      component={CommentLikeButton}
      likeCount={useLikesCount(id, likesCount)}
      useReachable
      disabled={disableInteraction}
      hitSlop={0}
      containerStyle={styles.control}
    />
  </View>
);

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between' },
  replies: { flexDirection: 'row', gap: size(2) },
  control: { minWidth: size(11), minHeight: size(11), justifyContent: 'center' },
  label: { ...baseStyle.primaryFootnote, color: colors.primaryDark },
  disabled: { color: colors.midTone },
  // Always there, so that the bar doesn't move with the first like.
  count: { minWidth: size(5) },
  pill: {
    gap: size(2),
    paddingHorizontal: size(3),
    paddingVertical: size(1),
    borderRadius: size(4),
    backgroundColor: colors.warmTone,
  },
  openPill: { backgroundColor: colors.primaryLight },
});
