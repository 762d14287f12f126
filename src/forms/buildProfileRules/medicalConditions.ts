// Nothing calls these. The profile's questions take theirs from profile-building/build.
import { RadioStyleType } from './choices';

/**
 * The first two values are form field names, the others condition codes. No condition has code 7,
 * so a code must not be taken for an array position.
 */
export const medicalCondition = {
  HAS_MEDICAL_CONDITIONS: 'hasMedicalConditions',
  ARE_MEDICAL_CONDITIONS: 'medical',
  ARTHRITIS: '0',
  COELIAC_DISEASE: '1',
  DIABETES: '2',
  HEART_DISEASE: '3',
  HIGH_BLOOD_PRESSURE: '4',
  HIGH_CHOLESTEROL: '5',
  OSTEOPOROSIS: '6',
  FOOD_ALLERGIES: '8',
  IBS: '9',
  LACTOSE_INTOLERANCE: '10',
  PCOS: '11',
  WEIGHT_LOSS_SURGERY: '12',
} as const;

/** Code, profile field (in the service's spelling) and label, in the order shown. */
const conditions = [
  [medicalCondition.FOOD_ALLERGIES, 'hasFoodAllergies', 'Food allergies'],
  [medicalCondition.DIABETES, 'hasDiabetes', 'Diabetes'],
  [medicalCondition.COELIAC_DISEASE, 'isCoeliac', 'Coeliac disease'],
  [medicalCondition.ARTHRITIS, 'hasBoneProblems', 'Arthritis'],
  [medicalCondition.HIGH_CHOLESTEROL, 'hasHighCholesterol', 'High cholesterol'],
  [medicalCondition.IBS, 'hasIbs', 'IBS'],
  [medicalCondition.PCOS, 'hasPcos', 'PCOS'],
  [medicalCondition.HIGH_BLOOD_PRESSURE, 'hasHighBloodPressure', 'High blood pressure'],
  [medicalCondition.LACTOSE_INTOLERANCE, 'hasLactoseIntolerance', 'Lactose intolerance'],
  [medicalCondition.OSTEOPOROSIS, 'hasOsteoperosis', 'Osteoporosis'],
  [medicalCondition.HEART_DISEASE, 'hasHeartDisease', 'Heart disease'],
  [medicalCondition.WEIGHT_LOSS_SURGERY, 'hadWeightLossSurgery', 'Weight loss surgery'],
] as const;

/**
 * Looks up the profile field by code: '0' gives 'hasBoneProblems'. As the keys look like integers,
 * enumeration runs by ascending code and loses the order of the table.
 */
export const medicalFieldsToString = Object.fromEntries(conditions.map(([code, field]) => [code, field]));
export const medicalConditionLabel = Object.fromEntries(conditions.map(([code, , label]) => [code, label]));
/**
 * An array keeps the display order that the two records above can't: it starts with food
 * allergies, whose id is '8'.
 */
export const medicalConditionsValueMap = conditions.map(([id, , value]) => ({ id, value }));

/**
 * The two forms name the same choice differently: diabetes is '2' in the account settings and
 * 'hasDiabetes' in the profile. The texts are the labels themselves, not message keys.
 */
export const medicalConditionsCheckboxOptions = {
  ACCOUNT_SETTINGS: {
    name: medicalCondition.ARE_MEDICAL_CONDITIONS,
    options: conditions.map(([name, , text]) => ({ name, text })),
  },
  BUILD_PROFILE: {
    type: 'checkbox',
    rawText: true,
    options: conditions.map(([, name, text]) => ({ name, text })),
  },
} as const;

/**
 * The caller supplies both labels ready to show. The yes button's options hold 'medical', the name
 * of the ACCOUNT_SETTINGS checkbox group, which links the two questions.
 */
export const getMedicalConditionsRadioOptions = ({
  noLabel,
  yesLabel,
}: Record<'noLabel' | 'yesLabel', string>) => ({
  name: medicalCondition.HAS_MEDICAL_CONDITIONS,
  type: RadioStyleType.STANDARD,
  buttons: [
    { label: noLabel, value: 0, options: null },
    { label: yesLabel, value: 1, options: medicalCondition.ARE_MEDICAL_CONDITIONS },
  ],
});
