/*
 * Holds the fixed meals of the example day and picks three of them for a diet, each paired with a
 * picture from the page's data. Message keys are written without their common prefix, and the
 * types let through only endings that make a real key once it is put back. The meals are built
 * once, when the module loads; the pictures are joined to them on each call.
 */
import type { MessageKey } from '@/messages/catalogue';
import { type Diet, dietPreference } from '../../../vittaraIntro/diets';
import type { LearningPage } from '../../records';

/**
 * Its literal type is used below through `typeof`. Declared as a plain string, it could no longer
 * be cut off the keys.
 */
const PREFIX = 'stepsToSuccess.carousel.';
/**
 * Works on each key of the union by itself: 'stepsToSuccess.carousel.tofu.title' gives
 * 'tofu.title', and a key without the prefix gives `never` and drops out.
 */
type Ending<Key> = Key extends `${typeof PREFIX}${infer Rest}` ? Rest : never;
type Words = Ending<MessageKey>;

/** Each tip names a food and may go on to say how it is cooked. */
export type Meal = { slug: string; title: MessageKey; cardContent: [MessageKey, MessageKey?][] };

/**
 * Puts the prefix back on every key. The `how &&` keeps a tip without a second part undefined;
 * otherwise its key would end in the word "undefined".
 */
const meal = (slug: string, title: Words, ...cards: [Words, Words?][]): Meal => ({
  slug,
  title: `${PREFIX}${title}`,
  cardContent: cards.map(([food, how]) => [`${PREFIX}${food}`, how && `${PREFIX}${how}`]),
});

/**
 * The slugs must equal those of the loaded recipes, since a meal is matched to its recipe by slug
 * alone.
 */
const heavenlyDayMeals = {
  meatBreakfast: meal(
    'the-big-breakfast',
    'classicBreakfast.title',
    ['classicBreakfast.card1part1', 'common.withoutOil'],
    ['classicBreakfast.card2part1', 'classicBreakfast.card2part2'],
    ['classicBreakfast.card3part1', 'common.cookingSpray'],
    ['common.grilledMushrooms', 'common.cookingSpray'],
  ),
  meatDinner: meal(
    'mexican-chicken-pasta',
    'SpicyChickenPasta.title',
    ['SpicyChickenPasta.card1part1'],
    ['SpicyChickenPasta.card2part1'],
  ),
  vegBreakfast: meal(
    'the-munch-brunch-veggie-breakfast',
    'veggieBreakfast.title',
    ['veggieBreakfast.card1part1', 'veggieBreakfast.card1part2'],
    ['veggieBreakfast.card2part1', 'veggieBreakfast.card2part2'],
    ['common.grilledMushrooms', 'common.cookingSpray'],
  ),
  veganBreakfast: meal(
    'tofu-scramble',
    'tofu.title',
    ['tofu.card1part1', 'common.cookingSpray'],
    ['tofu.card2part1', 'common.cookingSpray'],
  ),
  veganLunch: meal(
    'roasted-yellow-pepper-soup',
    'yellowPepperSoup.title',
    ['yellowPepperSoup.card1part1', 'common.withoutOil'],
    ['yellowPepperSoup.card2part1'],
  ),
  meatAndVegLunch: meal(
    'cajun-black-bean-soup',
    'CajunBlackBean.title',
    ['CajunBlackBean.card1part1', 'CajunBlackBean.card1part2'],
    ['CajunBlackBean.card2part1'],
  ),
  vegAndVeganDinner: meal(
    'mushroom-rigatoni',
    'rigatoni.title',
    ['rigatoni.card1part1', 'common.withoutOil'],
    ['rigatoni.card2part1'],
  ),
};

/** Breakfast, lunch and dinner. A meal that two diets share has its picture in one diet's set only. */
export const mealsOfDay = (diet: Diet, page: LearningPage) => {
  const meals = heavenlyDayMeals;
  // Only the first set of each diet is read. A missing set gives undefined pictures, and the meal
  // is then shown without one.
  const [meat, vegetarian, vegan] = [page.meatImages?.[0], page.vegetarianImages?.[0], page.veganImages?.[0]];
  // The meat day takes its lunch picture from the vegetarian set, so that set matters to both
  // diets.
  const sharedLunch = { meal: meals.meatAndVegLunch, image: vegetarian?.lunchMobile };
  const sharedDinner = { meal: meals.vegAndVeganDinner, image: vegan?.dinnerMobile };
  return {
    [dietPreference.MEAT]: [
      { meal: meals.meatBreakfast, image: meat?.breakfastMobile },
      sharedLunch,
      { meal: meals.meatDinner, image: meat?.dinnerMobile },
    ],
    [dietPreference.VEGETARIAN]: [
      { meal: meals.vegBreakfast, image: vegetarian?.breakfastMobile },
      sharedLunch,
      sharedDinner,
    ],
    [dietPreference.VEGAN]: [
      { meal: meals.veganBreakfast, image: vegan?.breakfastMobile },
      { meal: meals.veganLunch, image: vegan?.lunchTablet },
      sharedDinner,
    ],
  }[diet];
};
