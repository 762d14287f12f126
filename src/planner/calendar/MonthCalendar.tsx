import { useState } from 'react';
import { Pressable, type StyleProp, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { FORMAT_DATE } from '@/common/diary/records';
import { dateFormats } from '@/config/dateFormats';
import { stateProps } from '@/platform/accessibility/spokenProps';
import { useToday } from '@/platform/clock';
import { dayjs } from '@/platform/dates';
import { IconButton } from '@/ui/icons/IconButton';
import { iconNames } from '@/ui/icons/iconNames';
import { size } from '@/ui/theme/size';
import { weekdayNames, weeksOf } from './month';
import { plannerCalendarTheme as theme } from './plannerCalendarTheme';

type DayMark = { container?: StyleProp<ViewStyle>; text?: StyleProp<TextStyle>; isSelected?: boolean };

type MonthCalendarProps = {
  /** Any date ("YYYY-MM-DD") of the month to open on. */
  startDate: string;
  /** By date; a mark is laid over today's. */
  marks?: Record<string, DayMark | undefined>;
  onDayPress: (date: string) => void;
};

const LONGEST_MONTH = 6;

/** One month at a time, without a first or last one. */
export const MonthCalendar = ({ startDate, marks = {}, onDayPress }: MonthCalendarProps) => {
  const [month, setMonth] = useState(startDate);
  const move = (months: number) =>
    setMonth(dayjs(month).startOf('month').add(months, 'month').format(FORMAT_DATE));
  const today = useToday();
  const title = (months: number) => dayjs(month).startOf('month').add(months, 'month').format('MMMM YYYY');

  const arrow = (months: -1 | 1) => (
    <IconButton
      icon={months < 0 ? iconNames.ARROW_LEFT : iconNames.ARROW_RIGHT}
      iconSize={theme.arrowSize}
      iconColor={theme.arrowColor}
      accessibilityLabel={title(months)}
      isRepeatable
      onPress={() => move(months)}
      contentContainerStyle={{ width: size(12), height: size(12), justifyContent: 'center' }}
    />
  );

  return (
    <View>
      <View style={theme.header}>
        {arrow(-1)}
        <Text
          accessibilityRole="header"
          aria-live="polite"
          maxFontSizeMultiplier={1.3}
          style={theme.monthTitle}
        >
          {title(0)}
        </Text>
        {arrow(1)}
      </View>
      <View aria-hidden style={theme.weekdays}>
        {weekdayNames().map((name) => (
          <Text key={name} maxFontSizeMultiplier={1.2} style={theme.weekday}>
            {name}
          </Text>
        ))}
      </View>
      <View style={{ minHeight: LONGEST_MONTH * size(11) }}>
        {weeksOf(month).map((week) => (
          <View key={week.find(Boolean)} style={theme.week}>
            {week.map((date, column) => {
              // biome-ignore lint/suspicious/noArrayIndexKey: an empty place has nothing but its column
              if (!date) return <View key={column} style={theme.day} />;
              const mark = marks[date];
              const isToday = date === today;
              return (
                <Pressable
                  key={date}
                  accessibilityRole="button"
                  accessibilityLabel={dayjs(date).format(dateFormats.ddddDoMMMMYYYY)}
                  {...stateProps('button', { selected: mark?.isSelected })}
                  testID={`calendar-${date}`}
                  onPress={() => onDayPress(date)}
                  style={({ pressed }) => [theme.day, pressed && { opacity: 0.5 }]}
                >
                  <View style={[theme.mark, isToday && theme.today, mark?.container]}>
                    <Text
                      maxFontSizeMultiplier={1.3}
                      style={[theme.dayNumber, isToday && theme.todayNumber, mark?.text]}
                    >
                      {dayjs(date).date()}
                    </Text>
                  </View>
                </Pressable>
              );
            })}
          </View>
        ))}
      </View>
    </View>
  );
};
