export const QuickTourSteps = {
  INTRO: 'Intro',
  PROFILE: 'Profile',
  NOTIFICATIONS: 'Notifications',
  HOME: 'Home',
  RECIPES: 'Recipes',
  PLANNER: 'Planner',
  COMMUNITY: 'Community',
  MORE: 'More',
  AWARD: 'Award',
} as const;
export type QuickTourStep = (typeof QuickTourSteps)[keyof typeof QuickTourSteps];

/** A step's place is its order. */
export const tourSteps: readonly QuickTourStep[] = Object.values(QuickTourSteps);

const { HOME, RECIPES, PLANNER, COMMUNITY, MORE } = QuickTourSteps;

/** In the order of the tabs. */
export const ONBOARDING_TOUR_TAB_STEPS: readonly QuickTourStep[] = [HOME, RECIPES, PLANNER, COMMUNITY, MORE];

/** -1 for a step that is about no tab. */
export const getOnboardingTourTabIndexForStep = (step: QuickTourStep) =>
  ONBOARDING_TOUR_TAB_STEPS.indexOf(step);

export const isOnboardingTourTabStep = (step: QuickTourStep) => ONBOARDING_TOUR_TAB_STEPS.includes(step);
