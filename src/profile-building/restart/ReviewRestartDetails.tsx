import { Text, View } from 'react-native';
import { heightUnitSelector, weightUnitSelector } from '@/auth/account/accountSelectors';
import { dateFormats } from '@/config/dateFormats';
import { getMessage, type PlainMessageKey } from '@/messages/catalogue';
import { dayjs } from '@/platform/dates';
import { maskSensitiveView } from '@/platform/sessionRecording';
import { useAppSelector } from '@/store/hooks';
import { LocaleText } from '@/ui/controls/LocaleText';
import { type FormattedValue, formatHeight, formatWeight } from './measureTexts';
import { NextButton, RestartPage, restartStyles as styles } from './RestartPage';
import type { RestartStepProps } from './restartForm';

const TEXTS = 'reviewRestartDetails';

const DetailRow = ({
  label,
  text,
  accessibilityText = text,
}: FormattedValue & { label: PlainMessageKey }) => (
  <View accessible accessibilityLabel={`${getMessage(label)} ${accessibilityText}`}>
    <Text style={styles.text}>
      <Text style={styles.bold}>{`${getMessage(label)}: `}</Text>
      {text}
    </Text>
  </View>
);

export const ReviewRestartDetails = ({ form }: RestartStepProps) => {
  const heightUnit = useAppSelector(heightUnitSelector);
  const weightUnit = useAppSelector(weightUnitSelector);
  const { startDateUTC, currentHeight = 0, startWeight = 0, targetWeight } = form.values;
  const day = dayjs(startDateUTC);
  const target = targetWeight
    ? formatWeight(targetWeight, weightUnit)
    : { text: getMessage(`${TEXTS}.targetSkipped`) };

  return (
    <RestartPage foot={<NextButton text={`${TEXTS}.button`} onPress={form.handleSubmit} />}>
      <LocaleText id={`${TEXTS}.title`} accessibilityRole="header" style={styles.title} />
      <LocaleText id={`${TEXTS}.description`} style={styles.text} />
      <LocaleText id={`${TEXTS}.newDetails`} accessibilityRole="header" style={styles.section} />
      <View ref={maskSensitiveView} collapsable={false}>
        <DetailRow label={`${TEXTS}.startDate`} text={day.format('DD-MM-YY')} />
        <DetailRow label={`${TEXTS}.startHeight`} {...formatHeight(currentHeight, heightUnit)} />
        <DetailRow label={`${TEXTS}.startWeight`} {...formatWeight(startWeight, weightUnit)} />
        <DetailRow label={`${TEXTS}.targetWeight`} {...target} />
        <DetailRow label={`${TEXTS}.weighInDay`} text={day.format(dateFormats.DDDD)} />
      </View>
      <LocaleText id={`${TEXTS}.weighInDescription`} style={styles.text} />
    </RestartPage>
  );
};
