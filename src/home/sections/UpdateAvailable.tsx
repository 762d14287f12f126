import { StyleSheet, View } from 'react-native';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { openAppInStore } from '@/platform/system/appStore';
import { TextButton } from '@/ui/buttons/TextButton';
import { LocaleText } from '@/ui/controls/LocaleText';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';
import { homeCard } from './homeCard';

const { baseStyle, colors } = appTheme;

/** Stays after the member has put an update off. */
export const UpdateAvailable = ({ updateVersion }: { updateVersion: string }) => {
  const { getMessage } = useLocaleAndNavigation();
  return (
    <View style={styles.card}>
      <LocaleText id="updates.availableTitle" accessibilityRole="header" style={styles.title} />
      <LocaleText
        id="updates.availableDescription"
        params={{ VERSION: updateVersion }}
        style={baseStyle.body}
      />
      <TextButton
        type="secondary"
        text={getMessage('updates.updateButtonLabel')}
        onPress={() => openAppInStore()}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  card: { ...homeCard, gap: size(3) },
  title: { ...baseStyle.strong, color: colors.brand },
});
