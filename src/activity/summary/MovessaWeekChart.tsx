import { memo, useEffect, useState } from 'react';
import { Animated, StyleSheet, Text, View } from 'react-native';
import { animate } from '@/platform/display/animate';
import { appTheme } from '@/ui/theme/appTheme';
import { hexWithAlphaComponent } from '@/ui/theme/hexWithAlphaComponent';
import { size } from '@/ui/theme/size';
import type { ChartPoint } from '../goals/awardProgress';
import { getAwardColor } from '../goals/goalColors';

const { baseStyle, colors, metrics } = appTheme;

export const CHART_HEIGHT = 300;
const PLOT_HEIGHT = 240;
const AXIS_WIDTH = size(9);
const GROWTH_MS = 2000;
const MOST_TICKS = 8;

const ticksUpTo = (maximum: number) => {
  const step = 5 * Math.max(1, Math.ceil(maximum / 5 / MOST_TICKS));
  return Array.from({ length: Math.floor(maximum / step) + 1 }, (_, index) => index * step);
};

type AnimatedBarProps = { height: number; color: string; progress: Animated.Value };

/** Rises from below the baseline: moving it, unlike resizing it, needs no new layout. */
const AnimatedBar = ({ height, color, progress }: AnimatedBarProps) => {
  const translateY = progress.interpolate({ inputRange: [0, 1], outputRange: [height, 0] });
  return (
    <Animated.View style={[styles.bar, { height, backgroundColor: color, transform: [{ translateY }] }]} />
  );
};

type MovessaWeekChartProps = {
  data: ChartPoint[];
  awardType: number;
  dailyMaximum: number;
  /** The week that is on show at first grows; the others stand. */
  isActive: boolean;
};

/** A bar for each day, faded while its minutes are only planned. One that reaches the top is a full day. */
export const MovessaWeekChart = memo(({ data, awardType, dailyMaximum, isActive }: MovessaWeekChartProps) => {
  const [progress] = useState(() => new Animated.Value(isActive ? 0 : 1));
  useEffect(() => {
    if (isActive) animate(progress, 1, GROWTH_MS);
    else progress.setValue(1);
  }, [isActive, progress]);

  const color = getAwardColor(awardType);
  const heightOf = (minutes: number) => Math.round((PLOT_HEIGHT * minutes) / dailyMaximum) || 0;

  return (
    <View style={styles.chart}>
      <View style={styles.plot}>
        {ticksUpTo(dailyMaximum).map((minutes) => (
          <View key={minutes} style={[styles.gridLine, { bottom: heightOf(minutes) }]}>
            <Text allowFontScaling={false} style={[styles.label, styles.tick]}>
              {minutes}
            </Text>
          </View>
        ))}
        <View style={styles.bars}>
          {data.map(({ x, y, status }) => (
            <View key={x} style={styles.day}>
              <AnimatedBar
                height={heightOf(y)}
                color={status ? color : hexWithAlphaComponent(color, 0.3)}
                progress={progress}
              />
            </View>
          ))}
        </View>
      </View>
      <View style={styles.days}>
        {data.map(({ x, label }) => (
          <Text key={x} allowFontScaling={false} style={[styles.label, styles.dayLabel]}>
            {label}
          </Text>
        ))}
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  chart: { height: CHART_HEIGHT, paddingTop: size(6), paddingLeft: AXIS_WIDTH, paddingRight: size(4) },
  plot: { height: PLOT_HEIGHT },
  gridLine: { position: 'absolute', left: 0, right: 0, height: 1, backgroundColor: colors.midTone24 },
  label: { ...baseStyle.formalLight, lineHeight: size(4) },
  tick: {
    position: 'absolute',
    top: -size(2),
    left: -AXIS_WIDTH,
    width: AXIS_WIDTH - size(2),
    height: size(4),
    textAlign: 'right',
  },
  bars: {
    flex: 1,
    flexDirection: 'row',
    overflow: 'hidden',
    borderBottomWidth: 1,
    borderBottomColor: colors.midTone,
  },
  day: { flex: 1, alignItems: 'center', justifyContent: 'flex-end', paddingHorizontal: size(1) },
  bar: {
    width: '100%',
    maxWidth: size(12),
    borderTopLeftRadius: metrics.borderRadius,
    borderTopRightRadius: metrics.borderRadius,
  },
  days: { flexDirection: 'row', marginTop: size(2) },
  dayLabel: { flex: 1, textAlign: 'center' },
});
