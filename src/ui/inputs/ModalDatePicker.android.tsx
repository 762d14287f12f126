import { useEffect, useEffectEvent } from 'react';
import { openDateDialog } from '@/platform/controls/openDateDialog';
import { useIsCovered } from '@/platform/display/useCover';
import { type ModalDatePickerProps, withinLimits } from './datePicker';

export const ModalDatePicker = ({
  isVisible,
  date,
  minimumDate,
  maximumDate,
  onConfirm,
  onCancel,
}: ModalDatePickerProps) => {
  const limits = { minimumDate, maximumDate };
  const confirm = useEffectEvent((chosen: Date) => onConfirm(withinLimits(chosen, limits)));
  const cancel = useEffectEvent(onCancel);
  const open = useEffectEvent(() =>
    openDateDialog({
      ...limits,
      date: withinLimits(date ?? new Date(), limits),
      onConfirm: confirm,
      onCancel: cancel,
    }),
  );
  const isOpen = !useIsCovered(isVisible) && isVisible;
  useEffect(() => (isOpen ? open() : undefined), [isOpen]);
  return null;
};
