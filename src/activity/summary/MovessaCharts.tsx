import { Animated, StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { dateFormats } from '@/config/dateFormats';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { adjustableProps } from '@/platform/accessibility/adjustable';
import { SidewaysDrag } from '@/platform/controls/SidewaysDrag';
import type { Dayjs } from '@/platform/dates';
import { appTheme } from '@/ui/theme/appTheme';
import type { ChartPoint } from '../goals/awardProgress';
import { CHART_HEIGHT, MovessaWeekChart } from './MovessaWeekChart';
import { useSwipePager } from './useSwipePager';

const { baseStyle, colors } = appTheme;

type MovessaChartsProps = {
  allWeeksChartData: ChartPoint[][];
  activeWeek: number;
  activeWeekStart: Dayjs;
  changeWeek: (goNext: boolean) => void;
  awardType: number;
  dailyMaximum: number;
};

/** A chart for each week, in a strip. To a screen reader it is one control that tells the week on show. */
export const MovessaCharts = ({
  allWeeksChartData,
  activeWeek,
  activeWeekStart,
  changeWeek,
  ...chart
}: MovessaChartsProps) => {
  const { getMessage } = useLocaleAndNavigation();
  const { width } = useWindowDimensions();
  const weeks = allWeeksChartData.length;
  const { animatedStyle, gesture } = useSwipePager(weeks, width, activeWeek, changeWeek);

  if (weeks === 0) {
    return (
      <View style={[styles.viewport, styles.empty]}>
        <Text style={baseStyle.formalOriginal}>No chart data available</Text>
      </View>
    );
  }

  const days = (allWeeksChartData[activeWeek - 1] ?? [])
    .filter(({ y }) => y > 0)
    .map(({ x, y, status }) =>
      getMessage(status ? 'movessaCharts.day' : 'movessaCharts.plannedDay', {
        DAY: activeWeekStart.add(x, 'day').format(dateFormats.DDDD),
        MINUTES: y,
      }),
    );
  const spoken = adjustableProps({
    label: getMessage('movessaCharts.label'),
    text: getMessage('movessaCharts.week', {
      WEEK: activeWeek,
      WEEKS: weeks,
      DAYS: days.join(', ') || getMessage('movessaCharts.noDays'),
    }),
    min: 1,
    max: weeks,
    now: activeWeek,
    page: 1,
    onChange: (week) => week !== activeWeek && changeWeek(week > activeWeek),
  });

  return (
    <View {...spoken} style={styles.viewport}>
      <SidewaysDrag {...gesture}>
        <Animated.View aria-hidden style={[styles.strip, { width: width * weeks }, animatedStyle]}>
          {allWeeksChartData.map((data, index) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: a week is known by its place
            <View key={index} style={{ width }}>
              <MovessaWeekChart {...chart} data={data} isActive={activeWeek === index + 1} />
            </View>
          ))}
        </Animated.View>
      </SidewaysDrag>
    </View>
  );
};

const styles = StyleSheet.create({
  viewport: { height: CHART_HEIGHT, overflow: 'hidden', backgroundColor: colors.warmTone },
  empty: { alignItems: 'center', justifyContent: 'center' },
  strip: { flexDirection: 'row' },
});
