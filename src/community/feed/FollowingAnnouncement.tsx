import { StyleSheet, View } from 'react-native';
import { userEventTypes } from '@/auth/account/memberTables';
import { submitEvent } from '@/auth/profile/profileActions';
import { getMessage } from '@/messages/catalogue';
import { DisplayText } from '@/ui/controls/DisplayText';
import { LocaleText } from '@/ui/controls/LocaleText';
import { IconButton } from '@/ui/icons/IconButton';
import { iconNames } from '@/ui/icons/iconNames';
import { useWrite } from '@/ui/loading/useWrite';
import { testIds } from '@/ui/testIds';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';
import { useUserEvent } from './useUserEvent';

const { baseStyle, colors, fonts, metrics } = appTheme;
const { CLOSED_FOLLOWING_POPUP } = userEventTypes;

/** Lettering, which stays the same size like any picture. */
const FollowingIntro = () => (
  <View
    accessible
    accessibilityRole="header"
    accessibilityLabel={getMessage('followingAnnouncement.accessibility.allAboutFollowing')}
    style={styles.intro}
  >
    <DisplayText style={styles.allAbout}>All about</DisplayText>
    <DisplayText style={styles.following}>following</DisplayText>
  </View>
);

export const FollowingAnnouncement = ({ onClose }: { onClose: () => void }) => (
  <View testID={testIds.FOLLOWING_ANNOUNCEMENT} style={styles.panel}>
    <FollowingIntro />
    <LocaleText id="followingAnnouncement.intro" style={styles.text} />
    <IconButton
      icon={iconNames.CROSS}
      iconSize={14}
      iconColor={colors.primaryDark}
      accessibilityLabel={getMessage('followingAnnouncement.accessibility.close')}
      onPress={onClose}
      containerStyle={styles.close}
    />
  </View>
);

/** Its closing is kept by the service, so it stays closed on every phone. */
export const FollowingAnnouncementContainer = () => {
  const hasBeenClosed = useUserEvent(CLOSED_FOLLOWING_POPUP);
  const close = useWrite(() => submitEvent(CLOSED_FOLLOWING_POPUP));
  return hasBeenClosed === false && close.status !== 'done' && <FollowingAnnouncement onClose={close.run} />;
};

const styles = StyleSheet.create({
  panel: {
    gap: size(4),
    marginHorizontal: size(4),
    marginBottom: size(6),
    padding: size(5),
    borderRadius: metrics.borderRadius,
    backgroundColor: colors.warmTone,
  },
  intro: { alignItems: 'center' },
  allAbout: { fontFamily: fonts.SERIF, fontSize: 24, lineHeight: 32, color: colors.red600 },
  following: {
    ...(baseStyle.loud ?? baseStyle.veryLoud),
    paddingHorizontal: size(3),
    color: colors.brandRed,
  },
  text: { ...baseStyle.primaryOriginal, textAlign: 'center' },
  close: { position: 'absolute', top: size(4), right: size(4) },
});
