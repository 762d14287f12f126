import { StyleSheet, Text, View } from 'react-native';
import { useLikesCount } from '@/common/interactions/useLikesCount';
import { getMessage } from '@/messages/catalogue';
import { Icon } from '@/ui/icons/Icon';
import type { IconName } from '@/ui/icons/iconNames';
import { formatLargeNumbers } from '@/ui/numbers/formatLargeNumbers';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';

const { baseStyle, colors, icons } = appTheme;

type CountProps = { of: 'comment' | 'like'; icon: IconName; text: string; count?: number };

const Count = ({ of, icon, text, count }: CountProps) => (
  <View
    accessible
    accessibilityLabel={getMessage(`postTile.social.${of}${count === 1 ? '' : 's'}Accessibility`, {
      COUNT: count ?? getMessage('postTile.social.zeroAccessibility'),
    })}
    accessibilityHint={getMessage('postTile.enterPostHint')}
    style={styles.half}
  >
    <Icon name={icon} color={colors.brandRed} />
    <Text style={styles.text}>{text}</Text>
    {!!count && count > 0 && <Text style={styles.count}>{formatLargeNumbers(count)}</Text>}
  </View>
);

type Props = { postId: number; commentsCount?: number; likesCount?: number };

const Likes = ({ postId, likesCount }: Props) => (
  <Count
    of="like"
    icon={icons.likeIcon}
    text={getMessage('postTile.social.like')}
    count={useLikesCount(postId, likesCount)}
  />
);

export const SocialFooter = ({ postId, commentsCount, likesCount }: Props) => (
  <View style={styles.footer}>
    <Count
      of="comment"
      icon={icons.comment}
      text={getMessage((commentsCount ?? 0) > 0 ? 'postTile.social.comments' : 'postTile.social.noComments')}
      count={commentsCount}
    />
    <Likes postId={postId} likesCount={likesCount} />
  </View>
);

const styles = StyleSheet.create({
  footer: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    gap: size(4),
    padding: size(4),
    borderTopWidth: 1,
    borderColor: colors.veryLightTone,
  },
  half: { flexDirection: 'row', alignItems: 'center', flexShrink: 1, gap: size(2) },
  text: { ...baseStyle.primaryFootnoteLight, flexShrink: 1 },
  count: { ...baseStyle.primaryFootnote },
});
