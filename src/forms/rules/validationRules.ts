import { marketConfig } from '@/config/marketConfig';
import {
  dietaryFields,
  emailFields,
  formBooleans,
  measurementFields,
  medicalFields,
  membershipCardFields,
  passwordFields,
  userDetailFields,
} from '../tables/formFieldNames';
import { validationRegexes } from '../tables/validationRegexes';
import {
  bmiDangerousRule,
  bmiDangerousRuleMobile,
  bmiLowRule,
  bmiLowRuleInitialMobile,
  bmiLowRuleMobile,
  bmiNotAllowedRule,
  bmiNotAllowedRuleMobile,
} from './bmiRules';
import {
  createRequiredRule,
  createSimpleRequiredValidation,
  editWeighInValidation,
  regexTester,
  weighInValidation,
} from './createSimpleRequiredValidation';
import { ageInYears, type DateValue, isBeforeOrAfter, isInPast } from './dates';
import { validateEmail, validateEmailForDiacritics } from './email';
import { getCountry } from './getCountry';
import { measurementLimits } from './measurementLimits';
import { membershipCardLengths } from './membershipCardLengths';
import { isPasswordValid, passwordValidationConfigSelector } from './passwordPolicy';
import { equalsField, phoneNumberRules, requiredWith, userNameRules, weightRange } from './sharedRules';
import {
  type FormValidationConfig,
  type ValidateOnEvent,
  type ValidationRule,
  validateOnEvents,
} from './types';
import { validationErrorCodes } from './validationErrorCodes';
import { validationPrimitives } from './validationPrimitives';

const { BLUR, CHANGE } = validateOnEvents;
const blurAndChange: ValidateOnEvent[] = [BLUR, CHANGE];
const { INITIAL_WEIGHT, START_WEIGHT, TARGET_WEIGHT, HEIGHT } = measurementFields;

const field = (
  name: string,
  validators: ValidationRule[],
  validateOn?: ValidateOnEvent | ValidateOnEvent[],
): FormValidationConfig => ({ [name]: { validators, ...(validateOn && { validateOn }) } });

export const createEmailValidator = (name: string = emailFields.EMAIL_ADDRESS) =>
  field(
    name,
    [
      createRequiredRule(name),
      { rule: validateEmailForDiacritics, message: { locale: `validation.errors.${name}.noDiacritics` } },
      { rule: validateEmail, message: { locale: `validation.errors.${name}.validator` } },
    ],
    BLUR,
  );

export const emailVal = createEmailValidator();
export const newEmail = createEmailValidator(emailFields.NEW_EMAIL_ADDRESS);

export const emailAndConfirm: FormValidationConfig = {
  ...emailVal,
  ...field(
    emailFields.CONFIRM_EMAIL_ADDRESS,
    [
      createRequiredRule(emailFields.EMAIL_ADDRESS),
      equalsField(emailFields.EMAIL_ADDRESS, 'validation.errors.emailConfirm.match'),
    ],
    BLUR,
  ),
};

const passwordField = (name: string) =>
  field(
    name,
    [
      createRequiredRule(name),
      {
        // Without a message: the screens' own checklist shows what is missing.
        rule: (value, _values, _field, dispatch) =>
          isPasswordValid(
            String(value),
            dispatch((_dispatch, getState) => passwordValidationConfigSelector(getState())),
          ),
        code: '',
      },
    ],
    BLUR,
  );

const passwordConfirmation = (confirmed: string) =>
  field(
    passwordFields.CONFIRM_PASSWORD,
    [
      createRequiredRule(passwordFields.CONFIRM_PASSWORD),
      equalsField(confirmed, 'validation.errors.passwordConfirm.match'),
    ],
    BLUR,
  );

export const password = passwordField(passwordFields.PASSWORD);
export const newPassword = passwordField(passwordFields.NEW_PASSWORD);
export const passwordAndConfirm = { ...password, ...passwordConfirmation(passwordFields.PASSWORD) };
export const newPasswordAndConfirm = { ...newPassword, ...passwordConfirmation(passwordFields.NEW_PASSWORD) };

export const securityQuestion = createSimpleRequiredValidation(
  userDetailFields.SECURITY_QUESTION,
  blurAndChange,
);

export const securityAnswer = field(
  userDetailFields.SECURITY_ANSWER,
  [
    createRequiredRule(userDetailFields.SECURITY_ANSWER),
    {
      rule: regexTester(validationRegexes.NO_WHITESPACE_START_AND_END_REGEX),
      message: { locale: 'validation.errors.securityQuestionAnswer.whitespace' },
    },
    {
      rule: (answer) => validationPrimitives.minLength(answer, 2),
      message: { locale: 'validation.errors.securityQuestionAnswer.minlength', params: { LENGTH: 2 } },
    },
  ],
  blurAndChange,
);

export const membershipCardNumber = field(
  membershipCardFields.CARD_NUMBER,
  [
    createRequiredRule(membershipCardFields.CARD_NUMBER),
    {
      rule: (card) =>
        [membershipCardLengths.CARD_MIN_LENGTH, membershipCardLengths.CARD_MAX_LENGTH].some(
          (length) => String(card).length === length,
        ),
      message: { locale: 'validation.errors.cardNumber.range' },
    },
  ],
  blurAndChange,
);

export const membershipCardPin = field(
  membershipCardFields.PIN,
  [
    createRequiredRule(membershipCardFields.PIN),
    {
      rule: (pin) => String(pin).length === membershipCardLengths.PINMAXLENGTH,
      message: { locale: 'validation.errors.pin.length' },
    },
  ],
  blurAndChange,
);

export const height = (_form: string) =>
  field(
    HEIGHT,
    [
      createRequiredRule(HEIGHT),
      {
        rule: (value) => Number(value) > measurementLimits.HEIGHT_LOWER_LIMIT,
        message: { locale: 'validation.errors.height.tooLow' },
      },
      {
        rule: (value) => Number(value) < measurementLimits.HEIGHT_UPPER_LIMIT,
        message: { locale: 'validation.errors.height.tooHigh' },
      },
    ],
    blurAndChange,
  );

const CURRENT_WEIGHT = 'currentWeight';

export const weighInWeight = (isEdit = false) =>
  field(
    CURRENT_WEIGHT,
    isEdit
      ? // The edited weigh-in is sent for its check: never with a weight that is out of range.
        [createRequiredRule(CURRENT_WEIGHT), ...weightRange(), editWeighInValidation()]
      : [createRequiredRule(CURRENT_WEIGHT), weighInValidation(), ...weightRange()],
    CHANGE,
  );

export const editWeighInWeight = (_form: string, validateOn: ValidateOnEvent[] = [BLUR]) =>
  field(
    CURRENT_WEIGHT,
    [createRequiredRule(CURRENT_WEIGHT), ...weightRange(), editWeighInValidation()],
    validateOn,
  );

export const commitmentWeight = () => createSimpleRequiredValidation('commitment', CHANGE);

/** The service judges the BMI, and ends the membership over it: it must be sent a real weight. */
export const firstWeighInWeight = () =>
  field(INITIAL_WEIGHT, [createRequiredRule(INITIAL_WEIGHT), ...weightRange()], blurAndChange);

export const journeyStartWeightValidation = (_form: string, validateOn = blurAndChange) =>
  field(
    INITIAL_WEIGHT,
    [
      requiredWith('validation.errors.startWeight.required'),
      ...weightRange(),
      bmiDangerousRuleMobile(INITIAL_WEIGHT),
      bmiLowRuleMobile(INITIAL_WEIGHT),
      bmiNotAllowedRuleMobile(),
    ],
    validateOn,
  );

/** The BMI rules read the field that is named like the form. */
export const targetWeightMobile = (form: string, validateOn = blurAndChange) =>
  field(
    TARGET_WEIGHT,
    [
      createRequiredRule(TARGET_WEIGHT),
      ...weightRange(),
      bmiLowRuleMobile(form),
      bmiDangerousRuleMobile(form),
    ],
    validateOn,
  );

export const amendStartWeightValidation = (_form: string, name: string, validateOn = blurAndChange) =>
  field(name, [...weightRange(), bmiLowRuleMobile(name)], validateOn);

export const amendTargetWeightValidation = (name: string, validateOn = blurAndChange) =>
  field(name, [bmiDangerousRuleMobile(name), bmiLowRuleMobile(name)], validateOn);

export const targetWeight = (form: string, validateOn = blurAndChange) =>
  field(
    TARGET_WEIGHT,
    [
      createRequiredRule(TARGET_WEIGHT),
      ...weightRange(),
      bmiLowRule(form, TARGET_WEIGHT),
      bmiDangerousRule(form, TARGET_WEIGHT),
      bmiNotAllowedRule(form, TARGET_WEIGHT),
    ],
    validateOn,
  );

export const targetWeightProfile = (_form: string, validateOn = blurAndChange) =>
  field(TARGET_WEIGHT, [createRequiredRule(TARGET_WEIGHT), ...weightRange()], validateOn);

export const initialWeight = (form: string, validateOn = blurAndChange) =>
  field(
    INITIAL_WEIGHT,
    [
      {
        rule: (_value, values) => INITIAL_WEIGHT in values,
        message: { locale: 'validation.errors.initialWeight.required' },
      },
      ...weightRange(),
      bmiLowRule(form, INITIAL_WEIGHT),
      bmiNotAllowedRule(form, INITIAL_WEIGHT),
    ],
    validateOn,
  );

export const initialWeightMobile = (_form: string, validateOn = blurAndChange) =>
  field(
    INITIAL_WEIGHT,
    [
      createRequiredRule(INITIAL_WEIGHT),
      ...weightRange(),
      bmiLowRuleInitialMobile(INITIAL_WEIGHT, HEIGHT),
      bmiNotAllowedRuleMobile(),
    ],
    validateOn,
  );

export const weightRangeOnly = (_form: string, validateOn = blurAndChange) =>
  field(INITIAL_WEIGHT, [createRequiredRule(INITIAL_WEIGHT), ...weightRange()], validateOn);

export const buildProfileStartWeightValidation = (_form: string, validateOn = blurAndChange) =>
  field(START_WEIGHT, weightRange(), validateOn);

export const phoneNumberVal = (section = '') =>
  field(
    userDetailFields.PHONE_NUMBER,
    phoneNumberRules(
      () => marketConfig.isPhoneNumberValidationRequired,
      (values) => getCountry(values, section),
    ),
    BLUR,
  );

export const dateOfBirthVal = field(
  userDetailFields.DATE_OF_BIRTH,
  [
    createRequiredRule(userDetailFields.DATE_OF_BIRTH),
    {
      rule: (date) => isInPast(date as DateValue),
      message: { locale: 'validation.errors.dateOfBirth.past' },
    },
    {
      rule: (date) => ageInYears(date as DateValue) >= 18,
      code: validationErrorCodes.ERROR_AGE_NOT_ALLOWED,
    },
  ],
  BLUR,
);

export const groupJoinDateVal = field(
  userDetailFields.GROUP_JOIN_DATE,
  [
    createRequiredRule(userDetailFields.GROUP_JOIN_DATE),
    {
      rule: (date) => !isBeforeOrAfter(date as DateValue),
      message: { locale: 'validation.errors.groupJoinDate.past' },
    },
  ],
  BLUR,
);

/** "No", or "yes" with something chosen in the list. */
const noOrChosen =
  (list: string): ValidationRule['rule'] =>
  (value, values) =>
    value === formBooleans.NO || (value === formBooleans.YES && values[list]);

export const hasMedicalConditions = field(medicalFields.HAS_MEDICAL_CONDITIONS, [
  createRequiredRule(medicalFields.HAS_MEDICAL_CONDITIONS),
  {
    rule: noOrChosen(medicalFields.ARE_MEDICAL_CONDITIONS),
    message: { locale: 'validation.errors.hasMedicalConditions.noConditions' },
    code: validationErrorCodes.ERROR_HAS_MEDICAL_CONDITIONS,
  },
]);

export const hasDietaryPref = field(dietaryFields.NO_PREFERENCE, [
  createRequiredRule(dietaryFields.NO_PREFERENCE),
  {
    rule: noOrChosen(dietaryFields.HAS_PREFERENCE),
    message: { locale: 'validation.errors.NoPreference.noPreference' },
  },
]);

const mustNotBeYes = (name: string, code: string) =>
  field(
    name,
    [createRequiredRule(name), { rule: (value) => !validationPrimitives.bool(value), code }],
    CHANGE,
  );

export const pregnancy = mustNotBeYes(userDetailFields.IS_PREGNANT, validationErrorCodes.ERROR_IS_PREGNANT);
export const simpleMedical = mustNotBeYes(
  medicalFields.HAS_MEDICAL_CONDITIONS,
  validationErrorCodes.ERROR_HAS_MEDICAL_CONDITIONS,
);

export const username = field(
  userDetailFields.USER_NAME,
  userNameRules({
    required: 'validation.errors.userName.required',
    invalid: 'validation.errors.userName.invalid',
    maxlength: 'validation.errors.userName.maxlength',
    minlength: 'validation.errors.userName.minlength',
    exists: 'validation.errors.userName.alreadyregistered',
  }),
  blurAndChange,
);
