/*
 * Draws the coloured band at the top of home, with the avatar, the greeting and the bell in one
 * row. The account data comes in through props, while the bell fetches its own count from the
 * store. The two optional refs go down to the avatar and the bell, so that the tour can find them
 * on the screen.
 */
import { StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { UserAccount } from '@/auth/account/accountSelectors';
import { screenIds } from '@/config/screenIds';
import { LightStatusBar } from '@/navigation/LightStatusBar';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { maskSensitiveView } from '@/platform/sessionRecording';
import { testIds } from '@/ui/testIds';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';
import type { TourAnchors } from '../tour/tourFrames';
import { AvatarButton } from './AvatarButton';
import { NotificationIndicatorContainer } from './NotificationIndicator';

const { baseStyle, colors } = appTheme;

/**
 * Steps the greeting down as the name grows: 13 characters give 36, 14 to 16 give 34, and 17 or
 * more give 32.
 */
export const getTitleFontSize = (nameLength: number) => {
  if (nameLength <= 13) return 36;
  return nameLength <= 16 ? 34 : 32;
};

/**
 * Widens the bell's touch area sideways only.
 */
const BELL_TOUCH_MARGIN = { left: size(4), right: size(4) };

type ProfileHeaderProps = {
  data: Pick<UserAccount, 'id' | 'avatar' | 'firstName'>;
  avatarRef?: TourAnchors['avatar'];
  bellRef?: TourAnchors['bell'];
};

/**
 * Without a first name, be it missing or empty, the whole row is left out, bell included, and only
 * the band remains.
 */
export const ProfileHeader = ({
  data: { id, avatar, firstName },
  avatarRef,
  bellRef,
}: ProfileHeaderProps) => {
  const { getMessage, showModal } = useLocaleAndNavigation();
  // Used as padding inside the band, so that its colour reaches up behind the status bar while the
  // row starts below it.
  const { top } = useSafeAreaInsets();
  return (
    <View style={[styles.band, { paddingTop: top }]}>
      <LightStatusBar />
      {!!firstName && (
        <View style={styles.row}>
          <AvatarButton avatar={avatar} userId={id} testID={testIds.PROFILE_AVATAR} elementRef={avatarRef} />
          <Text
            ref={maskSensitiveView}
            accessibilityRole="header"
            testID={testIds.GREETING}
            numberOfLines={2}
            maxFontSizeMultiplier={1.2}
            style={[styles.greeting, { fontSize: getTitleFontSize(firstName.length) }]}
          >
            {getMessage('appHome.greeting', { FIRSTNAME: firstName })}
          </Text>
          <NotificationIndicatorContainer
            onPress={() => showModal(screenIds.NOTIFICATIONS)}
            testID={testIds.NOTIFICATIONS}
            hitSlop={BELL_TOUCH_MARGIN}
            elementRef={bellRef}
          />
        </View>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  band: { backgroundColor: colors.brandRed },
  row: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: size(4), paddingVertical: size(3) },
  greeting: {
    ...baseStyle.titles,
    flex: 1,
    paddingHorizontal: size(2),
    color: colors.white,
    textAlign: 'center',
  },
});
