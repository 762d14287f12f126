import { foodNamed } from './catalogue';
import { dayOf, diaryOf, planFood, planRecipe } from './diary';
import { recipes } from './recipes';
import type { FoodState } from './records';

const recipeCalled = (slug: string) => {
  const recipe = recipes.find(({ record }) => record.slug === slug);
  if (!recipe) throw new Error(`No recipe is called "${slug}"`);
  return recipe;
};

type Meal = [mealCategoryId: number, name: string, portions?: number];

/** A name in lower case with dashes is a recipe, any other a food. */
const weeks: Record<string, Meal[][]> = {
  '10001': [
    [
      [0, 'porridge-berries'],
      [0, 'Tea without milk'],
      [0, 'Milk in tea or coffee', 2],
      [1, 'Jacket potato'],
      [1, 'Cottage cheese'],
      [1, 'Mixed salad leaves'],
      [3, 'Apple'],
      [3, 'Digestive biscuit'],
    ],
    [
      [0, 'scrambled-eggs-on-toast'],
      [1, 'vegetable-soup'],
      [1, 'Crispbread', 0.5],
      [2, 'beef-stew'],
      [2, 'New potatoes'],
      [3, 'Strawberries'],
      [3, 'Chocolate wafer'],
    ],
    [
      [0, 'Wheat biscuits'],
      [0, 'Skimmed milk'],
      [0, 'Banana'],
      [1, 'Chicken salad sandwich'],
      [2, 'salmon-greens'],
      [3, 'Satsuma', 2],
    ],
    [
      [0, 'Fat-free Greek-style yogurt'],
      [0, 'Raspberries'],
      [1, 'tomato-soup'],
      [1, 'Wholemeal roll'],
      [2, 'chicken-curry'],
      [2, 'Chapati'],
      [3, 'Salted crisps'],
    ],
  ],
  '10002': [
    [
      [0, 'overnight-oats'],
      [0, 'Coffee black'],
      [1, 'tuna-egg-salad'],
      [1, 'Light mayonnaise'],
      [3, 'Almonds', 0.5],
    ],
    [
      [0, 'cooked-breakfast'],
      [1, 'Lentil soup'],
      [2, 'prawn-stir-fry'],
      [3, 'Dark chocolate', 0.5],
      [3, 'Beer'],
    ],
    [
      [0, 'omelette'],
      [0, 'Wholemeal bread'],
      [1, 'greek-salad'],
      [2, 'chilli-con-carne'],
      [2, 'Soured cream'],
      [3, 'Pear'],
    ],
  ],
};

function planDiaries(now: Date): FoodState {
  const state: FoodState = { lastId: 100_000, diaries: {}, packages: {} };
  for (const [memberId, days] of Object.entries(weeks)) {
    for (let daysAgo = 0; daysAgo < 14; daysAgo++) {
      const date = new Date(now.getTime() - daysAgo * 86_400_000).toISOString().slice(0, 10);
      const day = dayOf(state, memberId, date);
      // Today has its own, shorter plan: the evening is still to be decided.
      const meals = daysAgo === 0 ? days[0] : days[1 + (daysAgo % (days.length - 1))];
      for (const [mealCategoryId, name, multiplePortionOrFractionOfZetValue = 1] of meals ?? []) {
        const placing = { mealCategoryId, multiplePortionOrFractionOfZetValue };
        if (/^[a-z-]+$/.test(name)) planRecipe(state, day, recipeCalled(name), placing, now);
        else planFood(state, day, foodNamed(name), placing, now);
      }
      const inOrder = [...day.recipes, ...day.food].sort((a, b) =>
        a.dateCreatedUtc.localeCompare(b.dateCreatedUtc),
      );
      for (const [minute, item] of inOrder.entries()) {
        item.dateCreatedUtc = new Date(Date.parse(`${date}T06:00:00Z`) + minute * 60_000).toISOString();
      }
    }
    const diary = diaryOf(state, memberId);
    diary.bookmarks = ['Porridge oats', 'Skimmed milk', 'Banana', 'Jacket potato', 'Cheddar cheese'].map(
      (name, index) => ({ id: String(index + 1), portionId: foodNamed(name).portionId }),
    );
    diary.ownFoods = [
      { name: 'Gran’s apple cake', portionName: '1 small slice', zets: 7, vittaraCategory: 3 },
      { name: 'Market-stall cheese', portionName: '30g', zets: 6, vittaraCategory: 1 },
    ].map((food, index) => ({ ...food, id: `${memberId}${index + 1}`, rawName: food.name }));
  }
  return state;
}

const planned = new Map<string, string>();

/** Planning takes longer than all other seeding together, and comes out the same all day. */
export function seedFood(now: Date): FoodState {
  const today = now.toISOString().slice(0, 10);
  const text = planned.get(today) ?? JSON.stringify(planDiaries(now));
  planned.set(today, text);
  return JSON.parse(text);
}
