import { StyleSheet, View } from 'react-native';
import { useFormValues } from '@/forms/fields/FormValueProvider';
import { userDetailFields } from '@/forms/tables/formFieldNames';
import { formNames } from '@/forms/tables/formNames';
import { getMessage } from '@/messages/catalogue';
import { maskSensitiveView } from '@/platform/sessionRecording';
import { LocaleText } from '@/ui/controls/LocaleText';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';
import { registrationStyles } from './registrationStyles';

export type DetailsTexts = 'onlineRegistrationPersonalDetails' | 'groupRegistrationPersonalDetails';

/** Greets by the first name given at the step before. */
export const Greeting = ({ texts }: { texts: DetailsTexts }) => {
  const name = String(useFormValues([userDetailFields.FIRST_NAME], formNames.MEDICAL_CHECK).firstName ?? '');
  const spoken =
    texts === 'onlineRegistrationPersonalDetails'
      ? getMessage(`${texts}.a11yGreeting`, { NAME: name })
      : undefined;
  return (
    <View accessible role="group" aria-label={spoken}>
      <LocaleText id={`${texts}.greetingMessage`} style={registrationStyles.title} />
      <LocaleText
        id={`${texts}.greetingMessageName`}
        params={{ FIRSTNAME: name }}
        textRef={maskSensitiveView}
        maxFontSizeMultiplier={1}
        style={appTheme.baseStyle.loud}
      />
      <LocaleText id={`${texts}.formDescription`} style={styles.description} />
    </View>
  );
};

const styles = StyleSheet.create({ description: { ...registrationStyles.text, marginTop: size(4) } });
