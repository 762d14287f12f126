import { getBuildProfileStep } from '@/forms/buildProfileRules/steps';
import { dietaryFields, medicalFields } from '@/forms/tables/formFieldNames';
import { type BuildProfileValues, buildProfileFormFields as fields, PROGRESS_ZERO_STATE } from './values';

const allSteps = [
  fields.PREVIOUS_MEMBER,
  fields.GROUP_DETAILS_GROUP_DAY,
  fields.DIET,
  fields.COOKING_ABILITY,
  fields.MEDICAL,
  fields.ACTIVITY,
  fields.USER_NAME,
  fields.JOINING_MOTIVATION,
  fields.START_WEIGHT,
  fields.TARGET_WEIGHT,
] as const;

/** A step goes by the field that is empty until it is answered. */
export type StepName = (typeof allSteps)[number];

const numbered = (names: readonly StepName[]) => names.map((name, index) => ({ name, index }));

export const groupScreens = numbered(allSteps);
export const onlineScreens = numbered(
  allSteps.filter((name) => name !== fields.GROUP_DETAILS_GROUP_DAY && name !== fields.START_WEIGHT),
);

export const buildProfileScreens = (isGroupMember: boolean): StepName[] =>
  (isGroupMember ? groupScreens : onlineScreens).map(({ name }) => name);

/** The step at which saved answers go on. */
export const getStepProgress = (progress: Partial<BuildProfileValues>, isGroupMember: boolean) => {
  const names = buildProfileScreens(isGroupMember);
  const step = getBuildProfileStep(progress, names);
  return step === names.length ? step - 1 : step;
};

/** What is saved after a step. A saved answer isn't asked for again, so it must have passed its step. */
export const progressAfter = (
  index: number,
  values: BuildProfileValues,
  isGroupMember: boolean,
  saved: BuildProfileValues = PROGRESS_ZERO_STATE,
): BuildProfileValues => {
  const names = buildProfileScreens(isGroupMember);
  const passed = names.slice(0, index + 1);
  return {
    ...values,
    // What was entered further on before going back is unchecked: a name, for one, was never claimed.
    ...Object.fromEntries(names.slice(index + 1).map((name) => [name, saved[name]])),
    // These two may be passed untouched.
    ...(passed.includes(fields.DIET) && { diet: values.diet || dietaryFields.NO_PREFERENCE }),
    ...(passed.includes(fields.MEDICAL) && { medical: values.medical || medicalFields.NONE }),
  };
};
