import { DateTimePickerAndroid } from '@react-native-community/datetimepicker';
import { debugLog } from '../reporting/debugLog';
import type { DateLimits } from './DateControl';

const log = debugLog('DateDialog');

/** Without one, a dialog that has a latest day lets nobody choose a day before 1970. */
const EARLIEST = new Date(1900, 0, 1);

type DateDialog = DateLimits & { date: Date; onConfirm: (date: Date) => void; onCancel: () => void };

/** Android's calendar dialog. Answers with a function that closes it. */
export const openDateDialog = ({ date, onConfirm, onCancel, ...limits }: DateDialog): (() => void) => {
  let isClosed = false;
  const cancel = () => {
    if (!isClosed) onCancel();
  };
  DateTimePickerAndroid.open({
    ...limits,
    minimumDate: limits.minimumDate ?? EARLIEST,
    value: date,
    mode: 'date',
    onValueChange: (_event, chosen) => onConfirm(chosen),
    onDismiss: cancel,
    onError: cancel,
  });
  return () => {
    isClosed = true;
    DateTimePickerAndroid.dismiss('date').catch((error) => log('Unable to close the dialog', error));
  };
};
