import type { getMessage } from '@/messages/catalogue';
import { readDiet, updateDiet, withDietType, withExclusions } from './diet';
import { readMedical, updateMedical } from './medical';
import { getBuildProfileGroupValidationSchema, getBuildProfileOnlineValidationSchema } from './schemas';
import { getStepProgress, progressAfter } from './stepLists';
import { type BuildProfileValues, PROGRESS_ZERO_STATE } from './values';

const answered = (answers: Partial<BuildProfileValues>) => ({ ...PROGRESS_ZERO_STATE, ...answers });
const short = (diet: string) => diet.replaceAll('Exclude', '');

test.each([
  [33, 'Vegetarian,RedMeat'],
  ['2050', 'Vegan,Pork'],
  [34, 'Pork,RedMeat'],
  ['NoPreference', 'NoPreference'],
  ['ExcludeDairy,Kale,Vegan', 'Vegan,Dairy'],
])('the saved diet %s reads as %s', (saved, text) => expect(short(updateDiet(readDiet(saved)))).toBe(text));

test.each([
  ['ExcludeNuts', 0, true, 'Vegetarian,Nuts,RedMeat,Pork,Poultry,Fish'],
  ['Vegan,ExcludeRedMeat,ExcludeDairy', 0, true, 'Vegetarian,Dairy,RedMeat,Pork,Poultry,Fish'],
  ['Vegan,ExcludeRedMeat,ExcludeDairy', 0, false, 'Vegetarian,RedMeat,Pork,Poultry,Fish'],
  [null, 1, true, 'Vegan,RedMeat,Pork,Dairy,Fish,Eggs,Poultry'],
  ['Vegan,ExcludeEggs', -1, false, 'Eggs'],
])('on %s, diet type %d (first pick: %s) gives %s', (diet, type, isFirst, text) =>
  expect(short(updateDiet(withDietType(readDiet(diet), type, isFirst)))).toBe(text),
);

test.each([
  [[0, 1, 6, 7, 3], 0],
  [[0, 1, 6], -1],
])('a vegetarian who ticks %j has the type %d', (ticked, type) =>
  expect(withExclusions(readDiet('Vegetarian'), ticked).dietType).toBe(type),
);

test.each([
  [260, 'Diabetes,FoodAllergies'],
  ['FoodAllergies,HighBloodPresure', 'FoodAllergies,HighBloodPresure'],
  ['None', 'None'],
  [128, 'None'],
  // A condition that isn't offered mustn't take the others with it.
  [128 + 256, 'FoodAllergies'],
])('the saved conditions %s read as %s', (saved, text) =>
  expect(updateMedical(readMedical(saved))).toBe(text),
);

const upToDiet = { previousMember: 1, weighInDay: '3' };
const upToHealth = { ...upToDiet, cookingAbility: 0 };
const everything = {
  ...upToDiet,
  diet: 1,
  cookingAbility: 1,
  medical: 4,
  activityLevel: 1,
  userName: 'jo.b',
  joiningMotivation: 1,
  startWeight: 80,
  targetWeight: 60,
};

test.each([
  ['nothing', answered({}), 0, 0],
  ['up to the diet', answered(upToDiet), 2, 1],
  ['diet and health passed untouched', progressAfter(4, answered(upToHealth), true), 5, 4],
  [
    'a name typed, then a step back',
    progressAfter(3, answered(everything), false, answered({ ...everything, userName: '' })),
    6,
    5,
  ],
  ['everything', answered(everything), 9, 7],
])('answered %s, the wizard resumes at the right step', (_, progress, group, online) =>
  expect([getStepProgress(progress, true), getStepProgress(progress, false)]).toEqual([group, online]),
);

const group = getBuildProfileGroupValidationSchema;
const online = getBuildProfileOnlineValidationSchema;
const keyOf = ((key: string) => key.split('.').at(-1)) as typeof getMessage;

test.each<[Partial<BuildProfileValues>, string[], typeof group, number]>([
  [{ previousMember: -1 }, ['oneAboveOption'], group, 0],
  [{ previousMember: 0 }, [], online, 0],
  [{ weighInDay: '0' }, ['joinDate'], group, 1],
  [{ userName: 'jo', userNameValid: false }, ['availableUsernameRequired'], online, 5],
  [{ joiningMotivation: 8 }, ['joiningMotivationOtherErrorMessage'], group, 7],
  [{ startWeight: 19.0509 }, [], group, 8],
  [{ startWeight: 317.6 }, ['maxWeight'], group, 8],
  [{ targetWeight: 0 }, ['targetWeightRequired'], group, 9],
  [{ targetWeight: 19.0509 }, ['minWeight'], group, 9],
  [{ targetWeight: 317.515 }, ['maxWeight'], group, 9],
  [{ targetWeight: 50 }, ['bmiTooLow'], group, 9],
  [{ targetWeight: 50 }, ['bmiDangerous'], online, 7],
  [{ targetWeight: 54 }, ['bmiTooLow'], online, 7],
  [{ targetWeight: 55 }, [], online, 7],
])('at 165 cm, %j is refused with %j', (answers, errors, chooser, index) =>
  expect(
    Object.values(chooser({ index, height: 165, getMessage: keyOf })?.(answered(answers)) ?? [null]),
  ).toEqual(errors),
);
