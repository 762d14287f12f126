import { useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { useMinute } from '@/platform/clock';
import { ActionButton } from '@/ui/buttons/ActionButton';
import { modalDimensions, useModalDimensions } from '@/ui/dialogs/modalDimensions';
import { testIds } from '@/ui/testIds';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';
import { createDate } from '../calendarDateUtils';
import { calculateDatepickerMinDate } from '../goals/pastAwards';
import type { GoalStart } from '../goals/plannerActivityAwardsActions';
import type { GoalsById } from '../goals/records';
import { AwardPicture } from './AwardPicture';
import type { AwardCriteria } from './awardCriteriaCopy';
import { cardStyles } from './cardStyles';
import { StartDateField } from './StartDateField';

const { baseStyle, colors, metrics } = appTheme;

export type MovessaCardItemProps = {
  index: number;
  item: AwardCriteria;
  movessaAwards: GoalsById | undefined;
  isStarting: boolean;
  onStart: (start: GoalStart) => void;
};

/** What an award asks for, and the way to start it. */
export const MovessaCardItem = ({
  index,
  item,
  movessaAwards,
  isStarting,
  onStart,
}: MovessaCardItemProps) => {
  const { getMessage } = useLocaleAndNavigation();
  const { CARD_WIDTH } = useModalDimensions();
  const [awardStartDate, setAwardStartDate] = useState<Date>();
  const now = useMinute();
  return (
    <View style={[styles.card, { width: CARD_WIDTH }]}>
      <ScrollView alwaysBounceVertical={false} contentContainerStyle={styles.criteria}>
        <AwardPicture source={item.img} />
        <Text accessibilityRole="header" style={cardStyles.title}>
          {item.title}
        </Text>
        <Text style={styles.description}>{item.description}</Text>
      </ScrollView>
      <StartDateField
        awardStartDate={awardStartDate}
        handleDatePicked={setAwardStartDate}
        minimumDate={calculateDatepickerMinDate(item.type, movessaAwards, now)}
        disabled={isStarting}
      />
      <ActionButton
        type="primary"
        text={getMessage('MovessaCards.start')}
        accessibilityHint={item.title}
        testID={`${testIds.MOVESSA_CARD_ITEM_BUTTON}-${index}`}
        isRunning={isStarting}
        onPress={() => onStart({ activityGoalType: item.type, startDateUTC: createDate(awardStartDate) })}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  card: {
    height: modalDimensions.CARD_HEIGHT,
    gap: size(metrics.isCompactDevice ? 2 : 3),
    padding: size(metrics.isCompactDevice ? 4 : 6),
    borderRadius: metrics.borderRadius,
    backgroundColor: colors.primaryLight,
  },
  criteria: { flexGrow: 1, justifyContent: 'center', gap: size(2) },
  description: { ...(metrics.isCompactDevice ? baseStyle.primaryFootnoteLight : cardStyles.text) },
});
