/*
 * Lists the award types, their ids and the tabs that show them. `groups` is the base:
 * `awardCollection` takes its ids from there for the selector's filter, and `getAssetData` finds
 * an entry by id. An award whose id is in no group still shows on the tab without a type, but on
 * none of the others.
 */
import { VITTARA_AWARD } from '@/auth/account/memberTables';

/**
 * The constant and the type below share a name, so `AwardType` serves both as a value and as the
 * union 0 | 1 | 2.
 */
export const AwardType = { NORMAL: 0, WEIGHT: 1, SLIMMER: 2 } as const;
export type AwardType = (typeof AwardType)[keyof typeof AwardType];

const { NORMAL, WEIGHT, SLIMMER } = AwardType;

export const AwardTypeString = { [NORMAL]: 'normal', [WEIGHT]: 'weight', [SLIMMER]: 'slimmer' } as const;

/**
 * `Award` compares an award's `_type` with this value to pick out the learning awards.
 */
export const dynamicAwardType = { LearningContentAward: 'LearningContentAward' } as const;

export const AwardDisplayType = {
  IMAGE: 'image-only',
  TITLE: 'title-only',
  DESCRIPTION: 'description-only',
  FULL_CONTENT: 'full-content',
} as const;

/** The service's award type ids. */
export const AwardMap = {
  HELLO: 0,
  PROFILE_COMPLETED: 1,
  FIRST_POST: 2,
  FABULOUS: 3,
  TETHRA: 4,
  CLUB: 5,
  TARGET: 8,
  FOOD_DUDE: 9,
  GRADUATE: 10,
  BRONZE: 11,
  SILVER: 12,
  GOLD: 13,
  PLATINUM: 14,
  HERO: 15,
  NAVIGATION_KNOW_HOW: 16,
  LOST_10_PERCENT: 21,
  VITTARA_AWARD,
  STRIDON: 23,
  HALL_OF_FAME_SLIMMER_OF_THE_WEEK: 107,
  HALL_OF_FAME_SLIMMER_OF_THE_MONTH: 108,
  HALL_OF_FAME_NEW_SLIMMER_OF_THE_WEEK: 109,
  SLIMMER_OF_THE_WEEK: 110,
  SLIMMER_OF_THE_MONTH: 111,
  WEIGHT_AWARD: 255,
} as const;

/**
 * Only `type` is sure to be there: the entry for 255 has no text key and no picture.
 */
type AwardEntry = { type: AwardType; locale?: string; svgSrc?: string; color?: number };

/**
 * Without a picture name the entry gets the logo: `entry(NORMAL, 'club')` has `./short-logo.svg`,
 * while `entry(NORMAL, 'target', 'target')` has `./target.svg`.
 */
const entry = (type: AwardType, locale: string, picture = 'short-logo'): AwardEntry => ({
  type,
  locale,
  svgSrc: `./${picture}.svg`,
});

const ids = AwardMap;

/** By the tab that lists them, which isn't always the entry's own type. */
const groups: Record<AwardType, Record<number, AwardEntry>> = {
  [NORMAL]: {
    [ids.HELLO]: entry(NORMAL, 'hello'),
    [ids.PROFILE_COMPLETED]: entry(NORMAL, 'profileCompleted', 'basics-completed'),
    [ids.FIRST_POST]: entry(NORMAL, 'firstPost'),
    [ids.FABULOUS]: entry(NORMAL, 'fabulous'),
    [ids.TETHRA]: entry(NORMAL, 'tethra'),
    [ids.CLUB]: entry(NORMAL, 'club'),
    [ids.FOOD_DUDE]: entry(NORMAL, 'foodDude'),
    [ids.GRADUATE]: entry(NORMAL, 'graduate'),
    [ids.HERO]: entry(NORMAL, 'hero'),
    [ids.NAVIGATION_KNOW_HOW]: entry(NORMAL, 'navigationKnowHow', 'navigation-know-how'),
    [ids.VITTARA_AWARD]: { type: NORMAL, locale: 'vittaraHero' },
    [ids.SLIMMER_OF_THE_WEEK]: entry(NORMAL, 'slimmerOfTheWeek', 'slimmer-of-the-week'),
    [ids.SLIMMER_OF_THE_MONTH]: entry(NORMAL, 'slimmerOfTheMonth', 'slimmer-of-the-month'),
  },
  [WEIGHT]: {
    [ids.TARGET]: entry(NORMAL, 'target', 'target'),
    [ids.LOST_10_PERCENT]: entry(NORMAL, 'lost_10Percent', 'dekla'),
    [ids.WEIGHT_AWARD]: { type: WEIGHT },
  },
  [SLIMMER]: {
    [ids.BRONZE]: entry(SLIMMER, 'bronze', 'movessa-award-bronze-uk'),
    [ids.SILVER]: entry(SLIMMER, 'silver', 'movessa-award-silver-uk'),
    [ids.GOLD]: entry(SLIMMER, 'gold', 'movessa-award-gold-uk'),
    [ids.PLATINUM]: entry(SLIMMER, 'platinum', 'movessa-award-platinum-uk'),
    [ids.STRIDON]: { type: SLIMMER, locale: 'stridon' },
    [ids.HALL_OF_FAME_SLIMMER_OF_THE_WEEK]: {
      ...entry(SLIMMER, 'slimmerOfTheWeek', 'slimmerOfTheWeek'),
      color: 3,
    },
    [ids.HALL_OF_FAME_SLIMMER_OF_THE_MONTH]: {
      ...entry(SLIMMER, 'slimmerOfTheMonth', 'slimmerOfTheMonth'),
      color: 4,
    },
    [ids.HALL_OF_FAME_NEW_SLIMMER_OF_THE_WEEK]: { ...entry(SLIMMER, 'fabulous', 'fabulous'), color: 1 },
  },
};

/**
 * Object keys come back as strings, and the selector's `includes` compares strictly, so they must
 * become numbers again. Integer keys are listed in ascending order, which gives [8, 21, 255] for
 * the weights.
 */
const idsOf = (type: AwardType) => Object.keys(groups[type]).map(Number);

export const awardCollection: Record<AwardType, number[]> = {
  [NORMAL]: idsOf(NORMAL),
  [WEIGHT]: idsOf(WEIGHT),
  [SLIMMER]: idsOf(SLIMMER),
};

/**
 * The first group with the id wins, so an id should stand in one group only. Id 8 is found among
 * the weights although its entry's type is `NORMAL`; id 6 is in no group and gives null.
 */
export const getAssetData = (id: number): AwardEntry | null =>
  groups[NORMAL][id] ?? groups[WEIGHT][id] ?? groups[SLIMMER][id] ?? null;

/**
 * A tab's id isn't its award type: tab 2 lists type 0 and tab 3 lists type 2. A null type means no
 * filter.
 */
export const tabs = [
  { id: 0, title: 'awards.filter.seeAll', type: null },
  { id: 1, title: 'awards.filter.weightLoss', type: WEIGHT },
  { id: 2, title: 'awards.filter.special', type: NORMAL },
  { id: 3, title: 'awards.filter.activity', type: SLIMMER },
] as const;

/**
 * Null finds the first tab, whose id 0 survives because `??` replaces only null and undefined. An
 * undefined type matches no tab and gives null.
 */
export const getTabByType = (type?: AwardType | null) => tabs.find((tab) => tab.type === type)?.id ?? null;
