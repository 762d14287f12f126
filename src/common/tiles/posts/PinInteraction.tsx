/*
 * Draws the pin as a filled or outlined icon button. It keeps no state of its own: a press calls
 * `toggleActive`, and the icon changes once `isPinned` does.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { getMessage } from '@/messages/catalogue';
import { IconButton } from '@/ui/icons/IconButton';
import { iconNames } from '@/ui/icons/iconNames';
import { appTheme } from '@/ui/theme/appTheme';

const { colors, metrics } = appTheme;

type PinInteractionProps = {
  /**
   * The spoken label is the same either way, so the `selected` state is what tells screen readers
   * the difference.
   */
  isPinned?: boolean;
  toggleActive: () => void;
  /**
   * Disables the button, so a second press can't start while one is under way.
   */
  isPending?: boolean;
  useReachable?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
};

/** A moderator's button. */
export const PinInteraction = ({
  isPinned = false,
  toggleActive,
  isPending,
  useReachable,
  containerStyle,
}: PinInteractionProps) => (
  <IconButton
    icon={isPinned ? iconNames.PIN : iconNames.PIN_OUTLINE}
    iconSize={metrics.iconSize}
    iconColor={colors.brandRed}
    accessibilityLabel={getMessage('postTile.pinnedIcon')}
    accessibilityState={{ selected: isPinned }}
    disabled={isPending}
    useReachable={useReachable}
    containerStyle={containerStyle}
    onPress={toggleActive}
  />
);
