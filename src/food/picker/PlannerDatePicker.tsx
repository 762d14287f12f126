import { nextDay, previousDay } from '@/common/diary/dates';
import { marketConfig } from '@/config/marketConfig';
import { useToday } from '@/platform/clock';
import { dayjs } from '@/platform/dates';
import { DatePicker } from './DatePicker';

type PlannerDatePickerProps = {
  /** "YYYY-MM-DD" */
  date: string;
  onChange: (date: string) => void;
  isDisabled?: boolean;
};

/** The day that an item is planned for, told as it stands to today. */
export const PlannerDatePicker = ({ date, onChange, isDisabled }: PlannerDatePickerProps) => (
  <DatePicker
    dataToDisplay={dayjs(date).calendar(useToday(), marketConfig.plannerDateFormat)}
    onLeftButtonPress={() => onChange(previousDay(date))}
    onRightButtonPress={() => onChange(nextDay(date))}
    isDisabled={isDisabled}
  />
);
