import { StyleSheet, View } from 'react-native';
import type { PlainMessageKey } from '@/messages/catalogue';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { TextButton } from '@/ui/buttons/TextButton';
import { LocaleText } from '@/ui/controls/LocaleText';
import { Icon } from '@/ui/icons/Icon';
import { iconNames } from '@/ui/icons/iconNames';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';

const { baseStyle, colors } = appTheme;

type ScannerNoticeProps = {
  title: PlainMessageKey;
  text: PlainMessageKey;
  /** What the member can do about it. */
  action: { label: PlainMessageKey; onPress: () => void };
};

/** Stands where the camera's picture would be. */
export const ScannerNotice = ({ title, text, action }: ScannerNoticeProps) => {
  const { getMessage } = useLocaleAndNavigation();
  return (
    <View style={styles.card}>
      <Icon name={iconNames.CAMERA} size={size(10)} color={colors.brandRed} />
      <LocaleText id={title} style={styles.title} />
      <LocaleText id={text} style={styles.text} />
      <TextButton
        type="primary"
        text={getMessage(action.label)}
        onPress={action.onPress}
        style={styles.action}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  card: {
    alignSelf: 'stretch',
    alignItems: 'center',
    gap: size(3),
    margin: size(6),
    padding: size(6),
    borderRadius: size(3),
    backgroundColor: colors.primaryLight,
  },
  title: { ...baseStyle.strong, textAlign: 'center' },
  text: { ...baseStyle.body, textAlign: 'center' },
  action: { alignSelf: 'stretch', marginTop: size(2) },
});
