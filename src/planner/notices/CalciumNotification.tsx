/*
 * Draws a card with a lightbulb, a text and a close button. It keeps no state: closing only calls
 * onDismiss, and the card stays until the parent stops rendering it.
 */
import { StyleSheet, Text, View } from 'react-native';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { CloseButton } from '@/ui/buttons/CloseButton';
import { Icon } from '@/ui/icons/Icon';
import { iconNames } from '@/ui/icons/iconNames';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';

const { baseStyle, colors } = appTheme;

/** Recommends calcium for the Bonavit choices that are left. */
export const CalciumNotification = ({ onDismiss }: { onDismiss: () => void }) => {
  const { getMessage } = useLocaleAndNavigation();
  return (
    <View style={styles.card}>
      <Icon name={iconNames.LIGHTBULB} size={24} color={colors.blue500} />
      <Text style={styles.text}>{getMessage('calciumNotification.description')}</Text>
      <CloseButton
        onClose={onDismiss}
        iconSize={size(3)}
        iconColor={colors.blue500}
        closeButtonStyle={styles.close}
        accessibilityLabel={getMessage('calciumNotification.closeButton.accessibilityLabel')}
      />
    </View>
  );
};

/**
 * The text takes the width that the icon and the close button leave, so a long translation wraps
 * instead of pushing them out. The close button sits at the top of the card, while the icon stays
 * centred however tall the text grows.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: size(3),
    marginHorizontal: size(4),
    marginBottom: size(3),
    padding: size(3),
    borderWidth: 1,
    borderRadius: size(2),
    borderColor: colors.blue200,
    backgroundColor: colors.blue100,
  },
  text: { ...baseStyle.primaryFootnote, flex: 1 },
  close: { alignSelf: 'flex-start', padding: size(1) },
});
