import type { PlainMessageKey } from '@/messages/catalogue';

/** What is stored and sent is an option's position in its list, so the order is the services'. */
export type Choice = { name: string; text: PlainMessageKey };

export const previousMember = { ONLINE: 'Online', GROUP: 'Group', BOTH: 'Both', NEW: 'New' } as const;

export const previousMemberType: readonly Choice[] = [
  { name: previousMember.ONLINE, text: 'buildProfile.previousMember.online' },
  { name: previousMember.GROUP, text: 'buildProfile.previousMember.group' },
  { name: previousMember.BOTH, text: 'buildProfile.previousMember.both' },
  { name: previousMember.NEW, text: 'buildProfile.previousMember.new' },
];

export const cookingAbility = {
  LOVE_TO_COOK: 'LoveToCook',
  CAN_DONT_ENJOY: 'CanDontEnjoy',
  ENJOY_SHORT_ON_TIME: 'EnjoyShortOnTime',
  NOT_GREAT: 'NotGreat',
} as const;

export const cookingAbilityType: readonly Choice[] = [
  { name: cookingAbility.LOVE_TO_COOK, text: 'buildProfile.cookingAbility.loveToCook' },
  { name: cookingAbility.CAN_DONT_ENJOY, text: 'buildProfile.cookingAbility.canDontEnjoy' },
  { name: cookingAbility.ENJOY_SHORT_ON_TIME, text: 'buildProfile.cookingAbility.enjoyShortOnTime' },
  { name: cookingAbility.NOT_GREAT, text: 'buildProfile.cookingAbility.notGreat' },
];

export const activityLevel = {
  VERY_ACTIVE: 'Daily',
  REGULAR: 'Regularly',
  LOVE_TO_GET_MORE_ACTIVE: 'LoveMoreActive',
  STRUGGLE: 'Struggle',
} as const;

export const activityLevelType: readonly Choice[] = [
  { name: activityLevel.VERY_ACTIVE, text: 'buildProfile.activity.veryActive' },
  { name: activityLevel.REGULAR, text: 'buildProfile.activity.regular' },
  { name: activityLevel.LOVE_TO_GET_MORE_ACTIVE, text: 'buildProfile.activity.loveToGetMoreActive' },
  { name: activityLevel.STRUGGLE, text: 'buildProfile.activity.struggle' },
];

export const joiningMotivation = {
  TO_IMPROVE_HEALTH: 'ToImproveMyHealth',
  TO_BUILD_CONFIDENCE: 'ToBuildConfidence',
  GETTING_MARRIED: 'GettingMarried',
  HOLIDAY: 'Holiday',
  FAMILY: 'Family',
  FEEL_BETTER: 'FeelBetter',
  ACTIVE: 'Active',
  SPECIAL_OCCASION: 'SpecialOccasion',
  OTHER: 'Other',
} as const;

export const joiningMotivationType: readonly Choice[] = [
  { name: joiningMotivation.TO_IMPROVE_HEALTH, text: 'buildProfile.joiningMotivation.health' },
  { name: joiningMotivation.TO_BUILD_CONFIDENCE, text: 'buildProfile.joiningMotivation.confidence' },
  { name: joiningMotivation.GETTING_MARRIED, text: 'buildProfile.joiningMotivation.married' },
  { name: joiningMotivation.HOLIDAY, text: 'buildProfile.joiningMotivation.holiday' },
  { name: joiningMotivation.FAMILY, text: 'buildProfile.joiningMotivation.family' },
  { name: joiningMotivation.ACTIVE, text: 'buildProfile.joiningMotivation.active' },
  { name: joiningMotivation.FEEL_BETTER, text: 'buildProfile.joiningMotivation.feelBetter' },
  { name: joiningMotivation.SPECIAL_OCCASION, text: 'buildProfile.joiningMotivation.specialOccasion' },
  { name: joiningMotivation.OTHER, text: 'buildProfile.joiningMotivation.other' },
];

export const OTHER_MOTIVATION = joiningMotivationType.findIndex(
  ({ name }) => name === joiningMotivation.OTHER,
);

export const groupDayData = [
  { label: 'Mon', value: '1' },
  { label: 'Tues', value: '2' },
  { label: 'Wed', value: '3' },
  { label: 'Thurs', value: '4' },
  { label: 'Fri', value: '5' },
  { label: 'Sat', value: '6' },
  { label: 'Sun', value: '0' },
] as const;
