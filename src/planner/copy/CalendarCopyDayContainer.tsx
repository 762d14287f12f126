import { useDispatch } from 'react-redux';
import type { ScreenProps } from '../../platform/navigation/localeAndNavigation';
import type { AppDispatch } from '../../store/types';
import { CalendarCopyDay, type CalendarCopyDayProps } from './CalendarCopyDay';
import { copyDay } from './copyDay';

export const CalendarCopyDayContainer = ({
  activeDay,
  mealCategories,
  selectDay,
}: ScreenProps & Omit<CalendarCopyDayProps, 'copyDay'>) => {
  const dispatch = useDispatch<AppDispatch>();
  return (
    <CalendarCopyDay
      activeDay={activeDay}
      mealCategories={mealCategories}
      selectDay={selectDay}
      copyDay={(to, mealCategoryIds) => dispatch(copyDay(activeDay, to, mealCategoryIds))}
    />
  );
};
