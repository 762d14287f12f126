// The guides are cut from the diary's own foods, so the two can't disagree.
import type { FoodCategory, GuideItem } from '@/learning/foodGuides/records';
import { type Food, foodNamed, foods } from '../../food/catalogue';
import { paragraphs } from '../articles/blocks';
import { slugOf } from '../slugOf';
import { aisles, brandsDiffer, descriptions } from './writing';

/**
 * Searches by identity, so it relies on foodNamed giving the very object that stands in foods.
 */
const placeOf = (firstFood: string) => foods.indexOf(foodNamed(firstFood));
/**
 * Taken from all the aisles together, because the shelf that ends another may belong to a
 * different aisle.
 */
const shelfStarts = aisles.flatMap(({ shelves }) => Object.values(shelves).map(placeOf));

const foodsOnShelf = (firstFood: string) => {
  const start = placeOf(firstFood);
  // A shelf ends at the nearest start after its own, in catalogue order. With starts at 0, 4 and
  // 9, the shelf from 4 holds foods 4 to 8, and the one from 9 runs to the end of the list. The
  // order in which shelves are written plays no part.
  return foods.slice(start, Math.min(foods.length, ...shelfStarts.filter((other) => other > start)));
};

/**
 * The order of the array sets the bits: isC is 1, isF 2, isP 4, isS 8 and isW 16. A food with isC
 * and isP gets 5. Reordering the names would change the numbers sent.
 */
const propertiesOf = ({ isC, isF, isP, isS, isW }: Food) =>
  [isC, isF, isP, isS, isW].reduce((mask, has, bit) => mask + (has ? 2 ** bit : 0), 0);

/**
 * The guides' test cuts the name at the first ", " to get the food back, so the separator matters
 * there.
 */
const measured = (food: Food) => `${food.name}, ${food.portionDescription}`;

/**
 * Goes by name alone: "Light cheddar cheese" is the light kind of "Cheddar cheese". The other name
 * is put in lower case throughout, so a light kind has to be spelled that way too.
 */
const isLightKindOf = (food: Food, other: Food) => food.name === `Light ${other.name.toLowerCase()}`;

/**
 * Names the sets of texts, not the guides: the three bonavit guides share one kind.
 */
type Kind = keyof typeof descriptions;

function itemsOf(kind: Kind, shelf: Food[], firstId: number): GuideItem[] {
  // portionId is the same in every guide, so the guide's own firstId tells the items apart. This
  // holds while portion ids stay below 10,000, the distance between two guides.
  const id = (food: Food) => firstId + food.portionId;
  if (kind !== 'kivos') {
    return shelf.map((food) => ({
      id: id(food),
      name: kind === 'zerofood' ? food.name : measured(food),
      // The protein symbol says that a food is a Zerofood.
      nutritionalProperties: propertiesOf({ ...food, isP: food.isP && kind === 'zerofood' }),
    }));
  }
  // Shared by an item and its variants, so both show a portion and a value.
  const valued = (food: Food) => ({ name: measured(food), zetValue: food.zetValue });
  // A light kind is shown under its full kind and taken out of the top level, or it would be
  // listed twice. Pairs are sought within this shelf's held foods alone; a light kind without its
  // partner there stays an item of its own.
  return shelf
    .filter((food) => !shelf.some((other) => isLightKindOf(food, other)))
    .map((food) => ({
      id: id(food),
      ...valued(food),
      variants: shelf.filter((other) => isLightKindOf(other, food)).map(valued),
    }));
}

/** Ids differ from guide to guide: a highlight is taken away by its item's id alone. */
const guide = (parentCategoryId: number, kind: Kind, holds: (food: Food) => boolean) => ({
  kind,
  parentCategoryId,
  categories: aisles.flatMap(({ name, picture, shelves, tips = {} }, aisle) => {
    // Leaves room for 100 aisles in a guide and, one step down, 10 shelves in an aisle. Cheese, at
    // index 12, is 412 in the kivos guide, and its shelves are 4120 and 4121.
    const id = parentCategoryId * 100 + aisle;
    // Empty shelves are filtered out after numbering, so a shelf keeps its id whether or not its
    // neighbours hold anything.
    const subCategories = Object.entries(shelves)
      .map(([shelf, firstFood], index) => {
        const held = foodsOnShelf(firstFood).filter(holds);
        return {
          id: id * 10 + index,
          name: shelf,
          items: itemsOf(kind, held, parentCategoryId * 10_000),
          disclaimer: kind === 'kivos' && held.some((food) => food.brandName) ? brandsDiffer : undefined,
        };
      })
      .filter(({ items }) => items.length > 0);
    const category = {
      id,
      description: paragraphs(descriptions[kind]),
      tips: Object.entries(tips).map(([title, text]) => ({ title, description: paragraphs(text) })),
      subCategories,
    } satisfies FoodCategory;
    // An aisle with nothing for this guide gives an empty array, which flatMap drops. The aisle
    // index has been counted by then, so the other ids stay put.
    return subCategories.length > 0 ? [{ ...category, name, slug: slugOf(name), picture }] : [];
  }),
});

/**
 * The keys are the names used in the address, and the first argument must differ from guide to
 * guide because all the ids grow from it. The zerofood and kivos guides divide the foods by value,
 * 0 or above. The bonavit guides go by flags instead, so a food in one of them also appears in
 * zerofood or kivos.
 */
export const guides = {
  zerofood: guide(1, 'zerofood', (food) => food.zetValue === 0),
  'bonavit-calcium': guide(2, 'bonavits', (food) => food.isBonavitA),
  'bonavit-fibre': guide(3, 'bonavits', (food) => food.isBonavitB),
  kivos: guide(4, 'kivos', (food) => food.zetValue > 0),
  'bonavit-healthy-fats': guide(5, 'bonavits', (food) => food.isBonavitC),
};
