import { StyleSheet } from 'react-native';
import { screenIds } from '@/config/screenIds';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { TextButton } from '@/ui/buttons/TextButton';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';

const { baseStyle, colors } = appTheme;

export const BmiHelpLink = ({ text }: { text: string }) => {
  const { showModal } = useLocaleAndNavigation();
  return (
    <TextButton
      text={text}
      onPress={() => showModal(screenIds.BUILD_PROFILE_BMI_HELPER)}
      style={styles.link}
      textStyle={styles.text}
    />
  );
};

const styles = StyleSheet.create({
  link: { alignSelf: 'center', marginVertical: size(2) },
  text: { ...baseStyle.formal, color: colors.brandRed, textDecorationLine: 'underline' },
});
