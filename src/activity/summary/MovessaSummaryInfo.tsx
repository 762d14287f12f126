import { StyleSheet, Text, View } from 'react-native';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { Icon } from '@/ui/icons/Icon';
import { IconButton } from '@/ui/icons/IconButton';
import { iconNames } from '@/ui/icons/iconNames';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';
import type { WeeklyTotal } from '../goals/awardProgress';
import { getAwardColor } from '../goals/goalColors';

const { baseStyle, colors, metrics } = appTheme;

type MovessaSummaryInfoProps = {
  hasNoActivities: boolean;
  totalsForWeek: WeeklyTotal | undefined;
  activeWeek: number;
  isCurrentWeek: boolean;
  awardType: number;
  onInfoPressed: () => void;
};

/** Which week is on show, and what it still lacks. */
export const MovessaSummaryInfo = ({ activeWeek, totalsForWeek, ...props }: MovessaSummaryInfoProps) => {
  const { getMessage } = useLocaleAndNavigation();
  const color = getAwardColor(props.awardType);
  return (
    <View style={styles.line}>
      <View style={styles.end}>
        <Text accessibilityRole="header" style={[baseStyle.details, { color }]}>
          {getMessage('movessaSummaryInfo.week', { activeWeek })}
        </Text>
        {props.isCurrentWeek && (
          <View accessible role="img" aria-label={getMessage('movessaSummaryInfo.currentWeek')}>
            <Icon name={iconNames.FLAG_FILLED_SMALL} size={metrics.flagSize} color={color} />
          </View>
        )}
      </View>
      {!props.hasNoActivities && totalsForWeek && (
        <View style={styles.end}>
          <Text accessibilityLiveRegion="polite" style={baseStyle.formal}>
            {getMessage('movessaSummaryInfo.durationRemaining', {
              remainingTotal: Math.ceil(totalsForWeek.remainingTotal),
            })}
          </Text>
          <IconButton
            icon={iconNames.INFORMATION}
            iconSize={metrics.iconSize}
            iconColor={colors.primaryDark}
            accessibilityLabel={getMessage('movessaSummaryInfo.aboutAward')}
            onPress={props.onInfoPressed}
          />
        </View>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  line: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    paddingHorizontal: size(4),
    paddingTop: size(4),
  },
  end: { flexDirection: 'row', alignItems: 'center', gap: size(2) },
});
