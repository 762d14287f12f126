import { ScrollView, StyleSheet, Text } from 'react-native';
import { getMessage } from '@/messages/catalogue';
import { maskSensitiveView } from '@/platform/sessionRecording';
import { useAppSelector } from '@/store/hooks';
import { TextButton } from '@/ui/buttons/TextButton';
import { LocaleText } from '@/ui/controls/LocaleText';
import { TextLink } from '@/ui/richText/TextLink';
import { testIds } from '@/ui/testIds';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';
import { Heading } from '../controls/Heading';
import { registrationStyles } from '../controls/registrationStyles';
import { stepPageStyles } from '../controls/StepPage';
import { useWaysOut } from '../controls/useWaysOut';
import type { LoginRedirect } from '../controls/WizardFrame';

const { baseStyle, colors } = appTheme;
const texts = 'accountRecoveryConfirmation';

export const AccountRecoveryConfirmation = (redirect: LoginRedirect) => {
  const email = useAppSelector(({ view }) => view.components.membershipCardCountry.email);
  const { toLogin, toContactUs } = useWaysOut(redirect);
  return (
    <ScrollView contentContainerStyle={styles.page}>
      <Heading look="title" id={`${texts}.title`} />
      <LocaleText id={`${texts}.subtitle`} style={registrationStyles.text} />
      <Heading id={`${texts}.registeredEmail`} />
      <Text ref={maskSensitiveView} selectable style={styles.email}>
        {email}
      </Text>
      <LocaleText id={`${texts}.instructions`} style={registrationStyles.text} />
      <TextButton
        type="primary"
        text={getMessage(`${texts}.login`)}
        testID={testIds.ACCOUNT_RECOVERY_NEXT_BUTTON}
        onPress={toLogin}
        style={stepPageStyles.next}
      />
      <Heading look="title" id={`${texts}.forgot`} />
      <Text style={registrationStyles.text}>
        {getMessage(`${texts}.contact`)}
        <TextLink onPress={toContactUs}>
          <Text style={styles.link}>{getMessage(`${texts}.support`)}</Text>
        </TextLink>
      </Text>
    </ScrollView>
  );
};

const styles = StyleSheet.create({
  page: { ...stepPageStyles.page, paddingBottom: size(14) },
  email: { ...baseStyle.details, marginBottom: size(4) },
  link: { ...registrationStyles.link, color: colors.brandRed },
});
