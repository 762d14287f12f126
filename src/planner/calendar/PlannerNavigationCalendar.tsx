import { StyleSheet, Text, View } from 'react-native';
import { today } from '@/common/diary/dates';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { useToday } from '@/platform/clock';
import { Button } from '@/ui/buttons/Button';
import { CloseButton } from '@/ui/buttons/CloseButton';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';
import { MonthCalendar } from './MonthCalendar';

const { baseStyle, colors } = appTheme;

type PlannerNavigationCalendarProps = {
  closeCalendar: () => void;
  selectDay: (date: string) => void;
};

export const PlannerNavigationCalendar = ({ closeCalendar, selectDay }: PlannerNavigationCalendarProps) => {
  const { getMessage } = useLocaleAndNavigation();
  const choose = (date: string) => {
    selectDay(date);
    closeCalendar();
  };
  return (
    <View>
      <CloseButton onClose={closeCalendar} iconSize={size(4)} closeButtonStyle={styles.close} />
      <View style={styles.calendar}>
        <MonthCalendar startDate={useToday()} onDayPress={choose} />
      </View>
      <Button
        onPress={() => choose(today())}
        hitSlop={2}
        style={styles.todayPlace}
        backgroundStyle={styles.today}
      >
        <Text maxFontSizeMultiplier={1.2} style={baseStyle.primaryOriginalBoldSmall}>
          {getMessage('dailyOverview.today')}
        </Text>
      </Button>
    </View>
  );
};

const styles = StyleSheet.create({
  close: {
    alignSelf: 'flex-end',
    padding: size(6),
    borderTopRightRadius: size(1),
    backgroundColor: colors.brandRed,
  },
  calendar: { marginHorizontal: size(2), marginBottom: size(20) },
  todayPlace: { position: 'absolute', left: size(6), bottom: size(6) },
  today: {
    minWidth: size(15),
    height: size(10),
    paddingHorizontal: size(2),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 4,
    backgroundColor: colors.warmTone,
    boxShadow: `0px 1px 2px ${colors.shadow}`,
  },
});
