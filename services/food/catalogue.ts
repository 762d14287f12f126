/*
 * Reads all foods from a CSV file once, when the module loads, and keeps them in memory with
 * indexes by portion id and by name. Search, diary and bookmarks draw on these shared objects, so
 * they must not be changed in place. Here too are the rules for writing Zets as text and for
 * telling which Bonavit a food may be.
 */
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import type { FoodFields, VittaraCategoryCode } from '@/common/diary/records';

export type BonavitKind = 'A' | 'B' | 'C';

/** A food as search results carry it. */
export type Food = Required<Omit<FoodFields, 'customFoodId'>> & {
  portionId: number;
  name: string;
  barcode?: string;
};

/** Plan categories, by the codes that the app uses. */
export const category = { free: '0', A: '1', B: '2', zets: '3', C: '4' } as const satisfies Record<
  string,
  `${VittaraCategoryCode}`
>;

/**
 * Quarters are exact in binary, so the remainder of a subtraction hits these keys.
 */
const fractions: Record<number, string> = { 0.25: '¼', 0.5: '½', 0.75: '¾' };

/** Zets as the member reads them: "FREE", "½", "1½", "12". */
export function zetText(zets: number): string {
  if (zets === 0) return 'FREE';
  // 1.5 splits into 1 and 0.5 and gives "1½"; 0.5 drops its zero and gives "½". For 1.3 no
  // fraction is found, so it stays "1.3".
  const rounded = Math.round(zets * 100) / 100;
  const whole = Math.floor(rounded);
  const fraction = fractions[rounded - whole];
  return fraction ? `${whole || ''}${fraction}` : String(rounded);
}

/** A complete EAN-13 code: in 29..., which shops keep for themselves, so no real product is hit. */
function barcode(index: number): string {
  // Index 1 gives 1 * 37 + 1000 = 1037 and so "290000001037". Weighted 1 and 3 in turn its digits
  // add up to 54, and the check digit is 10 - 4 = 6. The last `% 10` turns a 10 into 0.
  const digits = `29${String(index * 37 + 1000).padStart(10, '0')}`;
  const sum = [...digits].reduce((total, digit, place) => total + Number(digit) * (place % 2 ? 3 : 1), 0);
  return digits + ((10 - (sum % 10)) % 10);
}

/** The code of the barcode standard's own examples. */
const exampleBarcode = '5012345678900';
const exampleFood = 'Crispa bar';

/** "1 slice" goes without saying; "30g" or "1 tbsp" the member has to know, and so every Bonavit's measure. */
const isMeasured = (portion: string) => /\d(g|ml)\b|tsp|tbsp/.test(portion);

/**
 * Ids follow from a row's place among the foods, so new rows belong at the end: one put in between
 * would shift the ids after it, and stored portion ids would mean other foods. Comments, blank
 * lines and the heading do not count.
 */
function readFoods(): Food[] {
  const lines = readFileSync(join(__dirname, 'foods.csv'), 'utf8').split('\n');
  const brands: string[] = [];
  return lines
    .filter((line) => line.trim() && !line.startsWith('#'))
    .slice(1)
    .map((line, index) => {
      // A plain split without quoting, so no field may contain a comma.
      const [name = '', brand = '', portion = '', grams, zets, marks = ''] = line.split(',');
      // Brands are numbered from 1 in the order in which they first appear.
      if (brand && !brands.includes(brand)) brands.push(brand);
      const zetValue = Number(zets);
      // Case matters: `C` and `c` are different marks.
      const has = (mark: string) => marks.includes(mark);
      const isChoice = /[abc]/.test(marks);
      const showsPortion = zetValue > 0 && (isChoice || isMeasured(portion));
      // Brand and portion share one pair of brackets, as in "Name (Brand, 30g)"; without either
      // there are none.
      const details = [brand, showsPortion ? portion : ''].filter(Boolean).join(', ');
      return {
        portionId: 1001 + index,
        productId: String(5001 + index),
        productName: name,
        name,
        displayName: details ? `${name} (${details})` : name,
        portionDescription: portion,
        portionWeight: Number(grams),
        brandId: brand ? String(brands.indexOf(brand) + 1) : '',
        brandName: brand,
        vittaraCategory: zetValue === 0 ? category.free : category.zets,
        vittaraCategoryFlags: 0,
        zetValue,
        zetString: zetText(zetValue),
        isF: has('F'),
        isC: has('C'),
        isS: has('S'),
        isP: has('P'),
        isW: has('W'),
        isBonavitA: has('a'),
        isBonavitB: has('b'),
        isBonavitC: has('c'),
        couldBeABonavitA: has('a'),
        couldBeABonavitB: has('b'),
        couldBeABonavitC: has('c'),
        ...(brand ? { barcode: name === exampleFood ? exampleBarcode : barcode(index) } : {}),
      };
    });
}

export const foods = readFoods();

/**
 * Keyed by text, so a portion id is found whether it arrives as a number or a string.
 */
const byPortion = new Map(foods.map((food) => [String(food.portionId), food]));
const byName = new Map(foods.map((food) => [food.name, food]));

export const foodOfPortion = (portionId: unknown) => byPortion.get(String(portionId));

/**
 * For names written in the code, where a miss is a mistake to be heard of at once, not a case to
 * handle.
 */
export function foodNamed(name: string): Food {
  const food = byName.get(name);
  if (!food) throw new Error(`No food is called "${name}"`);
  return food;
}

/**
 * A food with several flags counts as the first of A, B and C.
 */
export const bonavitKind = (food: FoodFields): BonavitKind | undefined => {
  if (food.couldBeABonavitA) return 'A';
  if (food.couldBeABonavitB) return 'B';
  return food.couldBeABonavitC ? 'C' : undefined;
};

const withoutLeadingZeros = (code: string) => code.replace(/^0+/, '');

/** Packages print the same number with 12, 13 or 14 digits. */
export function foodsWithBarcode(codes: readonly string[]): Food[] {
  // "05012345678900" and "5012345678900" both become "5012345678900" and so match.
  const wanted = new Set(codes.map(withoutLeadingZeros));
  return foods.filter((food) => food.barcode && wanted.has(withoutLeadingZeros(food.barcode)));
}
