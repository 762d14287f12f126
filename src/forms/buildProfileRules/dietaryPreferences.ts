// Nothing calls these. The profile's questions take theirs from profile-building/build.
import { RadioStyleType } from './choices';

/**
 * The first two values are form field names and the rest are choice codes, so the object can't be
 * walked as a list of choices. The codes jump from 8 to 11, so a code isn't a position in any of
 * the lists below.
 */
export const dietaryFields = {
  NO_PREFERENCE: 'noDietaryPreference',
  HAS_PREFERENCE: 'diet',
  VEGETARIAN: '0',
  EXCLUDE_PORK: '1',
  EXCLUDE_FISH: '2',
  EXCLUDE_DAIRY: '3',
  EXCLUDE_GLUTEN: '4',
  EXCLUDE_RED_MEAT: '5',
  EXCLUDE_POULTRY: '6',
  EXCLUDE_EGGS: '7',
  EXCLUDE_NUTS: '8',
  VEGAN: '11',
} as const;

const settingsKey = (name: string) => `dietaryPreferences.groupLabels.${name}`;

/**
 * Ties one choice's code, profile field and two texts together. The lists below are all projected
 * from these rows, so a choice is corrected in one place.
 */
const preference = (code: string, field: string, inSettings: string, inProfile: string) => ({
  code,
  field,
  settingsText: settingsKey(inSettings),
  // Not in this app's catalogue: its wizard labels the same choices with the settings' texts.
  profileText: `buildProfile.${inProfile}`,
});
type Preference = ReturnType<typeof preference>;

const vegetarian = preference(dietaryFields.VEGETARIAN, 'isVegetarian', 'vegetarian', 'dietType.vegetarian');
const vegan = preference(dietaryFields.VEGAN, 'isVegan', 'vegan', 'dietType.vegan');
const pork = preference(dietaryFields.EXCLUDE_PORK, 'excludePork', 'pork', 'dietaryPreferences.pork');
const fish = preference(dietaryFields.EXCLUDE_FISH, 'excludeFish', 'fish', 'dietaryPreferences.fish');
const dairy = preference(dietaryFields.EXCLUDE_DAIRY, 'excludeDairy', 'dairy', 'dietaryPreferences.dairy');
const gluten = preference(
  dietaryFields.EXCLUDE_GLUTEN,
  'excludeGluten',
  'gluten',
  'dietaryPreferences.glutenWheat',
);
const redMeat = preference(
  dietaryFields.EXCLUDE_RED_MEAT,
  'excludeRedMeat',
  'redmeat',
  'dietaryPreferences.redMeat',
);
const poultry = preference(
  dietaryFields.EXCLUDE_POULTRY,
  'excludePoultry',
  'poultry',
  'dietaryPreferences.poultry',
);
const eggs = preference(dietaryFields.EXCLUDE_EGGS, 'excludeEgg', 'eggs', 'dietaryPreferences.eggs');
const nuts = preference(dietaryFields.EXCLUDE_NUTS, 'excludeNut', 'nuts', 'dietaryPreferences.nuts');

/**
 * The order of the settings' checkboxes and value map.
 */
const inSettings = [dairy, eggs, fish, gluten, nuts, pork, poultry, redMeat, vegetarian, vegan];
/**
 * Leaves out vegetarian and vegan, which are diet types and get a checkbox list of their own.
 */
const exclusions = [redMeat, pork, dairy, nuts, eggs, gluten, poultry, fish];

/**
 * Looks up the profile field by code: '7' gives 'excludeEgg'. Keys that look like integers are
 * enumerated in ascending order, so walking this record starts at '0' and not at dairy, the first
 * in the list.
 */
export const dietaryFieldsToString = Object.fromEntries(inSettings.map(({ code, field }) => [code, field]));

/**
 * The yes button's options hold 'diet', the name of the checkbox group below; that string is what
 * links the two questions.
 */
export const dietaryPreferenceRadioOptions = {
  name: dietaryFields.NO_PREFERENCE,
  type: RadioStyleType.STANDARD,
  buttons: [
    { label: settingsKey('no'), subTitle: '', value: 0, options: null },
    { label: settingsKey('yes'), subTitle: '', value: 1, options: dietaryFields.HAS_PREFERENCE },
  ],
} as const;

/**
 * These options are named by code, unlike those of checkboxes, which are named by profile field.
 */
export const dietaryPreferenceCheckboxOptions = {
  type: 'checkbox',
  name: dietaryFields.HAS_PREFERENCE,
  options: inSettings.map(({ code, settingsText }) => ({ name: code, text: settingsText })),
} as const;

/**
 * Both lists use codes as ids, but BUILD_PROFILE has only the eight exclusions, with the profile's
 * texts.
 */
export const dietaryPreferencesValueMap = {
  ACCOUNT_SETTINGS: inSettings.map(({ code, settingsText }) => ({ id: code, value: settingsText })),
  BUILD_PROFILE: exclusions.map(({ code, profileText }) => ({ id: code, value: profileText })),
};

/**
 * Names each option by its profile field: pork becomes { name: 'excludePork', text:
 * 'buildProfile.dietaryPreferences.pork' }.
 */
const checkboxes = (preferences: Preference[]) => ({
  type: 'checkbox' as const,
  options: preferences.map(({ field, profileText }) => ({ name: field, text: profileText })),
});

export const dietaryPreferencesValuesType = checkboxes([vegetarian, vegan]);
export const dietaryPreferencesValuesExclude = checkboxes(exclusions);

/**
 * Holds profile fields, not codes, so the entries match the option names in
 * dietaryPreferencesValuesExclude.
 */
export const vegetarianRequirements = [redMeat, pork, poultry, fish].map(({ field }) => field);
/**
 * Builds on the vegetarian list, so a change there reaches vegans too. The result has six fields:
 * red meat, pork, poultry, fish, dairy and egg. Gluten and nuts are in neither list.
 */
export const veganRequirements = [...vegetarianRequirements, dairy.field, eggs.field];

/** The exclusions that a diet type implies. */
export const dietTypeRequirements = { isVegan: veganRequirements, isVegetarian: vegetarianRequirements };
