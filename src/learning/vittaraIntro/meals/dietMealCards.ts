import type { PlainMessageKey } from '@/messages/catalogue';
import { type Diet, dietPreference, introRecipeSlugs } from '../diets';

export const MealImageIndex = {
  CLASSIC_BIG_BREAKFAST: 0,
  CAJUN_BLACK_BEAN_SOUP: 4,
  SPICY_CHICKEN_PASTA: 8,
  FULL_VEGGIE_BREAKFAST: 12,
  ROASTED_YELLOW_PEPPER_SOUP: 16,
  MUSHROOM_RIGATONI: 20,
  SCRAMBLED_TOFU: 24,
} as const;

/** A text of the carousel, by what follows "vittara.carousel." in its key. */
export type CarouselText = {
  [Key in PlainMessageKey]: Key extends `vittara.carousel.${infer Rest}` ? Rest : never;
}[PlainMessageKey];

/** A food, and how it is cooked. */
export type Tip = readonly [CarouselText, CarouselText?];

export type Dish = { title: CarouselText; backgroundImage: number; slug: string; cardContent: Tip[] };

const { MEAT, VEG, VEGAN } = introRecipeSlugs;

export const dietMealCards = {
  meatBreakfast: {
    title: 'classicBreakfast.title',
    backgroundImage: MealImageIndex.CLASSIC_BIG_BREAKFAST,
    slug: MEAT[0],
    cardContent: [
      ['classicBreakfast.card1part1', 'common.withoutOil'],
      ['classicBreakfast.card2part1', 'classicBreakfast.card2part2'],
      ['classicBreakfast.card3part1', 'common.cookingSpray'],
      ['common.grilledMushrooms', 'common.cookingSpray'],
    ],
  },
  vegBreakfast: {
    title: 'veggieBreakfast.title',
    backgroundImage: MealImageIndex.FULL_VEGGIE_BREAKFAST,
    slug: VEG[0],
    cardContent: [
      ['veggieBreakfast.card1part1', 'veggieBreakfast.card1part2'],
      ['veggieBreakfast.card2part1', 'veggieBreakfast.card2part2'],
      ['common.grilledMushrooms', 'common.cookingSpray'],
    ],
  },
  veganBreakfast: {
    title: 'tofu.title',
    backgroundImage: MealImageIndex.SCRAMBLED_TOFU,
    slug: VEGAN[0],
    cardContent: [
      ['tofu.card1part1', 'common.cookingSpray'],
      ['tofu.card2part1', 'common.cookingSpray'],
    ],
  },
  meatAndVegLunch: {
    title: 'CajunBlackBean.title',
    backgroundImage: MealImageIndex.CAJUN_BLACK_BEAN_SOUP,
    slug: MEAT[1],
    cardContent: [['CajunBlackBean.card1part1', 'CajunBlackBean.card1part2'], ['CajunBlackBean.card2part1']],
  },
  veganLunch: {
    title: 'yellowPepperSoup.title',
    backgroundImage: MealImageIndex.ROASTED_YELLOW_PEPPER_SOUP,
    slug: VEGAN[1],
    cardContent: [['yellowPepperSoup.card1part1', 'common.withoutOil'], ['yellowPepperSoup.card2part1']],
  },
  meatDinner: {
    title: 'SpicyChickenPasta.title',
    backgroundImage: MealImageIndex.SPICY_CHICKEN_PASTA,
    slug: MEAT[2],
    cardContent: [['SpicyChickenPasta.card1part1'], ['SpicyChickenPasta.card2part1']],
  },
  vegAndVeganDinner: {
    title: 'rigatoni.title',
    backgroundImage: MealImageIndex.MUSHROOM_RIGATONI,
    slug: VEG[2],
    cardContent: [['rigatoni.card1part1', 'common.withoutOil'], ['rigatoni.card2part1']],
  },
} satisfies Record<string, Dish>;

export const meals = ['breakfast', 'lunch', 'dinner'] as const;

const {
  meatBreakfast,
  vegBreakfast,
  veganBreakfast,
  meatAndVegLunch,
  veganLunch,
  meatDinner,
  vegAndVeganDinner,
} = dietMealCards;

export const exampleDays: Record<Diet, Record<(typeof meals)[number], Dish>> = {
  [dietPreference.MEAT]: { breakfast: meatBreakfast, lunch: meatAndVegLunch, dinner: meatDinner },
  [dietPreference.VEGETARIAN]: { breakfast: vegBreakfast, lunch: meatAndVegLunch, dinner: vegAndVeganDinner },
  [dietPreference.VEGAN]: { breakfast: veganBreakfast, lunch: veganLunch, dinner: vegAndVeganDinner },
};
