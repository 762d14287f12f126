export const filterContentTypes = {
  RECIPES: 'recipes',
  RECIPE_PLANNER: 'recipesPlanner',
  SUCCESS_STORY: 'successStories',
  FEATURES: 'features',
  COMMUNITY: 'community',
} as const;
export type FilterContentType = (typeof filterContentTypes)[keyof typeof filterContentTypes];

export type FilterOption = {
  /** The label's message key; of a community tag, its title. */
  description: string;
  /** What the market excludes it by. */
  key: string;
  /** Its bit's position in the group's mask. */
  value: number;
};

/** `key` names the group's mask in the form, in the stored query and in the request. */
export type FilterGroup = { name: string; key: string; filters?: FilterOption[] };
export type FilterTree = { name?: string; filters: FilterGroup[] };

/** The one group that is a flag instead of a mask. */
export const FOOD_PREFERENCES_KEY = 'useFoodPreferences';

const firstLetterLowerCase = (text: string) => text.charAt(0).toLowerCase() + text.slice(1);

/** A key, or a key and the end of its label's message key where that differs. */
type Line = string | [key: string, label: string];

/** A line's place is its bit, and the content service knows the bits: never reorder them. */
const group = (tree: string, key: string, lines: Line[], texts = key): FilterGroup => {
  const prefix = `searchFilter.${tree}.${texts}Filter.`;
  return {
    name: `${prefix}name`,
    key,
    filters: lines.map((line, value) => {
      const [name, label] = typeof line === 'string' ? [line, firstLetterLowerCase(line)] : line;
      return { description: prefix + label, key: name, value };
    }),
  };
};

const tree = (name: string, groups: Record<string, Line[]>, before: FilterGroup[] = []): FilterTree => ({
  name: `searchFilter.${name}.name`,
  filters: [...before, ...Object.entries(groups).map(([key, lines]) => group(name, key, lines))],
});

const recipes = tree(
  'recipes',
  {
    vittara: ['Less5Ingredients', 'Free', 'FamilyFavourites', 'VittaraPX', 'Vegetarian', 'FreezerFriendly'],
    cuisine: [
      'Italian',
      'Chinese',
      'Mexican',
      'Greek',
      'Thai',
      'Indian',
      'MiddleEastern',
      'American',
      'Mediterranean',
      'French',
      'Asian',
      'BritishIsles',
    ],
    mealType: [
      'Breakfast',
      'Lunch',
      'Dinner',
      'Snack',
      'Dessert',
      'Appetizer',
      'SaucesAndCondiments',
      'Drinks',
      'SideDishes',
    ],
    seasonal: [
      'Christmas',
      'NewYear',
      'Thanksgiving',
      'Halloween',
      'StPatricksDay',
      'Easter',
      'ValentinesDay',
      'Summer',
      'Fall',
      'Winter',
      'Spring',
    ],
    cookingType: ['Grilling', 'OnePot', 'SlowCooker', 'NoCook', 'Fakeaway'],
    time: ['LessThan30', 'LessThan60', 'MoreThan60'],
  },
  [group('recipes', FOOD_PREFERENCES_KEY, ['UseFoodPreferences'], 'foodPreferences')],
);

const successStories = tree('successStories', {
  stories: [
    ['Health', 'healthDescription'],
    ['Wedding', 'weddingDescription'],
    ['BecomingAParent', 'parentDescription'],
    ['Vacation', 'holidayDescription'],
    ['GeneralWellBeing', 'wellBeingDescription'],
  ],
  gender: [
    ['Male', 'maleDescription'],
    ['Female', 'femaleDescription'],
  ],
  weightLoss: [
    ['LessThan25lb', 'less25Description'],
    ['LessThan50lb', 'less50Description'],
    ['LessThan75lb', 'less75Description'],
    ['LessThan100lb', 'less100Description'],
    ['MoreThan100lb', 'more101Description'],
  ],
  age: ['Under20', 'Twenties', 'Thirties', 'Forties', 'Fifties', ['SixtiesAndMore', 'over60']],
});

const features = tree('features', {
  features: [
    'Vittara',
    ['VittaraPX', 'px'],
    'GettingStarted',
    ['TravelAndVacation', 'travel'],
    'FoodIdeas',
    ['Exercise', 'gettingActive'],
    'TrickyTimes',
    'Health',
    'EatingOut',
    'TargetMembers',
    'Seasonal',
  ],
  seasonal: [
    'Christmas',
    'NewYear',
    'Thanksgiving',
    'Halloween',
    'ValentinesDay',
    'Summer',
    ['Fall', 'autumn'],
    'Winter',
    'Spring',
  ],
});

/** The community has none: its one group is made from its tags. */
export const searchFilterDefinitions = { successStories, recipes, recipesPlanner: recipes, features };
