import { StyleSheet, Text, View } from 'react-native';
import { marketConfig } from '@/config/marketConfig';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { useToday } from '@/platform/clock';
import { type DateInput, dayjs } from '@/platform/dates';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';
import { createDate } from '../calendarDateUtils';

export const DateHeader = ({ date }: { date: DateInput }) => {
  const { getMessage } = useLocaleAndNavigation();
  const today = useToday();
  return (
    <View style={styles.bar}>
      <Text accessibilityRole="header" style={appTheme.baseStyle.formal}>
        {createDate(date) === today
          ? getMessage('movessaAwardActivities.today')
          : dayjs(date).format(marketConfig.dateDayMonthFormat)}
      </Text>
    </View>
  );
};

const styles = StyleSheet.create({
  bar: {
    minHeight: size(14),
    justifyContent: 'center',
    paddingHorizontal: size(4),
    backgroundColor: appTheme.colors.warmTone,
  },
});
