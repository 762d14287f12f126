import { useEffect, useEffectEvent } from 'react';
import { getDateOnlyFromLocal } from '@/platform/dates';
import type { ModalDatePickerProps } from '@/ui/inputs/datePicker';
import type { FieldProps } from '@/ui/inputs/fieldProps';
import { ModalDatePicker } from '@/ui/inputs/ModalDatePicker';

type FormDatePickerProps = Omit<ModalDatePickerProps, 'onConfirm'> &
  Pick<FieldProps<Date>, 'input'> & {
    /** Stores the picked day as midnight UTC. */
    isDateOnly?: boolean;
    /** Where it opens, without that becoming the field's value. */
    opensOn?: Date;
  };

/** The date picker as a form's field. A given `date` is the field's value until another is picked. */
export const FormDatePicker = ({ input, isDateOnly = false, opensOn, ...picker }: FormDatePickerProps) => {
  const preset = picker.date?.getTime();
  const write = useEffectEvent((time: number) => input.onChange(new Date(time)));
  useEffect(() => {
    if (preset !== undefined) write(preset);
  }, [preset]);

  return (
    <ModalDatePicker
      {...picker}
      date={opensOn ?? picker.date}
      onConfirm={(date) => input.onChange(isDateOnly ? getDateOnlyFromLocal(date) : date)}
    />
  );
};
