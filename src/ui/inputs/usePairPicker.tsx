import { useEffect, useRef, useState } from 'react';
import { getMessage } from '@/messages/catalogue';
import { useScreenReaderEnabled } from '@/platform/accessibility/useScreenReaderEnabled';
import { captureErrorReport } from '@/platform/reporting/crashReporter';
import { pauseSession, resumeSession } from '@/platform/sessionRecording';
import { isAndroid } from '@/platform/system/platformFlags';
import { TransparentModal } from '../dialogs/TransparentModal';
import { ClearableDropdownModal } from './ClearableDropdownModal';
import { hidePicker, showPicker } from './dataPicker';

export type Pair<T = string> = readonly [T, T];

type PairPickerOptions = {
  title: string;
  columns: Pair<readonly string[]>;
  listTitles?: Pair;
  selected: Pair;
  onConfirm: (chosen: Pair) => void;
  /** What a failure is reported as. */
  errorMessage: string;
  /** Session recording waits while the choice is open. */
  isSensitive?: boolean;
};

/** A choice from two columns: wheels, or one list after the other for Android's screen reader, which can't turn them. */
export const usePairPicker = (options: PairPickerOptions) => {
  const { title, columns, listTitles, selected, onConfirm, errorMessage, isSensitive = false } = options;
  const hasScreenReader = useScreenReaderEnabled();
  /** The open list, with what was chosen in the first. */
  const [list, setList] = useState<{ first?: string }>();
  const areWheelsOpen = useRef(false);
  useEffect(
    () => () => {
      if (areWheelsOpen.current) hidePicker();
    },
    [],
  );

  const turnWheels = () => {
    if (areWheelsOpen.current) return;
    areWheelsOpen.current = true;
    if (isSensitive) pauseSession();
    showPicker({
      title,
      confirmButtonTitle: getMessage('weighIn.doneButton'),
      cancelButtonTitle: getMessage('weighIn.cancelButton'),
      data: columns,
      ...(listTitles && { wheelLabels: listTitles }),
      selected,
    })
      .finally(() => {
        areWheelsOpen.current = false;
        if (isSensitive) resumeSession();
      })
      .then(({ type, value: [first, second] }) => {
        if (type === 'confirm' && first !== undefined && second !== undefined) onConfirm([first, second]);
      })
      .catch((errorObject) => captureErrorReport({ errorMessage, errorObject }));
  };

  const first = list?.first;
  const column = first === undefined ? 0 : 1;
  const closeList = () => setList(undefined);
  return {
    open: () => (isAndroid && hasScreenReader ? setList({}) : turnWheels()),
    lists: (
      <TransparentModal visible={list !== undefined} onClose={closeList} enableWhiteBackground>
        <ClearableDropdownModal
          key={column}
          title={listTitles?.[column]}
          pickerData={columns[column]}
          itemSelected={(entry) => {
            if (first === undefined) return setList({ first: entry });
            closeList();
            onConfirm([first, entry]);
          }}
        />
      </TransparentModal>
    ),
  };
};
