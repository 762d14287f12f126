import { creatorOf } from '@/store/actions';
import { handleActionsAsync } from '@/store/handleActionsAsync';

export const GRID_COLUMNS = 'headerActions/GRID_COLUMNS';
export const REGISTER_DATE_SELECTED = 'dayPickerActions/REGISTER_DATE_SELECTED';

declare module '@/store/actions' {
  interface Payloads {
    [GRID_COLUMNS]: number;
    [REGISTER_DATE_SELECTED]: Date | string;
  }
}

declare module '@/store/view/view' {
  interface ViewComponents {
    grid: { layout: number };
    dayPicker: { dayPickerSelectedDate: Date | string };
  }
}

export const gridColumns = creatorOf(GRID_COLUMNS);
export const registerDateSelected = creatorOf(REGISTER_DATE_SELECTED);

export const gridReducer = handleActionsAsync<{ layout: number }>(
  { [GRID_COLUMNS]: (_state, { payload }) => ({ layout: payload }) },
  { layout: 4 },
);

export const dayPickerReducer = handleActionsAsync<{ dayPickerSelectedDate: Date | string }>(
  {
    [REGISTER_DATE_SELECTED]: (_state, { payload }) => ({
      dayPickerSelectedDate: payload,
    }),
  },
  { dayPickerSelectedDate: new Date() },
);
