import { StyleSheet, Text, View } from 'react-native';
import { activeDaySelector, dayActivityStepsSelector } from '@/common/diary/daySelectors';
import { dateFormats } from '@/config/dateFormats';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { useToday } from '@/platform/clock';
import { dayjs, instantOf } from '@/platform/dates';
import { useAppSelector } from '@/store/hooks';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';
import { connectedDeviceSelector } from '../wearableSelectors';
import { isDuringCurrentConnection } from './currentConnection';
import { StepCountPanel } from './StepCountPanel';

const LastSynced = ({ at }: { at: string }) => {
  const { getMessage } = useLocaleAndNavigation();
  const time = dayjs(instantOf(at));
  const TIME = time.format(dateFormats.HHmm);
  const DATE = time.format(dateFormats.DDMMYYYY);
  return (
    <Text
      accessibilityLabel={getMessage('wearables.a11yLastSynced', { TIME, DATE })}
      style={styles.lastSynced}
    >
      {`${TIME} on ${DATE}`}
    </Text>
  );
};

/** The shown day's steps: on the days of the current connection, or, without one, where any were counted. */
export const DayStepsContainer = () => {
  const today = useToday();
  const activeDay = useAppSelector(activeDaySelector) ?? today;
  const device = useAppSelector(connectedDeviceSelector);
  const [daySteps] = useAppSelector(dayActivityStepsSelector);
  if (!(device ? isDuringCurrentConnection(activeDay, device, today) : daySteps)) return null;
  return (
    <View style={styles.block}>
      <StepCountPanel
        hasSteps={daySteps !== undefined}
        daySteps={daySteps}
        isBeforeCurrentDay={activeDay < today}
      />
      {!!device?.lastSyncedDateUTC && <LastSynced at={device.lastSyncedDateUTC} />}
    </View>
  );
};

const styles = StyleSheet.create({
  block: { gap: size(1), paddingHorizontal: size(4), paddingVertical: size(3) },
  lastSynced: { ...appTheme.baseStyle.formalLight, textAlign: 'center' },
});
