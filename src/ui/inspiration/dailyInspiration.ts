import { appTheme } from '../theme/appTheme';

export const dailyInspirationTypes = {
  RECIPE: 'RecipeInspiration',
  FEATURE: 'FeatureInspiration',
  SUCCESS_STORY: 'SuccessStoryInspiration',
  LINK: 'LinkInspiration',
} as const;

type Target = { link?: string; image?: { src?: string } | null };

export type DailyInspiration = Target & {
  _type: string;
  backgroundPalette?: string;
  title?: string;
  text?: string;
  recipePicker?: Target | null;
  featurePicker?: Target | null;
  storyPicker?: Target | null;
};

/** A page of the content service; features that read more of one add their fields. */
export interface PageRecord {
  dailyInspiration?: DailyInspiration | null;
}

declare module '@/store/entities/entityTypes' {
  interface Entities {
    page: PageRecord;
  }
}

/** Where an inspiration leads, and its picture. */
export const inspirationTarget = (inspiration: DailyInspiration): Target => {
  const { _type, image, recipePicker, featurePicker, storyPicker } = inspiration;
  switch (_type) {
    case dailyInspirationTypes.LINK:
      return inspiration;
    case dailyInspirationTypes.RECIPE:
      return recipePicker ?? {};
    case dailyInspirationTypes.FEATURE:
      return featurePicker ?? {};
    case dailyInspirationTypes.SUCCESS_STORY:
      return storyPicker ?? {};
    default:
      return { link: '/halvora-essentials', image };
  }
};

const { colors } = appTheme;
const accents = colors.dailyInspiration;
const backgrounds = new Map([
  ['creme', accents.colorAccentCreme],
  ['green', accents.colorAccentGreen],
  ['grey', accents.colorAccentGrey],
  ['light-blue', accents.colorAccentBlue],
  ['pink', accents.colorAccentPink],
  ['purple', accents.colorAccentPurple],
  ['red', accents.colorAccentRed],
]);

/** Light text can't be read on the one light background. */
export const inspirationColors = (palette = '') => ({
  background: backgrounds.get(palette) ?? colors.primaryDark,
  text: palette === 'creme' ? colors.primaryDark : colors.primaryLight,
});
