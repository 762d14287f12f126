import { dietaryFields, dietaryFieldsToString } from '@/forms/tables/formFieldNames';
import type { PlainMessageKey } from '@/messages/catalogue';
import { convertBitwiseToArray } from '@/ui/numbers/bitwiseFilterHelpers';
import type { Choice } from './choices';

const nameOf = (bit: number) => dietaryFieldsToString[bit] ?? '';
const option = (bit: number, text: PlainMessageKey): Choice => ({ name: nameOf(bit), text });

export const DietType = [
  option(dietaryFields.VEGETARIAN, 'dietaryPreferences.groupLabels.vegetarian'),
  option(dietaryFields.VEGAN, 'dietaryPreferences.groupLabels.vegan'),
];

export const areDietaryPreference = [
  option(dietaryFields.EXCLUDE_RED_MEAT, 'dietaryPreferences.groupLabels.redmeat'),
  option(dietaryFields.EXCLUDE_PORK, 'dietaryPreferences.groupLabels.pork'),
  option(dietaryFields.EXCLUDE_DAIRY, 'dietaryPreferences.groupLabels.dairy'),
  option(dietaryFields.EXCLUDE_NUTS, 'dietaryPreferences.groupLabels.nuts'),
  option(dietaryFields.EXCLUDE_EGGS, 'dietaryPreferences.groupLabels.eggs'),
  option(dietaryFields.EXCLUDE_GLUTEN, 'dietaryPreferences.groupLabels.gluten'),
  option(dietaryFields.EXCLUDE_POULTRY, 'dietaryPreferences.groupLabels.poultry'),
  option(dietaryFields.EXCLUDE_FISH, 'dietaryPreferences.groupLabels.fish'),
];

const dietTypeList = DietType.map(({ name }) => name);
export const dietaryPreferenceList = areDietaryPreference.map(({ name }) => name);

/** Positions in the two lists; -1 is none. */
export type DietSelection = { dietType: number; dietaryPreferences: readonly number[] };

const indicesOf = (names: string[]) => ({
  selectedDietIndices: dietTypeList.indexOf(names.find((name) => dietTypeList.includes(name)) ?? ''),
  selectedFoodIndices: names
    .filter((name) => !dietTypeList.includes(name))
    .map((name) => dietaryPreferenceList.indexOf(name)),
});

export const getSelectedDietAndFoodIndices = (mask: number | string) =>
  indicesOf(convertBitwiseToArray(mask).map(nameOf));

export const getSelectedDietAndFoodIndicesFromArray = (text: string) => indicesOf(text.split(','));

export const readDiet = (diet: string | number | null): DietSelection => {
  const { selectedDietIndices, selectedFoodIndices } = Number.isNaN(Number(diet))
    ? getSelectedDietAndFoodIndicesFromArray(String(diet))
    : getSelectedDietAndFoodIndices(Number(diet));
  return { dietType: selectedDietIndices, dietaryPreferences: selectedFoodIndices.filter((at) => at >= 0) };
};

/** The text that the services take. */
export const updateDiet = ({ dietType, dietaryPreferences }: DietSelection): string =>
  [dietTypeList[dietType], ...dietaryPreferences.map((position) => dietaryPreferenceList[position])]
    .filter(Boolean)
    .join(',') || dietaryFields.NO_PREFERENCE;

const positions = (...bits: number[]) => bits.map((bit) => dietaryPreferenceList.indexOf(nameOf(bit)));

const { EXCLUDE_RED_MEAT, EXCLUDE_PORK, EXCLUDE_POULTRY, EXCLUDE_FISH, EXCLUDE_DAIRY, EXCLUDE_EGGS } =
  dietaryFields;
const vegetarian = positions(EXCLUDE_RED_MEAT, EXCLUDE_PORK, EXCLUDE_POULTRY, EXCLUDE_FISH);
const vegan = positions(
  EXCLUDE_RED_MEAT,
  EXCLUDE_PORK,
  EXCLUDE_DAIRY,
  EXCLUDE_FISH,
  EXCLUDE_EGGS,
  EXCLUDE_POULTRY,
);
const impliedBy = (dietType: number) => [vegetarian, vegan][dietType];

/** A type ticks what it implies. After the first pick, dairy and eggs may be left over from "vegan", and go. */
export const withDietType = (
  selection: DietSelection,
  dietType: number,
  isFirstPick: boolean,
): DietSelection => {
  const implied = impliedBy(dietType);
  if (!implied) return { ...selection, dietType };
  const replaced = isFirstPick ? implied : vegan;
  const own = selection.dietaryPreferences.filter((position) => !replaced.includes(position));
  return { dietType, dietaryPreferences: [...own, ...implied] };
};

/** Unticking something that the type implies ends the type. */
export const withExclusions = ({ dietType }: DietSelection, dietaryPreferences: number[]): DietSelection => ({
  dietType: impliedBy(dietType)?.every((position) => dietaryPreferences.includes(position)) ? dietType : -1,
  dietaryPreferences,
});
