import type { DayRow, DayTotals, MealCategory } from '@/common/diary/records';
import { screenIds } from '@/config/screenIds';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { testIds } from '@/ui/testIds';
import type { Popup } from './DayPopup';
import type { Option } from './OptionsMenu';

type PlannerOptions = {
  activeDay: string;
  isPX: boolean;
  /** The whole day is being reset or switched. */
  isChanging: boolean;
  items: DayRow[];
  dayTotal: DayTotals | undefined;
  /** As the side screens take them. */
  mealCategories: Record<string, MealCategory>;
  selectDay: (date: string) => void;
  editFood: () => void;
  ask: (question: Popup) => void;
};

/** What can be done with the food of a day. */
export const usePlannerOptions = (day: PlannerOptions): Option[] => {
  const { activeDay, isPX, isChanging, items, dayTotal, mealCategories, selectDay, editFood, ask } = day;
  const { goToPage } = useLocaleAndNavigation();
  const isEmpty = items.length === 0;
  return [
    {
      label: isPX ? 'elanto' : 'elantoPX',
      disabled: isChanging,
      onPress: () => ask({ kind: 'planType', isPX }),
    },
    {
      label: 'copyPlan',
      disabled: isEmpty,
      onPress: () =>
        goToPage(screenIds.CALENDAR_COPY_DAY, { passProps: { activeDay, mealCategories, selectDay } }),
    },
    { label: 'editFood', disabled: isEmpty, testID: testIds.EDIT_DAY_BUTTON, onPress: editFood },
    {
      label: 'foodView',
      onPress: () => goToPage(screenIds.VITTARA_VIEW, { passProps: { items, activeDay, dayTotal } }),
    },
    {
      label: 'renameMealCategories',
      onPress: () =>
        goToPage(screenIds.RENAME_MEAL_CATEGORIES, { passProps: { userMealCategories: mealCategories } }),
    },
    { label: 'resetPlan', disabled: isEmpty || isChanging, onPress: () => ask({ kind: 'reset' }) },
  ];
};
