import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { IconButton } from '@/ui/icons/IconButton';
import { iconNames } from '@/ui/icons/iconNames';
import { appTheme } from '@/ui/theme/appTheme';

const { colors, metrics } = appTheme;

/** What an interaction toggle hands to the button it draws. */
export type InteractionButtonProps = {
  isActive: boolean;
  toggleActive: () => void;
  useReachable?: boolean;
  testID?: string;
  /** Names the subject to the screen reader. */
  accessibilityTitle?: string;
};

export const BookmarkInteraction = ({
  isActive,
  toggleActive,
  accessibilityTitle = '',
  ...button
}: InteractionButtonProps) => {
  const { getMessage } = useLocaleAndNavigation();
  const label = isActive ? 'general.cta.bookmarkedAccessibility' : 'general.cta.bookmarkAccessibility';
  return (
    <IconButton
      {...button}
      icon={isActive ? iconNames.BOOKMARK : iconNames.BOOKMARK_OUTLINE}
      iconSize={metrics.iconSize}
      iconColor={colors.green500}
      accessibilityLabel={getMessage(label, { TITLE: accessibilityTitle })}
      accessibilityState={{ selected: isActive }}
      onPress={toggleActive}
    />
  );
};
