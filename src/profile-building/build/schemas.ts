import * as nameRules from '@/forms/buildProfileRules/userName';
import { isAtRisk, isDangerous } from '@/forms/rules/calculateBmi';
import { measurementLimits } from '@/forms/rules/measurementLimits';
import type { StepSchemaOptions } from '@/forms/stepper/FormStepper';
import type { Schema } from '@/forms/stepper/schema';
import { type Lookup, type StepRule, stepSchema } from '../stepSchema';
import { OTHER_MOTIVATION } from './choices';
import { buildProfileScreens } from './stepLists';
import { type BuildProfileValues, type ChoiceField, givenWeight } from './values';

const { WEIGHT_LOWER_LIMIT, WEIGHT_UPPER_LIMIT } = measurementLimits;

type Rule = StepRule<BuildProfileValues>;
const schemaOf = stepSchema<BuildProfileValues>;

const chosen = (field: ChoiceField | 'weighInDay'): Rule => [
  (values) => Number.parseFloat(String(values[field])) >= 0,
  'buildProfile.errors.oneAboveOption',
];

export const buildProfileOptionRequiredSchema = (field: ChoiceField, lookup: Lookup) =>
  schemaOf(lookup, { [field]: [chosen(field)] });

export const buildProfileGroupDetailsSchema = (lookup: Lookup) =>
  schemaOf(lookup, {
    weighInDay: [chosen('weighInDay')],
    dateJoinedGroupUTC: [[(values) => values.dateJoinedGroupUTC, 'buildProfile.errors.joinDate']],
  });

// These tell whether a rule is met; the shared length rules tell whether it is broken.
export const { usernameValid } = nameRules;
export const usernameMaxLength = (text?: string | null) => !nameRules.usernameMaxLength(text);
export const usernameMinLength = (text?: string | null) => !nameRules.usernameMinLength(text);

export const buildProfileUserNameRequiredSchema = (lookup: Lookup) =>
  schemaOf(lookup, {
    userName: [[(values) => values.userName, 'buildProfile.errors.usernameRequired']],
    userNameValid: [[(values) => values.userNameValid, 'buildProfile.errors.availableUsernameRequired']],
  });

export const buildProfileJoiningMotivationRequiredSchema = (lookup: Lookup) =>
  schemaOf(lookup, {
    joiningMotivation: [chosen('joiningMotivation')],
    joiningMotivationOther: [
      [
        (values) => values.joiningMotivation !== OTHER_MOTIVATION || values.joiningMotivationOther,
        'buildProfile.errors.joiningMotivationOtherErrorMessage',
      ],
    ],
  });

/** It may be left out, and its limits are allowed; a target's aren't. */
export const buildProfileStartWeightSchema = (lookup: Lookup) =>
  schemaOf(lookup, {
    startWeight: [
      [
        ({ startWeight }) => !givenWeight(startWeight) || Number(startWeight) >= WEIGHT_LOWER_LIMIT,
        'buildProfile.errors.minWeight',
      ],
      [({ startWeight }) => Number(startWeight) <= WEIGHT_UPPER_LIMIT, 'buildProfile.errors.maxWeight'],
    ],
  });

export const buildProfileTargetWeightSchema = (
  height: number | null | undefined,
  isGroupMember: boolean,
  lookup: Lookup,
) =>
  schemaOf(lookup, {
    targetWeight: [
      [({ targetWeight }) => Number(targetWeight) >= 0.1, 'buildProfile.errors.targetWeightRequired'],
      [({ targetWeight }) => Number(targetWeight) > WEIGHT_LOWER_LIMIT, 'buildProfile.errors.minWeight'],
      [({ targetWeight }) => Number(targetWeight) < WEIGHT_UPPER_LIMIT, 'buildProfile.errors.maxWeight'],
      [
        ({ targetWeight }) =>
          !isAtRisk(targetWeight, height) || (!isGroupMember && isDangerous(targetWeight, height)),
        'validation.errors.targetWeight.bmiTooLow',
      ],
      [
        ({ targetWeight }) => !isDangerous(targetWeight, height),
        'validation.errors.targetWeight.bmiDangerous',
      ],
    ],
  });

const schemaChooser =
  (isGroupMember: boolean) =>
  ({ index, height, getMessage }: StepSchemaOptions): Schema<BuildProfileValues> | undefined => {
    const step = buildProfileScreens(isGroupMember)[index];
    switch (step) {
      case 'previousMember':
      case 'cookingAbility':
      case 'activityLevel':
        return buildProfileOptionRequiredSchema(step, getMessage);
      case 'weighInDay':
        return buildProfileGroupDetailsSchema(getMessage);
      case 'userName':
        return buildProfileUserNameRequiredSchema(getMessage);
      case 'joiningMotivation':
        return buildProfileJoiningMotivationRequiredSchema(getMessage);
      case 'startWeight':
        return buildProfileStartWeightSchema(getMessage);
      case 'targetWeight':
        return buildProfileTargetWeightSchema(height, isGroupMember, getMessage);
      default:
        return undefined;
    }
  };

export const getBuildProfileGroupValidationSchema = schemaChooser(true);
export const getBuildProfileOnlineValidationSchema = schemaChooser(false);
