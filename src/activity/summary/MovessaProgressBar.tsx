import { StyleSheet, Text, View } from 'react-native';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { Icon } from '@/ui/icons/Icon';
import { iconNames } from '@/ui/icons/iconNames';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';
import { calculateProgressBarWidth, type WeeklyTotal } from '../goals/awardProgress';
import { getAwardColor } from '../goals/goalColors';

const { baseStyle, colors, metrics } = appTheme;

const MOST_NAMED_WEEKS = 4;

type MovessaProgressBarProps = { weeklyTotals: WeeklyTotal[]; currentWeek: number; awardType: number };

/** The whole award: a box for each week, filled from the left with all the minutes that count. */
export const MovessaProgressBar = ({ weeklyTotals, currentWeek, awardType }: MovessaProgressBarProps) => {
  const { getMessage } = useLocaleAndNavigation();
  const weeks = weeklyTotals.map((_, index) => index + 1);
  const label = weeks.length > MOST_NAMED_WEEKS ? 'movessaProgressBar.number' : 'movessaProgressBar.week';
  const percent = calculateProgressBarWidth(weeklyTotals);
  const color = getAwardColor(awardType);

  return (
    <View
      accessible
      role="progressbar"
      aria-label={getMessage('movessaProgressBar.label')}
      aria-valuemin={0}
      aria-valuemax={100}
      aria-valuenow={percent}
      style={styles.band}
    >
      <View style={styles.row}>
        {weeks.map((cellWeek) => (
          <View key={cellWeek} style={styles.label}>
            <Text style={baseStyle.formalLight}>{getMessage(label, { cellWeek })}</Text>
            {cellWeek === currentWeek && (
              <Icon name={iconNames.FLAG_FILLED_SMALL} size={metrics.flagSize} color={color} />
            )}
          </View>
        ))}
      </View>
      <View style={styles.row}>
        {percent > 0 && <View style={[styles.fill, { width: `${percent}%`, backgroundColor: color }]} />}
        {weeks.map((week) => (
          <View key={week} style={[styles.cell, week < weeks.length && styles.joined]} />
        ))}
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  band: {
    minHeight: size(18),
    justifyContent: 'center',
    gap: size(1),
    paddingHorizontal: '5%',
    backgroundColor: colors.primaryLight,
  },
  row: { flexDirection: 'row' },
  label: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: size(1) },
  fill: { position: 'absolute', top: 0, bottom: 0, left: 0 },
  cell: { flex: 1, height: size(4), borderWidth: 1, borderColor: colors.midTone },
  joined: { borderRightWidth: 0 },
});
