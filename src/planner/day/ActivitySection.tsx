import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { DayActivities } from '@/activity/row/DayActivities';
import { screenIds } from '@/config/screenIds';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { useToday } from '@/platform/clock';
import { useAppSelector } from '@/store/hooks';
import { testIds } from '@/ui/testIds';
import { size } from '@/ui/theme/size';
import { isActiveDayTrackedSelector } from '@/wearables/day/currentConnection';
import { DayStepsContainer } from '@/wearables/day/DayStepsContainer';
import { connectedDeviceNameSelector } from '@/wearables/wearableSelectors';
import { DailyOverviewPlanHeaderBar, PlannerCategoryTypes } from '../header/DailyOverviewPlanHeaderBar';
import { PlannerCategory } from '../meals/PlannerCategory';

/** The day's physical activity. Its steps, rows and awards find their place here. */
export const ActivitySection = ({
  onOptionsPress,
  awardBlock,
}: {
  onOptionsPress: () => void;
  awardBlock: ReactNode;
}) => {
  const { getMessage, goToPage } = useLocaleAndNavigation();
  const today = useToday();
  return (
    <View style={styles.section}>
      <DailyOverviewPlanHeaderBar
        type={PlannerCategoryTypes.ACTIVITY}
        accessibilityLabel={getMessage('PlannerHeaderBar.activityOptions')}
        testID={testIds.ACTIVITY_EXTRA_OPTIONS_MENU}
        connectedWearable={useAppSelector(connectedDeviceNameSelector)}
        isDuringCurrentConnection={useAppSelector((state) => isActiveDayTrackedSelector(state, today))}
        onPress={onOptionsPress}
      />
      <DayStepsContainer />
      <PlannerCategory
        content={getMessage('dailyOverview.planActivity')}
        onPress={() => goToPage(screenIds.ACTIVITY_SEARCH)}
        showSeparator
      >
        <DayActivities />
      </PlannerCategory>
      {awardBlock}
    </View>
  );
};

// Its end must clear the round add button.
const styles = StyleSheet.create({ section: { marginBottom: size(40) } });
