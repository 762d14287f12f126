import { Image, ScrollView, StyleSheet } from 'react-native';
import { type BoundFormProps, enhancedFormBinder } from '@/forms/state/enhancedFormBinder';
import { formNames } from '@/forms/tables/formNames';
import { getMessage } from '@/messages/catalogue';
import { TextButton } from '@/ui/buttons/TextButton';
import { LocaleText } from '@/ui/controls/LocaleText';
import { appTheme } from '@/ui/theme/appTheme';
import { column } from '@/ui/theme/column';
import { size } from '@/ui/theme/size';

const { baseStyle, images, metrics } = appTheme;

const VerifyEmail = ({ handleSubmit }: Pick<BoundFormProps, 'handleSubmit'>) => (
  <ScrollView contentContainerStyle={styles.page}>
    <Image source={images.verifyEmail} resizeMode="contain" aria-hidden style={styles.picture} />
    <LocaleText id="onlineRegistration.emailTitle" accessibilityRole="header" style={styles.title} />
    <LocaleText id="onlineRegistration.emailInfo" style={styles.text} />
    <TextButton
      type="secondary"
      text={getMessage('onlineRegistration.resendEmail')}
      onPress={() => void handleSubmit()}
    />
  </ScrollView>
);

export const VerifyEmailContainer = enhancedFormBinder({
  form: formNames.VERIFY_EMAIL,
  destroyOnUnmount: false,
})(VerifyEmail);

const styles = StyleSheet.create({
  page: { ...column, gap: size(6), paddingHorizontal: size(4), paddingVertical: size(6) },
  picture: { width: '40%', height: size(metrics.isCompactDevice ? 28 : 40), alignSelf: 'center' },
  title: { ...baseStyle.simpleStrong, textAlign: 'center' },
  text: { ...baseStyle.formalOriginal, textAlign: 'center', marginHorizontal: size(4) },
});
