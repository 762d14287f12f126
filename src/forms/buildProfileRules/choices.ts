// Nothing calls these. The profile's questions take theirs from profile-building/build.
export const RadioStyleType = { STANDARD: 'standard', BUTTON: 'button', ICON: 'icon', PILL: 'pill' } as const;

/** The answers stand in the order of their codes. */
const radioList = (question: string, answers: string[]) => ({
  type: 'radio' as const,
  options: answers.map((answer, code) => ({
    name: String(code),
    text: `buildProfile.${question}.${answer}`,
  })),
});

export const PreviousMember = { ONLINE: '0', GROUP: '1', BOTH: '2', NEW: '3' } as const;
export const previousMemberOptions = radioList('previousMember', ['online', 'group', 'both', 'new']);

/** Not what the wizard sends: that is a position in its own list, where 5 and 6 are the other way round. */
export const joiningMotivation = {
  TO_IMPROVE_HEALTH: '0',
  TO_BUILD_CONFIDENCE: '1',
  GETTING_MARRIED: '2',
  HOLIDAY: '3',
  FAMILY: '4',
  FEEL_BETTER: '5',
  ACTIVE: '6',
  SPECIAL_OCCASION: '7',
  OTHER: '8',
} as const;
export const joiningMotivationType = radioList('joiningMotivation', [
  ...['improveHealth', 'buildConfidence', 'gettingMarried', 'holiday', 'family'],
  ...['feelBetter', 'active', 'specialOccasion', 'other'],
]);

export const cookingAbility = {
  LOVE_TO_COOK: '0',
  CAN_DONT_ENJOY: '1',
  ENJOY_SHORT_ON_TIME: '2',
  NOT_GREAT: '3',
} as const;
export const cookingAbilityType = radioList('cookingAbility', [
  'loveToCook',
  'canDontEnjoy',
  'enjoyShortOnTime',
  'notGreat',
]);

export const activityLevel = {
  VERY_ACTIVE: '0',
  REGULAR: '1',
  LOVE_TO_GET_MORE_ACTIVE: '2',
  STRUGGLE: '3',
} as const;
export const activityLevelType = radioList('activity', [
  'veryActive',
  'regular',
  'loveToGetMoreActive',
  'struggle',
]);
