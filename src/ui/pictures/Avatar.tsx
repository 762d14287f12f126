/*
 * Draws a member's picture beside or above the name, with an optional badge and line of details. A
 * picture that fails to load gives way to the person icon until another address comes. The whole
 * is built first, then returned bare or inside a Pressable that leads to the profile. Picture and
 * name are handed to the session recording's mask through their refs.
 */
import { memo, type ReactNode, useCallback, useState } from 'react';
import {
  Image,
  type ImageErrorEvent,
  Pressable,
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { dateFormats } from '@/config/dateFormats';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { navigateToProfileWithUniqueId } from '@/navigation/uniqueMoves';
import { dayjs } from '@/platform/dates';
import { debugLog } from '@/platform/reporting/debugLog';
import { maskSensitiveView } from '@/platform/sessionRecording';
import { TouchMargin } from '../buttons/TouchMargin';
import { Icon } from '../icons/Icon';
import { iconNames } from '../icons/iconNames';
import { appTheme } from '../theme/appTheme';
import { circle } from '../theme/circle';
import { size } from '../theme/size';

const { baseStyle, colors } = appTheme;
const log = debugLog('Avatar');

/**
 * Taken from the function's own signature, so that the notification data given here keeps to what
 * the profile move accepts.
 */
type ProfileProps = NonNullable<Parameters<typeof navigateToProfileWithUniqueId>[2]>;

type AvatarProps = {
  id?: string | number | null;
  userName: string;
  avatar?: string | null;
  /**
   * Wins over createdDateUTC; with neither date and no details, the line is left out.
   */
  memberSince?: string | null;
  createdDateUTC?: string | null;
  /** Takes the place of the "Member since" line. */
  details?: ReactNode;
  showDetails?: boolean;
  isVertical?: boolean;
  iconSize?: number;
  /**
   * Narrows the gap between picture and name, and gives the name another style.
   */
  trending?: boolean;
  userIsModerator?: boolean;
  /**
   * Has no effect without an id.
   */
  linkToProfilePage?: boolean;
  /**
   * Set on the Pressable, so an avatar without a link does not carry it.
   */
  testID?: string;
  notificationData?: ProfileProps['notificationData'];
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  detailsStyle?: StyleProp<TextStyle>;
};

/** A member: picture, name and a line of details. */
export const Avatar = memo(function Avatar({
  id,
  userName,
  avatar,
  memberSince,
  createdDateUTC,
  details,
  showDetails = true,
  isVertical = false,
  iconSize = 50,
  trending = false,
  userIsModerator = false,
  linkToProfilePage = false,
  testID,
  notificationData,
  style,
  textStyle,
  detailsStyle,
}: AvatarProps) {
  const { getMessage, goToPage } = useLocaleAndNavigation();
  // Kept by address, as lists reuse a row for other members.
  const [brokenAvatar, setBrokenAvatar] = useState<typeof avatar>();
  // Marks the address that was in use when the error came. A new address differs from the marked
  // one, so its picture is tried without a reset.
  const giveUp = useCallback(
    ({ nativeEvent }: ImageErrorEvent) => {
      log(nativeEvent.error);
      setBrokenAvatar(avatar);
    },
    [avatar],
  );

  // An empty string counts as no date here, where a nullish check would pass it on to dayjs.
  const since = memberSince || createdDateUTC;
  const detailsLine =
    details ||
    (since && getMessage('avatar.memberSince', { DATE: dayjs(since).format(dateFormats.MMMMYYYY) }));
  const alignment = isVertical && styles.centred;

  const member = (
    <View style={[isVertical ? styles.column : styles.row, trending && styles.close, style]}>
      <View>
        <View style={[circle(iconSize), styles.clipped]}>
          {avatar && avatar !== brokenAvatar ? (
            <Image
              ref={maskSensitiveView}
              source={{ uri: avatar }}
              onError={giveUp}
              style={circle(iconSize)}
            />
          ) : (
            <Icon name={iconNames.PERSON_FILLED} size={iconSize} color={colors.lightTone} />
          )}
        </View>
        {userIsModerator && (
          <Icon
            name={iconNames.LOGO_CLASSIC_MOBILE_LETTERS}
            size={size(4)}
            color={colors.primaryLight}
            style={styles.badge}
          />
        )}
      </View>
      <View ref={maskSensitiveView} collapsable={false} style={styles.texts}>
        <Text
          ref={maskSensitiveView}
          accessible
          accessibilityLabel={getMessage('avatar.userNameAccessibility', { NAME: userName })}
          numberOfLines={1}
          style={[styles.name, trending && styles.trendingName, alignment, textStyle]}
        >
          {userName}
        </Text>
        {showDetails &&
          (typeof detailsLine === 'string' && detailsLine ? (
            <Text style={[styles.details, alignment, detailsStyle]}>{detailsLine}</Text>
          ) : (
            detailsLine || null
          ))}
      </View>
    </View>
  );
  // An id of 0 counts as none, so such a member is drawn without a link.
  if (!linkToProfilePage || !id) return member;

  // Widens the touch area on each side by half of what the picture lacks to size(11). For a larger
  // picture the difference is negative, and the maximum makes it 0.
  const hitSlop = Math.max(0, (size(11) - iconSize) / 2);
  return (
    <Pressable
      accessibilityRole="link"
      accessibilityLabel={userName}
      accessibilityHint={getMessage('avatar.enterAvatarHint')}
      testID={testID}
      hitSlop={hitSlop}
      style={styles.texts}
      onPress={() => navigateToProfileWithUniqueId(goToPage, String(id), { notificationData })}
    >
      <TouchMargin hitSlop={hitSlop} />
      {member}
    </Pressable>
  );
});

/**
 * The badge hangs over the picture's edge by its negative offsets, so it is placed beside the
 * clipped circle and not in it, where the overhang would be cut off.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', flexShrink: 1, gap: size(3) },
  column: { alignItems: 'center', gap: size(3) },
  close: { gap: size(1) },
  clipped: { overflow: 'hidden' },
  badge: {
    ...circle(size(6)),
    position: 'absolute',
    right: -size(1),
    bottom: -size(2),
    backgroundColor: colors.brandRed,
  },
  texts: { flexShrink: 1, maxWidth: '100%' },
  name: { ...baseStyle.formal },
  trendingName: { ...baseStyle.formalLight, color: colors.brandRed },
  details: { ...baseStyle.primaryFootnoteLight, color: colors.darkTone56 },
  centred: { textAlign: 'center' },
});
