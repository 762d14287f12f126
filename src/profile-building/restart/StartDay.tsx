import { useState } from 'react';
import { StyleSheet, Text } from 'react-native';
import { accountStandingSelector } from '@/auth/account/accountStateProvider';
import { subscriptionSelector } from '@/auth/account/subscription';
import { userProfileSelector } from '@/auth/profile/profileSelectors';
import { dateFormats } from '@/config/dateFormats';
import { getMessage } from '@/messages/catalogue';
import { useMinute } from '@/platform/clock';
import { dayjs } from '@/platform/dates';
import { useAppSelector } from '@/store/hooks';
import { LocaleText } from '@/ui/controls/LocaleText';
import { Tooltip } from '@/ui/controls/Tooltip';
import { ModalDatePicker } from '@/ui/inputs/ModalDatePicker';
import { testIds } from '@/ui/testIds';
import { appTheme } from '@/ui/theme/appTheme';
import { Rectangle } from './Rectangle';
import { NextButton, RestartPage, restartStyles } from './RestartPage';
import { type RestartStepProps, restartJourneyFields } from './restartForm';
import { earliestStartDay } from './restartRules';

const TEXTS = 'settings.restartJourney.dateScreen';
const { baseStyle, colors } = appTheme;

export const StartDay = ({ form }: RestartStepProps) => {
  const standing = useAppSelector(accountStandingSelector);
  const dateOfBirth = useAppSelector((state) => userProfileSelector(state)?.dateOfBirth);
  const { startedDateUTC } = useAppSelector(subscriptionSelector);
  const now = useMinute();
  const [isPicking, setIsPicking] = useState(false);
  const day = form.values.startDateUTC ? dayjs(form.values.startDateUTC) : undefined;
  const placeholder = getMessage(`${TEXTS}.placeholder`);

  return (
    <RestartPage foot={<NextButton text={`${TEXTS}.next`} onPress={form.handleSubmit} disabled={!day} />}>
      <LocaleText id={`${TEXTS}.title`} accessibilityRole="header" style={restartStyles.title} />
      <LocaleText
        id={`${TEXTS}.subtitle${standing.isGroupMember ? 'group' : 'online'}`}
        style={restartStyles.text}
      />
      <Rectangle
        testID={testIds.RESTART_JOURNEY_START_DATE_PICKER}
        accessibilityLabel={day ? `${placeholder} ${day.format(dateFormats.ddddDoMMMMYYYY)}` : placeholder}
        onPress={() => setIsPicking(true)}
      >
        <Text style={[baseStyle.formalOriginal, !day && styles.placeholder]}>
          {day?.format(dateFormats.DDMMYYYY) ?? placeholder}
        </Text>
      </Rectangle>
      <Tooltip text={getMessage(`${TEXTS}.tooltipText`)} />
      <ModalDatePicker
        isVisible={isPicking}
        date={day?.toDate()}
        minimumDate={earliestStartDay(standing, { dateOfBirth, startedDateUTC }, now)}
        maximumDate={new Date(now)}
        onCancel={() => setIsPicking(false)}
        onConfirm={(date) => {
          setIsPicking(false);
          void form.setFieldValue(restartJourneyFields.START_DATE, dayjs(date).format(dateFormats.YYYYMMDD));
        }}
      />
    </RestartPage>
  );
};

const styles = StyleSheet.create({
  placeholder: { color: colors.darkTone56 },
});
