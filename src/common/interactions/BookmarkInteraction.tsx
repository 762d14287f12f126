import { memo } from 'react';
import { type StyleProp, Text, type TextStyle } from 'react-native';
import { getMessage } from '@/messages/catalogue';
import { iconNames } from '@/ui/icons/iconNames';
import { appTheme } from '@/ui/theme/appTheme';
import { type InteractionButtonProps, InteractionFace, labelStyle } from './InteractionFace';

type BookmarkInteractionProps = InteractionButtonProps & {
  textStyle?: StyleProp<TextStyle>;
  /** Names the subject to the screen reader, where `useAccessibilityTitle` is set. */
  accessibilityTitle?: string;
  useAccessibilityTitle?: boolean;
};

export const BookmarkInteraction = memo(function BookmarkInteraction({
  showText,
  textStyle,
  accessibilityTitle = '',
  useAccessibilityTitle: isTitleSpoken,
  ...button
}: BookmarkInteractionProps) {
  const { isActive } = button;
  const label = isActive ? 'general.cta.bookmarkedAccessibility' : 'general.cta.bookmarkAccessibility';
  return (
    <InteractionFace
      {...button}
      icon={isActive ? iconNames.BOOKMARK : iconNames.BOOKMARK_OUTLINE}
      iconSize={appTheme.metrics.iconSize}
      accessibilityLabel={getMessage(label, { TITLE: isTitleSpoken ? accessibilityTitle : '' })}
    >
      {showText && (
        <Text style={[labelStyle(isActive), textStyle]}>
          {getMessage(isActive ? 'general.cta.bookmarked' : 'general.cta.bookmark')}
        </Text>
      )}
    </InteractionFace>
  );
});
