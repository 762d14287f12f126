import { StyleSheet, Text, View } from 'react-native';
import { enhancedFormBinder } from '@/forms/state/enhancedFormBinder';
import { formNames } from '@/forms/tables/formNames';
import { getMessage } from '@/messages/catalogue';
import { openURL } from '@/navigation/links/openURL';
import { TextButton } from '@/ui/buttons/TextButton';
import { LocaleText } from '@/ui/controls/LocaleText';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';
import { finishWeighIn } from '../../weighInActions';
import { generalErrorMessage, StepFailure } from '../StepFailure';
import { stepStyles } from '../stepStyles';

const PregnantConfirmation = () => (
  <View style={[stepStyles.step, styles.step]}>
    <LocaleText id="weighIn.pregnantWeighIn.confirmation" style={stepStyles.text} />
    <LocaleText id="weighIn.pregnantWeighIn.confirmationNote" style={[stepStyles.text, styles.note]} />
    <TextButton
      // An element leaves no breadcrumb, which would tell a crash report of the pregnancy.
      text={<Text>{getMessage('weighIn.pregnantWeighIn.pregnancyFAQ')}</Text>}
      accessibilityRole="link"
      onPress={() => openURL(getMessage('weighIn.pregnantWeighIn.pregnancyFAQLink'))}
      style={styles.link}
      textStyle={styles.linkText}
    />
    <StepFailure />
  </View>
);

export const PregnantConfirmationContainer = enhancedFormBinder({
  form: formNames.WI_PERSONAL_FEEDBACK,
  generalErrorMessage,
  onSubmit: (_values, dispatch) => dispatch(finishWeighIn()),
})(PregnantConfirmation);

const styles = StyleSheet.create({
  step: { paddingTop: size(8) },
  note: { marginTop: size(2) },
  link: { alignSelf: 'center' },
  linkText: { ...appTheme.baseStyle.formal, color: appTheme.colors.brandRed },
});
