/**
 * Names the fields of the profile form, puts ten of them in order as steps, and works out from the
 * stored values at which step to resume.
 */
export const BuildProfileFieldName = {
  USER_NAME: 'userName',
  AVATAR: 'avatar',
  USER_NAME_SUGGESTION: 'userNameSuggestion',
  PREVIOUS_MEMBER: 'previousMember',
  JOINING_MOTIVATION: 'joiningMotivation',
  JOINING_MOTIVATION_OTHER: 'joiningMotivationOther',
  COOKING_ABILITY: 'cookingAbility',
  ACTIVITY: 'activityLevel',
  GROUP_DETAILS: 'groupDetails',
  GROUP_DETAILS_JOIN_DATE: 'dateJoinedGroupUTC',
  GROUP_DETAILS_GROUP_DAY: 'weighInDay',
  TARGET_WEIGHT: 'targetWeight',
  TARGET_WEIGHT_BMI_OK: 'targetWeightBMIOk',
  START_WEIGHT: 'startWeight',
  MEDICAL: 'medical',
  DIET_TYPE: 'dietType',
  DIETARY_PREFERENCES: 'dietaryPreferences',
  DIET: 'diet',
} as const;

const field = BuildProfileFieldName;

/** Each step by the field that it fills. */
export const groupSteps = [
  field.PREVIOUS_MEMBER,
  field.GROUP_DETAILS_JOIN_DATE,
  field.DIET,
  field.COOKING_ABILITY,
  field.MEDICAL,
  field.ACTIVITY,
  field.USER_NAME,
  field.JOINING_MOTIVATION,
  field.START_WEIGHT,
  field.TARGET_WEIGHT,
] as const;

/**
 * Filtering keeps the order but shifts the positions: diet is at 2 for groups and at 1 here. A
 * step number therefore means something only with the list it was computed from.
 */
export const onlineSteps = groupSteps.filter(
  (step) => step !== field.GROUP_DETAILS_JOIN_DATE && step !== field.START_WEIGHT,
);

/** Where an unfinished profile goes on: at the first emptied answer, else after as many steps as have one. */
export const getBuildProfileStep = (
  values: Readonly<Record<string, unknown>>,
  steps: readonly string[],
): number | null => {
  const answers = steps.map((step) => values[step]);
  // Only null and '' count as emptied. An answer that was never given is undefined and is passed
  // over here.
  const firstEmptied = answers.findIndex((answer) => answer === null || answer === '');
  // Values '0', '' give 1, and an emptied first answer gives 0, not null. With nothing emptied the
  // truthy answers are counted: three give 3, none gives null, and a full set gives the list's
  // length, one past the last index. The count equals a position only when steps are answered in
  // order. The string '0' counts as an answer, the number 0 doesn't.
  return firstEmptied >= 0 ? firstEmptied : answers.filter(Boolean).length || null;
};
