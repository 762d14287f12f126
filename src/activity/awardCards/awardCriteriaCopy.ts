import type { ImageSourcePropType } from 'react-native';
import { appTheme } from '@/ui/theme/appTheme';
import { ActivityGoalTypes } from '../goals/records';

const { colors, images } = appTheme;

const criteria = (type: number, title: string, img: ImageSourcePropType | undefined, lines: string[]) => ({
  type,
  img,
  title,
  description: lines.map((line) => `• ${line}`).join('\n'),
  color: colors.brandRed,
  backgroundColor: colors.midTone,
});
export type AwardCriteria = ReturnType<typeof criteria>;

/** For show only: the numbers that count come with each goal. */
export const awardCriteriaCopy = [
  criteria(ActivityGoalTypes.bronzeAward, 'Bronze award', images.bronzeXM, [
    '45 mins of activity per week',
    'in bursts of at least 5 mins',
    'spread over 3 or more days',
    'keep it going for 4 weeks',
    'include at least 1 strength-building session per week',
  ]),
  criteria(ActivityGoalTypes.silverAward, 'Silver award', images.silverXM, [
    '90 mins of activity per week',
    'in bursts of at least 10 mins',
    'spread over 3 or more days',
    'keep it going for 4 weeks',
    'include 2 strength-building sessions per week',
  ]),
  criteria(ActivityGoalTypes.goldAward, 'Gold award', images.goldXM, [
    '150 mins of activity per week',
    'in bursts of at least 10 mins',
    'spread over 5 or more days',
    'keep it going for 4 weeks',
    'include strength-building sessions on 2 days per week',
  ]),
];

export const criteriaOf = (activityGoalType: number) =>
  awardCriteriaCopy.find(({ type }) => type === activityGoalType);
