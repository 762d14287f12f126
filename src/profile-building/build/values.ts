import type { SchemaForm } from '@/forms/stepper/useSchemaForm';

export const buildProfileFormFields = {
  PREVIOUS_MEMBER: 'previousMember',
  GROUP_DETAILS: 'groupDetails',
  GROUP_DETAILS_GROUP_DAY: 'weighInDay',
  GROUP_DETAILS_JOIN_DATE: 'dateJoinedGroupUTC',
  DIET: 'diet',
  DIET_TYPE: 'dietType',
  DIETARY_PREFERENCES: 'dietaryPreferences',
  COOKING_ABILITY: 'cookingAbility',
  MEDICAL: 'medical',
  ACTIVITY: 'activityLevel',
  USER_NAME: 'userName',
  USER_NAME_VALID: 'userNameValid',
  JOINING_MOTIVATION: 'joiningMotivation',
  JOINING_MOTIVATION_OTHER: 'joiningMotivationOther',
  START_WEIGHT: 'startWeight',
  TARGET_WEIGHT: 'targetWeight',
  TARGET_WEIGHT_BMI_OK: 'targetWeightBMIOk',
} as const;

export type ChoiceField = 'previousMember' | 'cookingAbility' | 'activityLevel' | 'joiningMotivation';

/** The wizard's answers, saved after each step. A choice is its position in the step's list. */
export type BuildProfileValues = Record<ChoiceField, number | null> & {
  /** Names with commas between them; a saved one may be bits. */
  medical: string | number | null;
  diet: string | number | null;
  joiningMotivationOther: string | null;
  dateJoinedGroupUTC: string | null;
  /** Sunday is 0. */
  weighInDay: string | number | null;
  startWeight: number | null;
  targetWeight: number | null;
  userName: string | null;
  targetWeightBMIOk: boolean;
  userNameValid: boolean;
};

export const PROGRESS_ZERO_STATE: BuildProfileValues = {
  previousMember: null,
  medical: null,
  diet: null,
  cookingAbility: null,
  activityLevel: null,
  joiningMotivation: null,
  joiningMotivationOther: '',
  dateJoinedGroupUTC: '',
  startWeight: null,
  weighInDay: null,
  targetWeight: null,
  userName: '',
  targetWeightBMIOk: false,
  userNameValid: true,
};

export type StepProps = { formState: SchemaForm<BuildProfileValues> };

/** 0 and -1 stand for none, too. */
export const givenWeight = (weight?: number | null): number | null => (weight && weight > 0 ? weight : null);
