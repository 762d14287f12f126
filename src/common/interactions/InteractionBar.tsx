import { Children, isValidElement, type ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { getMessage } from '@/messages/catalogue';
import { Button } from '@/ui/buttons/Button';
import { Icon } from '@/ui/icons/Icon';
import { iconNames } from '@/ui/icons/iconNames';
import { formatLargeNumbers } from '@/ui/numbers/formatLargeNumbers';
import { testIds } from '@/ui/testIds';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';
import { BookmarkInteraction } from './BookmarkInteraction';
import { ConnectedInteractionToggle } from './ConnectedInteractionToggle';
import { InteractionType, type RelatedEntityKind } from './interactionKinds';
import { LikeInteraction } from './LikeInteraction';
import { useLikesCount } from './useLikesCount';

const { colors, metrics, baseStyle } = appTheme;

/** The foot of a detail screen: its buttons, with a line between each two. */
export const InteractionBar = ({ children }: { children: ReactNode }) => {
  const { bottom } = useSafeAreaInsets();
  const buttons = Children.toArray(children).filter(isValidElement);
  return (
    <View style={[styles.bar, { paddingBottom: bottom }]}>
      {buttons.flatMap((button, index) =>
        index === 0 ? [button] : [<View key={`before${button.key}`} style={styles.line} />, button],
      )}
    </View>
  );
};

type BarButtonProps = {
  article: { id: string | number; title?: string; likesCount?: number };
  type: RelatedEntityKind;
  showText?: boolean;
  testID?: string;
};

const inBar = ({ article, type, showText, testID }: BarButtonProps) => ({
  targetId: String(article.id),
  targetTitle: article.title,
  targetType: type,
  showText,
  testID,
  containerStyle: styles.toggle,
  centerChildren: true,
  useReachable: true,
  hitSlop: 0,
});

export const LikeButton = (props: BarButtonProps) => (
  <ConnectedInteractionToggle
    {...inBar(props)}
    interactionType={InteractionType.LIKE}
    component={LikeInteraction}
    count={useLikesCount(props.article.id, props.article.likesCount)}
  />
);

export const BookmarkButton = ({
  useAccessibilityTitle: isTitleSpoken,
  accessibilityTitle,
  ...props
}: BarButtonProps & { useAccessibilityTitle?: boolean; accessibilityTitle?: string }) => (
  <ConnectedInteractionToggle
    {...inBar(props)}
    interactionType={InteractionType.BOOKMARK}
    component={BookmarkInteraction}
    useAccessibilityTitle={isTitleSpoken}
    accessibilityTitle={accessibilityTitle}
  />
);

type CreateCommentButtonProps = {
  post: { commentsCount?: number; communityGroup?: { hasJoined?: boolean } | null };
  onPress: () => void;
  flexGrow?: boolean;
};

export const CreateCommentButton = ({ post, onPress, flexGrow }: CreateCommentButtonProps) => {
  const { commentsCount = 0, communityGroup } = post;
  const disabled = Boolean(communityGroup && !communityGroup.hasJoined);
  return (
    <Button
      testID={testIds.COMMENT_INTERACTION}
      accessibilityLabel={getMessage('communityDetail.createCommentAccessibility')}
      disabled={disabled}
      onPress={onPress}
      style={[
        mainButtonStyles.block,
        flexGrow && mainButtonStyles.wide,
        disabled && mainButtonStyles.disabled,
      ]}
      backgroundStyle={mainButtonStyles.content}
    >
      <Icon name={iconNames.COMMENT_BORDER} size={metrics.iconSize} color={colors.primaryLight} />
      <Text style={mainButtonStyles.label}>{getMessage('interactionBar.commentButton')}</Text>
      {commentsCount > 0 && (
        <Text testID={testIds.NUMBER_OF_COMMENTS} style={mainButtonStyles.label}>
          {formatLargeNumbers(commentsCount)}
        </Text>
      )}
    </Button>
  );
};

const button = { minHeight: size(14), minWidth: size(14), justifyContent: 'center' } as const;

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    backgroundColor: colors.background,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: colors.line,
  },
  line: { width: StyleSheet.hairlineWidth, backgroundColor: colors.line },
  toggle: { ...button, flex: 1, paddingHorizontal: size(1) },
});

/** The filled button at the bar's end. */
export const mainButtonStyles = StyleSheet.create({
  block: { ...button, backgroundColor: colors.brand, paddingHorizontal: size(3) },
  wide: { flex: 2.5 },
  disabled: { backgroundColor: colors.midTone },
  content: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-evenly',
    gap: size(2),
  },
  label: { ...baseStyle.primaryOriginalBold, color: colors.primaryLight },
});
