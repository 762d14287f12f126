import { StyleSheet, Text, View } from 'react-native';
import { dateFormats } from '@/config/dateFormats';
import { getMessage } from '@/messages/catalogue';
import { dayjs } from '@/platform/dates';
import { Button } from '@/ui/buttons/Button';
import { appTheme } from '@/ui/theme/appTheme';
import type { DateLabel } from '../dateAxis';
import { isFaded } from '../geometry';
import { lineXPadding, xSpacing } from '../measures';

const { baseStyle, colors } = appTheme;

export const spokenWeek = ({ monday, year }: DateLabel) =>
  getMessage('progressChart.accessibility.week', {
    DATE: `${dayjs(monday).format(dateFormats.DMMMM)} ${year}`,
  });

type Props = {
  xLabels: DateLabel[];
  near: [number, number];
  scrollXIndex: number;
  columns: number;
  currentSelectionIndex: number;
  onPress: (column: number) => void;
};

/** The weeks' dates. Only those in view are buttons, so that focus never goes where nobody can see it. */
export const AxisX = ({
  xLabels,
  near: [first, last],
  scrollXIndex,
  columns,
  currentSelectionIndex,
  onPress,
}: Props) => (
  <View style={styles.row}>
    {xLabels.slice(Math.max(first, 0), last + 1).map((date) => {
      const index = date.weekNumber;
      const column = index - scrollXIndex;
      const isEmpty = isFaded(index, xLabels.length);
      const isSelected = index === currentSelectionIndex;
      const cell = [styles.cell, { left: index * xSpacing }];
      const ink = [
        styles.date,
        date.namesMonth && styles.month,
        isEmpty && styles.faded,
        isSelected && styles.selected,
      ];
      return isEmpty || column < 0 || column >= columns ? (
        <View key={date.key} aria-hidden style={cell}>
          <Text maxFontSizeMultiplier={1.1} style={ink}>
            {date.label}
          </Text>
        </View>
      ) : (
        <Button
          key={date.key}
          isRepeatable
          accessibilityLabel={spokenWeek(date)}
          accessibilityState={{ selected: isSelected }}
          onPress={() => onPress(column)}
          style={cell}
        >
          <Text maxFontSizeMultiplier={1.1} style={ink}>
            {date.label}
          </Text>
        </Button>
      );
    })}
  </View>
);

export const YearBlock = ({ year, height }: { year: number; height: number }) => (
  <View aria-hidden style={[styles.yearBlock, { height }]}>
    <Text maxFontSizeMultiplier={1.2} style={styles.year}>
      {year}
    </Text>
    <Text maxFontSizeMultiplier={1.2} style={baseStyle.formalLight}>
      {getMessage('progressChart.axis.weekCommencing')}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  row: { flex: 1 },
  cell: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    width: xSpacing,
    alignItems: 'center',
    justifyContent: 'center',
  },
  date: { ...baseStyle.primaryFootnote, color: colors.darkTone },
  month: { color: colors.primaryDark },
  faded: { color: colors.lightTone },
  selected: { color: colors.brandRed },
  yearBlock: {
    position: 'absolute',
    bottom: 0,
    width: lineXPadding,
    alignItems: 'center',
    justifyContent: 'center',
  },
  year: { ...baseStyle.formal, color: colors.brandRed },
});
