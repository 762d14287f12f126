import { StyleSheet, Text, View } from 'react-native';
import { screenIds } from '@/config/screenIds';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { Button } from '@/ui/buttons/Button';
import { Icon } from '@/ui/icons/Icon';
import { IconButton } from '@/ui/icons/IconButton';
import { iconNames } from '@/ui/icons/iconNames';
import { useWrite } from '@/ui/loading/useWrite';
import { appTheme } from '@/ui/theme/appTheme';
import { circle } from '@/ui/theme/circle';
import { size } from '@/ui/theme/size';
import { updateWearableAnnouncementSeen } from '../wearableActions';

const { baseStyle, colors } = appTheme;

type WearablesAnnouncementProps = {
  updateWearableAnnouncementSeen: (fields: { dismissedAnnouncement: boolean }) => void;
  /** After a dismissal. */
  onPress: () => void;
};

export const WearablesAnnouncement = (props: WearablesAnnouncementProps) => {
  const { getMessage, goToPage } = useLocaleAndNavigation();
  const clearAnnouncement = () => {
    props.updateWearableAnnouncementSeen({ dismissedAnnouncement: true });
    props.onPress();
  };
  return (
    <View style={styles.banner}>
      <Button
        accessibilityLabel={getMessage('wearablesAnnouncement.buttonA11y')}
        onPress={() => goToPage(screenIds.CONNECTIONS_LANDING)}
        backgroundStyle={styles.invitation}
      >
        <Icon name={iconNames.WATCH} size={size(8)} color={colors.white} style={styles.disc} />
        <View style={styles.texts}>
          <Text style={styles.heading}>{getMessage('wearablesAnnouncement.header')}</Text>
          <Text style={baseStyle.primaryFootnoteLight}>{getMessage('wearablesAnnouncement.desc')}</Text>
        </View>
      </Button>
      <IconButton
        icon={iconNames.CROSS}
        iconSize={size(2)}
        iconColor={colors.primaryDark}
        accessibilityLabel={getMessage('wearablesAnnouncement.crossA11y')}
        onPress={clearAnnouncement}
        containerStyle={styles.cross}
      />
    </View>
  );
};

export const WearablesAnnouncementContainer = ({ onPress }: Pick<WearablesAnnouncementProps, 'onPress'>) => (
  <WearablesAnnouncement
    updateWearableAnnouncementSeen={useWrite(updateWearableAnnouncementSeen).run}
    onPress={onPress}
  />
);

const styles = StyleSheet.create({
  banner: {
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderColor: colors.brandRed,
    backgroundColor: colors.primaryLight,
  },
  invitation: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: size(3),
    minHeight: size(19),
    paddingVertical: size(1),
    paddingLeft: size(4),
    paddingRight: size(10),
  },
  disc: { ...circle(size(11)), backgroundColor: colors.brandRed },
  texts: { flex: 1 },
  heading: { ...baseStyle.formal, textDecorationLine: 'underline' },
  cross: { position: 'absolute', top: size(4), right: size(4) },
});
