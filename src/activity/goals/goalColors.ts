import { colors } from '@/ui/theme/colors';
import { ActivityGoalTypes } from './records';

export const ActivityGoalColors: Partial<Record<number, string>> = {
  [ActivityGoalTypes.daily]: colors.primaryDark,
  [ActivityGoalTypes.bronzeAward]: colors.awardColors.bronze,
  [ActivityGoalTypes.silverAward]: colors.awardColors.silver,
  [ActivityGoalTypes.goldAward]: colors.awardColors.gold,
  [ActivityGoalTypes.platinumAward]: colors.awardColors.silver,
};

export const getAwardColor = (awardType: number): string =>
  ActivityGoalColors[awardType] ?? colors.primaryDark;
