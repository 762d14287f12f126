import { medicalFields, medicalFieldsToString } from '@/forms/tables/formFieldNames';
import { getMessage } from '@/messages/catalogue';
import { convertBitwiseToArray } from '@/ui/numbers/bitwiseFilterHelpers';
import type { BuildProfileValues } from './values';

export const medicalConditionOptions = [
  { name: medicalFields.FOOD_ALLERGIES, text: 'buildProfile.medical.foodAllergies' },
  { name: medicalFields.DIABETES, text: 'buildProfile.medical.diabetes' },
  { name: medicalFields.COELIAC_DISEASE, text: 'buildProfile.medical.coeliacDisease' },
  { name: medicalFields.ARTHRITIS, text: 'buildProfile.medical.arthritis' },
  { name: medicalFields.HIGH_CHOLESTEROL, text: 'buildProfile.medical.highCholesterol' },
  { name: medicalFields.IBS, text: 'buildProfile.medical.ibs' },
  { name: medicalFields.PCOS, text: 'buildProfile.medical.pcos' },
  { name: medicalFields.HIGH_BLOOD_PRESSURE, text: 'buildProfile.medical.highBloodPressure' },
  { name: medicalFields.LACTOSE_INTOLERANCE, text: 'buildProfile.medical.lactoseIntolerance' },
  { name: medicalFields.OSTEOPOROSIS, text: 'buildProfile.medical.osteoporosis' },
  { name: medicalFields.HEART_DISEASE, text: 'buildProfile.medical.heartDisease' },
  { name: medicalFields.WEIGHT_LOSS_SURGERY, text: 'buildProfile.medical.weightLossSurgery' },
  { name: medicalFields.WEIGHT_LOSS_MEDICATION, text: 'buildProfile.medical.weightLossMedication' },
] as const;

export const medicalPreferenceList = medicalConditionOptions.map(({ name }) => medicalFieldsToString[name]);

export const hasMedicalConditions = {
  name: medicalFields.HAS_MEDICAL_CONDITIONS,
  type: 'standard',
  buttons: [
    { label: getMessage('medicalConditions.groupLabels.no'), value: 0, options: null },
    {
      label: getMessage('medicalConditions.groupLabels.yes'),
      value: 1,
      options: medicalFields.ARE_MEDICAL_CONDITIONS,
    },
  ],
} as const;

export const getSelectedMedicalIndices = (mask: number | string): number[] =>
  convertBitwiseToArray(mask).map((bit) => medicalConditionOptions.findIndex(({ name }) => name === bit));

export const getSelectedMedicalIndicesFromArray = (text: string): number[] => {
  const names = text.split(',');
  const isNone = [medicalFields.NONE, '0', ''].includes(names[0] ?? '');
  return isNone ? [] : names.map((name) => medicalPreferenceList.indexOf(name));
};

/** Without what the list doesn't offer, which would otherwise make the whole answer "None". */
export const readMedical = (medical: BuildProfileValues['medical']): number[] =>
  (Number.isNaN(Number(medical))
    ? getSelectedMedicalIndicesFromArray(String(medical))
    : getSelectedMedicalIndices(Number(medical))
  ).filter((position) => position >= 0);

/** The text that the services take. */
export const updateMedical = (positions: readonly number[]): string => {
  const names = positions.map((position) => medicalPreferenceList[position]);
  return names[0] ? names.filter(Boolean).join(',') : medicalFields.NONE;
};

export const noMedicalConditionSelected = ({ values: { medical } }: { values: BuildProfileValues }) =>
  !medical || medical === medicalFields.NONE || medical === medicalFields.NONE_NUMBER;
