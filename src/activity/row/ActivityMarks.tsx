import { StyleSheet, View } from 'react-native';
import type { PlannedActivity } from '@/common/diary/records';
import type { PlainMessageKey } from '@/messages/catalogue';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { Icon, type IconProps } from '@/ui/icons/Icon';
import { iconNames } from '@/ui/icons/iconNames';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';
import { isFromWearable, isStrengthening } from '../activities/records';

const { colors, metrics } = appTheme;

const Mark = ({ label, ...icon }: IconProps & { label: PlainMessageKey }) => {
  const { getMessage } = useLocaleAndNavigation();
  return (
    <View accessible accessibilityRole="image" aria-label={getMessage(label)}>
      <Icon size={metrics.iconSize} color={colors.primaryDark} {...icon} />
    </View>
  );
};

type ActivityMarksProps = {
  item: PlannedActivity;
  awardColor?: string | null;
  /** Before the watch, as an award asks for it. */
  isStrengthFirst?: boolean;
};

export const ActivityMarks = ({ item, awardColor, isStrengthFirst }: ActivityMarksProps) => {
  const muscle = isStrengthening(item) && (
    <Mark name={iconNames.MUSCLE} label="dailyOverview.muscleActivity" />
  );
  return (
    <View style={styles.marks}>
      {awardColor ? (
        <Mark
          name={iconNames.CURRENT_WEIGHT}
          size={size(4)}
          color={awardColor}
          label="dailyOverview.awardActivity"
        />
      ) : null}
      {isStrengthFirst && muscle}
      {isFromWearable(item) && <Mark name={iconNames.WATCH} label="dailyOverview.watchActivity" />}
      {!isStrengthFirst && muscle}
    </View>
  );
};

const styles = StyleSheet.create({ marks: { flexDirection: 'row', alignItems: 'center', gap: size(2) } });
