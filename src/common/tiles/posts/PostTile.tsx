/*
 * Draws a community post as a card: author and pin at the top, then title and bookmark, an
 * optional picture and the footer with its counts. A tap on the card calls `goToPage`, while the
 * controls inside take their own taps. Group membership and the place where the card is shown
 * decide which pin flag counts and whether there is a bookmark. With `disableLinks`, pin and
 * bookmark are given `goToPage` as their action and the avatar loses its link.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { ConnectedInteractionToggle } from '@/common/interactions/ConnectedInteractionToggle';
import { InteractionType, RelatedEntityKind } from '@/common/interactions/interactionKinds';
import { getMessage } from '@/messages/catalogue';
import { maskSensitiveView } from '@/platform/sessionRecording';
import { Icon } from '@/ui/icons/Icon';
import { iconNames } from '@/ui/icons/iconNames';
import { Avatar } from '@/ui/pictures/Avatar';
import { TileImage } from '@/ui/pictures/TileImage';
import { appTheme } from '@/ui/theme/appTheme';
import { cardShadow } from '@/ui/theme/cardShadow';
import { size } from '@/ui/theme/size';
import { TileBookmark } from '../TileBookmark';
import { CommunityGroupSubtitle } from './CommunityGroupSubtitle';
import { PinInteraction } from './PinInteraction';
import { type CommunityPost, MODERATOR_KIND } from './records';
import { SocialFooter } from './SocialFooter';

const { baseStyle, colors, metrics } = appTheme;

export type PostTileProps = {
  data: CommunityPost;
  goToPage: () => void;
  /**
   * Turns the pin from a plain mark, shown just on pinned posts, into a button that is there
   * either way.
   */
  userIsModerator?: boolean;
  testID?: string;
  /** On a group's own page. */
  isGroupTile?: boolean;
  /** For previews: every tap counts as one on the card. */
  disableLinks?: boolean;
};

/**
 * `customToggleActive` replaces the pin's own action; left undefined, the toggle keeps it.
 */
type ModeratorPinProps = { post: CommunityPost; isInGroup: boolean; customToggleActive?: () => void };

const ModeratorPin = ({ post, isInGroup, customToggleActive }: ModeratorPinProps) => {
  // The flag read here and the `interactionType` below must go by the same test, or the button
  // would show one pin and change the other.
  const isPinned = isInGroup ? post.isCommunityGroupPinned : post.isPinned;
  return (
    <ConnectedInteractionToggle
      interactionType={isInGroup ? InteractionType.PIN_TO_GROUP : InteractionType.PIN}
      targetId={String(post.id)}
      targetType={RelatedEntityKind.POST}
      component={PinInteraction}
      isPinned={isPinned}
      customIsActive={isPinned}
      customToggleActive={customToggleActive}
      useReachable
    />
  );
};

export const PostTile = ({
  data,
  goToPage,
  userIsModerator,
  testID,
  isGroupTile,
  disableLinks,
}: PostTileProps) => {
  const { id, title, author, media, communityGroup } = data;
  // `||` and not `??`, so an empty group name also falls back to the one on the post itself.
  const groupName = communityGroup?.name || data.communityGroupName;
  // A post without a group record can be bookmarked by anyone; one with a record needs the reader
  // to have joined.
  const isBookmarkable = !communityGroup || communityGroup.hasJoined;
  // The mark for readers who aren't moderators. On a group's page it takes both membership and the
  // group's pin: a post pinned there shows none to someone who hasn't joined. Elsewhere the
  // general pin alone decides.
  const isMarked = isGroupTile ? communityGroup?.hasJoined && data.isCommunityGroupPinned : data.isPinned;

  // `accessible={false}` keeps the card from merging into one element, so screen readers reach
  // avatar, pin, title and bookmark one by one; the title carries the hint about opening the post.
  // `collapsable={false}` keeps the header as a native view, which Android might otherwise flatten
  // away and leave the `maskSensitiveView` ref without a target. The moderator's pin goes by
  // whether the post has a group name, not by `isGroupTile`.
  return (
    <Pressable accessible={false} testID={testID} onPress={() => goToPage()} style={styles.card}>
      <View ref={maskSensitiveView} collapsable={false} style={styles.header}>
        <Avatar
          id={author?.id}
          userName={author?.userName ?? ''}
          avatar={author?.avatar}
          userIsModerator={author?.kind === MODERATOR_KIND}
          linkToProfilePage={!disableLinks}
          showDetails={!isGroupTile}
          details={<CommunityGroupSubtitle communityGroupName={groupName} />}
        />
        <View style={styles.pin}>
          {userIsModerator ? (
            <ModeratorPin
              post={data}
              isInGroup={Boolean(groupName)}
              customToggleActive={disableLinks ? goToPage : undefined}
            />
          ) : (
            isMarked && (
              <View
                accessible
                accessibilityRole="image"
                accessibilityLabel={getMessage('postTile.pinnedIcon')}
              >
                <Icon name={iconNames.PIN} color={colors.brandRed} size={metrics.iconSize} />
              </View>
            )
          )}
        </View>
      </View>
      <View style={styles.titleRow}>
        <Text
          accessible
          accessibilityLabel={title}
          accessibilityHint={getMessage('postTile.enterPostHint')}
          style={styles.title}
        >
          {title}
        </Text>
        {isBookmarkable && (
          <TileBookmark
            id={id}
            kind={RelatedEntityKind.POST}
            title={title}
            customToggleActive={disableLinks ? goToPage : undefined}
          />
        )}
      </View>
      {media && <TileImage image={media.content} />}
      <SocialFooter postId={id} commentsCount={data.commentsCount} likesCount={data.likesCount} />
    </Pressable>
  );
};

/**
 * `flex: 1` with `minWidth: 0` lets a long title wrap beside the bookmark instead of pushing it
 * out. In `title` the second spread wins where both set a property, so their order matters. The
 * tilt in `pin` applies to the button and the plain mark alike.
 */
const styles = StyleSheet.create({
  card: {
    ...cardShadow,
    marginHorizontal: size(4),
    marginBottom: size(6),
    borderRadius: metrics.borderRadius,
    backgroundColor: colors.primaryLight,
  },
  header: { flexDirection: 'row', justifyContent: 'space-between', gap: size(3), padding: size(4) },
  pin: { alignSelf: 'flex-start', transform: [{ rotate: '25deg' }] },
  titleRow: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: size(4),
    paddingHorizontal: size(4),
    paddingBottom: size(4),
  },
  title: { ...baseStyle.strong, ...baseStyle.secondaryHeaderTiemposMedium, flex: 1, minWidth: 0 },
});
