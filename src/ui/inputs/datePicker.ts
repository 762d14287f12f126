import type { DateLimits } from '@/platform/controls/DateControl';

export type ModalDatePickerProps = DateLimits & {
  isVisible: boolean;
  /** Where it opens; today unless given. The confirmed date keeps this one's time of day. */
  date?: Date;
  onConfirm: (date: Date) => void;
  onCancel: () => void;
};

/** Also for a day on a limit whose time of day lies beyond it. */
export const withinLimits = (date: Date, { minimumDate, maximumDate }: DateLimits): Date => {
  if (maximumDate && date > maximumDate) return maximumDate;
  return minimumDate && date < minimumDate ? minimumDate : date;
};
