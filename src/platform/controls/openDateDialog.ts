import { DateTimePickerAndroid } from '@react-native-community/datetimepicker';
import { debugLog } from '../reporting/debugLog';
import type { DateLimits } from './DateControl';

const log = debugLog('DateDialog');

type DateDialog = DateLimits & { date: Date; onConfirm: (date: Date) => void; onCancel: () => void };

/** Android's calendar dialog. Answers with a function that closes it. */
export const openDateDialog = ({ date, onConfirm, onCancel, ...limits }: DateDialog): (() => void) => {
  DateTimePickerAndroid.open({
    ...limits,
    value: date,
    mode: 'date',
    onValueChange: (_event, chosen) => onConfirm(chosen),
    onDismiss: onCancel,
    onError: onCancel,
  });
  return () => {
    DateTimePickerAndroid.dismiss('date').catch((error) => log('Unable to close the dialog', error));
  };
};
