/*
 * Holds the bundled award pictures and works out the colour of a weight-loss star. `Award` looks
 * up `awardImageMap` by id, while `WeightLossAward` asks `getAwardColor` for a star's image. The
 * colour names and the star images are two lists read with the same index, so their orders must
 * agree.
 */
import type { ImageSourcePropType } from 'react-native';
import { unitConversions } from '@/config/unitConversions';
import { UnitSystem } from '@/config/unitSystem';
import { baseImages, ukImages } from '@/ui/theme/images';
import { AwardMap as ids } from './awardCatalogue';
import type { WeightLossPart } from './records';

/**
 * Without `accessibilityDesc` the tile is announced with the plain label in `Award`.
 */
type AwardPicture = { src: ImageSourcePropType; accessibilityDesc?: string };

/**
 * The paths are written out in full because the React Native bundler resolves `require` at build
 * time and can't follow a computed one.
 */
const logo = { src: require('../../../assets/awards/logo.webp') };
/**
 * A bare source and not a whole entry, because two awards use this picture and only one of them
 * has a description.
 */
const fabulous = require('../../../assets/awards/fabulous.webp');
const slimmerOfTheWeek = {
  src: require('../../../assets/awards/slimmerOfTheWeek.webp'),
  accessibilityDesc: 'Award for getting slimmer of the week, congratulations',
};
const slimmerOfTheMonth = {
  src: require('../../../assets/awards/slimmerOfTheMonth.webp'),
  accessibilityDesc: 'Award for getting slimmer of the month, congratulations',
};
/**
 * The level becomes part of the image's key: "gold" reads `ukImages.goldXM`.
 */
const movessa = (level: 'bronze' | 'silver' | 'gold' | 'platinum') => ({
  src: ukImages[`${level}XM`],
  accessibilityDesc: `Award for completing a ${level} movessa award`,
});

/** A weight-loss award has none: it is a star with its amount. */
export const awardImageMap: Partial<Record<string | number, AwardPicture>> = {
  [ids.HELLO]: logo,
  [ids.FIRST_POST]: logo,
  [ids.TETHRA]: logo,
  [ids.CLUB]: logo,
  [ids.FOOD_DUDE]: logo,
  [ids.GRADUATE]: logo,
  [ids.HERO]: logo,
  [ids.PROFILE_COMPLETED]: {
    src: require('../../../assets/awards/basics.webp'),
    accessibilityDesc: 'Award for learning the vittara essentials',
  },
  [ids.FABULOUS]: { src: fabulous },
  [ids.SLIMMER_OF_THE_WEEK]: slimmerOfTheWeek,
  [ids.HALL_OF_FAME_SLIMMER_OF_THE_WEEK]: slimmerOfTheWeek,
  [ids.SLIMMER_OF_THE_MONTH]: slimmerOfTheMonth,
  [ids.HALL_OF_FAME_SLIMMER_OF_THE_MONTH]: slimmerOfTheMonth,
  [ids.HALL_OF_FAME_NEW_SLIMMER_OF_THE_WEEK]: {
    src: fabulous,
    accessibilityDesc: 'Award for getting slimmer of the week on your first week, congratulations',
  },
  [ids.TARGET]: {
    src: require('../../../assets/awards/target.webp'),
    accessibilityDesc: 'Award for hitting target, celebrate your success',
  },
  [ids.BRONZE]: movessa('bronze'),
  [ids.SILVER]: movessa('silver'),
  [ids.GOLD]: movessa('gold'),
  [ids.PLATINUM]: movessa('platinum'),
  [ids.LOST_10_PERCENT]: {
    src: require('../../../assets/awards/dekla.webp'),
    accessibilityDesc: 'Award for losing 10% of your body weight',
  },
  [ids.NAVIGATION_KNOW_HOW]: {
    src: require('../../../assets/awards/navigator.webp'),
    accessibilityDesc: 'Award for navigation know-how',
  },
  [ids.VITTARA_AWARD]: {
    src: baseImages.vittaraHero,
    accessibilityDesc: 'Award for completing the Vittara intro',
  },
  [ids.STRIDON]: {
    src: baseImages.stridon,
    accessibilityDesc: 'Award for completing a new or different activity type',
  },
};

/**
 * The order is the order of the milestones, beginning with pink for the first.
 */
export const AwardStarColors = [
  'pink',
  'blue',
  'orange',
  'green',
  'red',
  'purple',
  'turquoise',
  'yellow',
] as const;

/**
 * Must match `AwardStarColors` place by place; otherwise the name and the picture of the same
 * award differ.
 */
export const AwardStarsImagesSourceMap: AwardPicture[] = [
  { src: require('../../../assets/awards/pinkStar.webp') },
  { src: require('../../../assets/awards/blueStar.webp') },
  { src: require('../../../assets/awards/orangeStar.webp') },
  { src: require('../../../assets/awards/greenStar.webp') },
  { src: require('../../../assets/awards/redStar.webp') },
  { src: require('../../../assets/awards/purpleStar.webp') },
  { src: require('../../../assets/awards/turquoiseStar.webp') },
  { src: require('../../../assets/awards/yellowStar.webp') },
];

/**
 * Seven pounds are half a stone.
 */
const POUNDS_PER_STAR = 7;
const KILOGRAMS_PER_STAR = 3;

/**
 * A missing weight becomes NaN, and so does the index. Both lists then give undefined, instead of
 * the colour that a 0 would get.
 */
const colorIndexOf = ({ weightLoss = Number.NaN, unitOfMeasure }: WeightLossPart) => {
  // Pounds are rounded before the division, so a loss just short of the mark still counts: 3 kg is
  // about 6.61 lb, rounds to 7 and makes one star. Kilograms aren't rounded, and 2.99 kg stays
  // below one.
  const stars =
    unitOfMeasure === UnitSystem.IMPERIAL
      ? Math.round(unitConversions.kilogramsToPounds(weightLoss)) / POUNDS_PER_STAR
      : weightLoss / KILOGRAMS_PER_STAR;
  const count = AwardStarColors.length;
  // `%` keeps the sign in JavaScript, hence the added count. No full milestone gives -1, then 7,
  // which is yellow; one gives 0, pink; eight give 7, and nine start again at 0.
  return (((Math.floor(stars) - 1) % count) + count) % count;
};

/** Each milestone takes the next colour, round and round. */
export function getAwardColor(award: WeightLossPart, mode: 'images'): ImageSourcePropType | undefined;
/**
 * Without "images" the caller gets the colour's name.
 */
export function getAwardColor(award: WeightLossPart, mode?: string): string | undefined;
/**
 * Callers see only the two signatures above; the return type here is loose because it covers both
 * an image and a name.
 */
export function getAwardColor(award: WeightLossPart, mode?: string): unknown {
  const index = colorIndexOf(award);
  return mode === 'images' ? AwardStarsImagesSourceMap[index]?.src : AwardStarColors[index];
}
