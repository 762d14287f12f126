import { StyleSheet, Text, View } from 'react-native';
import type { ActivityGoal } from '../goals/records';
import { AwardPicture } from './AwardPicture';
import { criteriaOf } from './awardCriteriaCopy';
import { cardStyles } from './cardStyles';

export const AwardModalInfoCard = ({ currentActivityGoal }: { currentActivityGoal: ActivityGoal }) => {
  const award = criteriaOf(currentActivityGoal.activityGoalType);
  if (!award) return null;
  return (
    <View style={cardStyles.body}>
      <AwardPicture source={award.img} />
      <Text accessibilityRole="header" style={cardStyles.title}>
        {award.title}
      </Text>
      <Text style={styles.description}>{award.description}</Text>
    </View>
  );
};

const styles = StyleSheet.create({ description: { ...cardStyles.text, alignSelf: 'center' } });
