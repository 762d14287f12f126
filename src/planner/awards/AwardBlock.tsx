import { StyleSheet, Text, View } from 'react-native';
import { screenIds } from '@/config/screenIds';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { TextButton } from '@/ui/buttons/TextButton';
import { Loaded } from '@/ui/loading/Loaded';
import { testIds } from '@/ui/testIds';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';
import type { DayAwards } from './useDayAwards';

const { baseStyle } = appTheme;

/** Invites to an award, or leads to the one under way. */
export const AwardBlock = ({ load, currentActivityGoal, onMovessaStart }: DayAwards) => {
  const { getMessage, goToPage } = useLocaleAndNavigation();
  const texts = `dailyOverview.activityAward.${currentActivityGoal ? 'started' : 'notStarted'}` as const;
  return (
    <Loaded load={load}>
      <View style={styles.block}>
        <Text accessibilityRole="header" style={baseStyle.strong}>
          {getMessage(`${texts}.title`)}
        </Text>
        <Text style={baseStyle.primaryOriginal}>{getMessage(`${texts}.description`)}</Text>
        <TextButton
          type="secondary"
          text={getMessage(`${texts}.buttonLabel`)}
          testID={testIds.AWARD_BUTTON}
          onPress={currentActivityGoal ? () => goToPage(screenIds.MOVESSA_AWARD_SUMMARY) : onMovessaStart}
        />
      </View>
    </Loaded>
  );
};

const styles = StyleSheet.create({
  block: { gap: size(4), paddingHorizontal: size(4), paddingTop: size(6) },
});
