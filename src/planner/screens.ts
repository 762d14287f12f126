/*
 * Ties the planner's screen names to their components, and adds the props of those components to
 * the navigation's `Screens` interface.
 */
import type { FeatureScreens, PropsOf } from '@/navigation/screens';
import { CalendarCopyDayContainer } from './copy/CalendarCopyDayContainer';
import { DailyOverviewContainer } from './day/DailyOverviewContainer';
import { RenameMealCategoriesContainer } from './rename/RenameMealCategoriesContainer';
import { VittaraView } from './vittara/VittaraView';

/**
 * Merges into the existing interface at type level and does nothing at run time. The props are
 * derived from the components, so changing a component's props changes the type here as well.
 */
declare module '@/navigation/screens' {
  interface Screens {
    PLANNER: PropsOf<typeof DailyOverviewContainer>;
    VITTARA_VIEW: PropsOf<typeof VittaraView>;
    RENAME_MEAL_CATEGORIES: PropsOf<typeof RenameMealCategoriesContainer>;
    CALENDAR_COPY_DAY: PropsOf<typeof CalendarCopyDayContainer>;
  }
}

/**
 * The keys match those declared above; a new screen needs an entry in both places.
 */
export const screens: FeatureScreens<'planner'> = {
  PLANNER: DailyOverviewContainer,
  VITTARA_VIEW: VittaraView,
  RENAME_MEAL_CATEGORIES: RenameMealCategoriesContainer,
  CALENDAR_COPY_DAY: CalendarCopyDayContainer,
};
