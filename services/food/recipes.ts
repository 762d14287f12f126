import { dietaryPreferenceFlags as diet } from '@/auth/account/memberTables';
import { bonavitKind, foodNamed } from './catalogue';
import { type RecipeSeed, recipeSeeds } from './recipeSeeds';

/** Bits by which the app marks recipes. */
const characteristic = {
  containsDairy: 64,
  containsGluten: 128,
  vegetarian: 256,
  freezerFriendly: 512,
  px: 1024,
  vegan: 2048,
};

/** The choice in a member's diet that rules a recipe out. */
const ruledOutBy = {
  pork: diet.excludepork,
  fish: diet.excludefish,
  dairy: diet.excludedairy,
  gluten: diet.excludegluten,
  redMeat: diet.excluderedmeat,
  poultry: diet.excludepoultry,
  eggs: diet.excludeeggs,
  nuts: diet.excludenuts,
};

/** Of how much the supermarket's range has to offer. */
const partOfTheMeal = 2;

const mask = (positions: readonly number[] = []) =>
  positions.reduce((bits, position) => bits | (1 << position), 0);

const timePosition = (minutes: number) => {
  if (minutes <= 30) return 0;
  return minutes <= 60 ? 1 : 2;
};

/** With the amounts in a serving up to which it is graded low, and medium. */
const nutrients: [name: string, unit: string, limits?: [low: number, medium: number]][] = [
  ['Kcal', ''],
  ['Carbs', 'g'],
  ['Fibre', 'g'],
  ['Protein', 'g'],
  ['Fat', 'g', [9, 21]],
  ['Saturates', 'g', [3, 6]],
  ['Sugars', 'g', [12, 27]],
  ['Salt', 'g', [0.9, 1.8]],
];

const nutritionRows = (amounts?: number[]) =>
  (amounts ? nutrients : []).map(([name, unit, limits], index) => {
    const amount = amounts?.[index] ?? 0;
    const colour = limits
      ? ['green', 'amber', 'red'][limits.filter((limit) => amount > limit).length]
      : 'none';
    return { type: name.toLowerCase(), typeDescription: name, content: amount + unit, colour };
  });

export type Recipe = ReturnType<typeof buildRecipe>;

function buildRecipe(seed: RecipeSeed, index: number) {
  const foods = seed.foods.map(foodNamed);
  const choices = foods.filter((food) => bonavitKind(food));
  const zets = seed.zets + choices.reduce((sum, food) => sum + food.zetValue, 0);
  const isVegetarian = !seed.contains.some((what) => ['pork', 'fish', 'redMeat', 'poultry'].includes(what));
  const isVegan = isVegetarian && !seed.contains.some((what) => ['dairy', 'eggs'].includes(what));
  const totalTime = seed.preparation + seed.cooking;
  const isFreezable = seed.marks?.includes('freezer') ?? false;
  const isFoodRange = seed.marks?.includes('foodRange') ?? false;
  const isPX = seed.marks?.includes('px') ?? false;

  const bits: [boolean, number][] = [
    [seed.contains.includes('dairy'), characteristic.containsDairy],
    [seed.contains.includes('gluten'), characteristic.containsGluten],
    [isVegetarian, characteristic.vegetarian],
    [isFreezable, characteristic.freezerFriendly],
    [isPX, characteristic.px],
    [isVegan, characteristic.vegan],
  ];
  const vittara: [boolean, number][] = [
    [zets === 0, 1],
    [isPX, 3],
    [isVegetarian, 4],
    [isFreezable, 5],
  ];

  return {
    /** Zets of a planned serving, its Bonavit foods apart. */
    ownZets: seed.zets,
    foods,
    excludedByDiet:
      seed.contains.reduce((sum, what) => sum | ruledOutBy[what], 0) |
      (isVegetarian ? 0 : diet.vegetarian) |
      (isVegan ? 0 : diet.vegan),
    filters: {
      vittara: mask(vittara.filter(([holds]) => holds).map(([, position]) => position)),
      cuisine: mask(seed.cuisine),
      mealType: mask(seed.mealType),
      seasonal: mask(seed.seasonal),
      cookingType: mask(seed.cookingType),
      time: 1 << timePosition(totalTime),
    } as Record<string, number>,
    record: {
      id: String(3001 + index),
      recipeDbId: 7001 + index,
      recipeId: 7001 + index,
      slug: seed.slug,
      link: `/recipes/${seed.slug}`,
      title: seed.title,
      description: seed.description,
      picture: `/pictures/${seed.picture ?? seed.slug}.webp`,
      characteristics: bits.reduce((sum, [holds, bit]) => (holds ? sum | bit : sum), 0),
      cuisine: mask(seed.cuisine),
      mealType: mask(seed.mealType),
      seasonal: mask(seed.seasonal),
      zets,
      zetsType: seed.isCountedEach ? 'each' : 'per person',
      servings: seed.servings,
      preparationTime: seed.preparation,
      cookingTime: seed.cooking,
      totalTime,
      additionalTimeInMinutes: seed.waiting?.[0],
      additionalTimeSuffix: seed.waiting?.[1],
      bonavits: choices.map((food) => ({
        productName: food.name,
        zetValue: food.zetValue,
        isBonavitChoiceA: food.couldBeABonavitA,
        isBonavitChoiceB: food.couldBeABonavitB,
        isBonavitChoiceC: food.couldBeABonavitC,
        portionSize: 1,
      })),
      likesCount: 12 + ((index * 37) % 240),
      isPublic: true,
      isFoodRange,
      foodRangeCategoryId: isFoodRange ? partOfTheMeal : 0,
      isGlycara: seed.nutrition !== undefined,
    },
    text: {
      tip: seed.tip ?? '',
      ingredients: seed.ingredients,
      method: seed.method,
      subdescription: seed.aside,
      subSections: seed.subSections ?? [],
      diabetesNutritionalInformation: nutritionRows(seed.nutrition),
    },
  };
}

export const recipes = recipeSeeds.map(buildRecipe);

const byId = new Map(recipes.map((recipe) => [String(recipe.record.recipeId), recipe]));
export const recipeOfId = (recipeId: unknown) => byId.get(String(recipeId));
