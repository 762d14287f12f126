import type { ScreenProps } from '@/navigation/localeAndNavigation';
import { useAppDispatch } from '@/store/hooks';
import { CalendarCopyDay, type CalendarCopyDayProps } from './CalendarCopyDay';
import { copyDay } from './copyDay';

export const CalendarCopyDayContainer = ({
  activeDay,
  mealCategories,
  selectDay,
}: ScreenProps & Omit<CalendarCopyDayProps, 'copyDay'>) => {
  const dispatch = useAppDispatch();
  return (
    <CalendarCopyDay
      activeDay={activeDay}
      mealCategories={mealCategories}
      selectDay={selectDay}
      copyDay={(to, mealCategoryIds, cancelled) =>
        dispatch(copyDay(activeDay, to, mealCategoryIds, cancelled))
      }
    />
  );
};
