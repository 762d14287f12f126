import { Text } from 'react-native';
import { userAccountSelector } from '@/auth/account/accountSelectors';
import { getMessage } from '@/messages/catalogue';
import { maskSensitiveView } from '@/platform/sessionRecording';
import { useAppSelector } from '@/store/hooks';
import { LocaleText } from '@/ui/controls/LocaleText';
import { NextButton, RestartPage, restartStyles as styles } from './RestartPage';
import type { RestartStepProps } from './restartForm';

export const EntryScreen = ({ form }: RestartStepProps) => {
  const FIRSTNAME = useAppSelector((state) => userAccountSelector(state)?.firstName ?? '');
  return (
    <RestartPage foot={<NextButton text="settings.restartJourney.nextButton" onPress={form.handleSubmit} />}>
      <LocaleText id="entryScreen.descriptionTitle" accessibilityRole="header" style={styles.title} />
      <LocaleText
        id="entryScreen.titleDescription"
        params={{ FIRSTNAME }}
        textRef={maskSensitiveView}
        style={styles.text}
      />
      <Text style={styles.text}>
        {getMessage('entryScreen.descriptionDisclaimer')}
        <Text style={styles.italic}>{getMessage('entryScreen.freshStart')}</Text>
      </Text>
    </RestartPage>
  );
};
