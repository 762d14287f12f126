import type { PlainMessageKey } from '@/messages/catalogue';

/** What is stored and sent is an option's position in its list, so the order is the services'. */
export type Choice = { name: string; text: PlainMessageKey };

export const previousMemberType: readonly Choice[] = [
  { name: 'Online', text: 'buildProfile.previousMember.online' },
  { name: 'Group', text: 'buildProfile.previousMember.group' },
  { name: 'Both', text: 'buildProfile.previousMember.both' },
  { name: 'New', text: 'buildProfile.previousMember.new' },
];

export const cookingAbilityType: readonly Choice[] = [
  { name: 'LoveToCook', text: 'buildProfile.cookingAbility.loveToCook' },
  { name: 'CanDontEnjoy', text: 'buildProfile.cookingAbility.canDontEnjoy' },
  { name: 'EnjoyShortOnTime', text: 'buildProfile.cookingAbility.enjoyShortOnTime' },
  { name: 'NotGreat', text: 'buildProfile.cookingAbility.notGreat' },
];

export const activityLevelType: readonly Choice[] = [
  { name: 'Daily', text: 'buildProfile.activity.veryActive' },
  { name: 'Regularly', text: 'buildProfile.activity.regular' },
  { name: 'LoveMoreActive', text: 'buildProfile.activity.loveToGetMoreActive' },
  { name: 'Struggle', text: 'buildProfile.activity.struggle' },
];

export const joiningMotivationType: readonly Choice[] = [
  { name: 'ToImproveMyHealth', text: 'buildProfile.joiningMotivation.health' },
  { name: 'ToBuildConfidence', text: 'buildProfile.joiningMotivation.confidence' },
  { name: 'GettingMarried', text: 'buildProfile.joiningMotivation.married' },
  { name: 'Holiday', text: 'buildProfile.joiningMotivation.holiday' },
  { name: 'Family', text: 'buildProfile.joiningMotivation.family' },
  { name: 'Active', text: 'buildProfile.joiningMotivation.active' },
  { name: 'FeelBetter', text: 'buildProfile.joiningMotivation.feelBetter' },
  { name: 'SpecialOccasion', text: 'buildProfile.joiningMotivation.specialOccasion' },
  { name: 'Other', text: 'buildProfile.joiningMotivation.other' },
];

export const OTHER_MOTIVATION = joiningMotivationType.findIndex(({ name }) => name === 'Other');

export const groupDayData = [
  { label: 'Mon', value: '1' },
  { label: 'Tues', value: '2' },
  { label: 'Wed', value: '3' },
  { label: 'Thurs', value: '4' },
  { label: 'Fri', value: '5' },
  { label: 'Sat', value: '6' },
  { label: 'Sun', value: '0' },
] as const;
