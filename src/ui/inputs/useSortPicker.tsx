import { useEffect, useRef, useState } from 'react';
import { getMessage, type PlainMessageKey } from '@/messages/catalogue';
import { useScreenReaderEnabled } from '@/platform/accessibility/useScreenReaderEnabled';
import { reportAs } from '@/platform/reporting/reportAs';
import { isAndroid } from '@/platform/system/platformFlags';
import { TransparentModal } from '../dialogs/TransparentModal';
import { ClearableDropdownModal } from './ClearableDropdownModal';
import { hidePicker, showPicker } from './dataPicker';

type SortPickerOptions<Option> = {
  /** The control's, for crash reports. */
  name: string;
  texts: Record<'title' | 'confirm' | 'cancel', PlainMessageKey>;
  options: readonly Option[];
  /** The chosen option's title. */
  current: string;
  onChoose: (option: Option) => void;
};

/** Asks for an order with a wheel, or with a list where Android's screen reader couldn't turn one. */
export const useSortPicker = <Option extends { title: string }>({
  name,
  texts,
  options,
  current,
  onChoose,
}: SortPickerOptions<Option>) => {
  const hasScreenReader = useScreenReaderEnabled();
  const [isListShown, setIsListShown] = useState(false);
  const isWheelShown = useRef(false);
  useEffect(() => () => void (isWheelShown.current && hidePicker()), []);

  const titles = options.map(({ title }) => title);
  const select = (title?: string) => {
    const option = options.find((candidate) => candidate.title === title);
    if (option) onChoose(option);
    setIsListShown(false);
  };
  const choose = async () => {
    if (isAndroid && hasScreenReader) return setIsListShown(true);
    isWheelShown.current = true;
    const result = await showPicker({
      title: getMessage(texts.title),
      confirmButtonTitle: getMessage(texts.confirm),
      cancelButtonTitle: getMessage(texts.cancel),
      data: [titles],
      selected: [current],
    }).catch(reportAs(`Error with ${name}`));
    isWheelShown.current = false;
    if (result?.type === 'confirm') select(result.value[0]);
  };

  const spokenList = (
    <TransparentModal visible={isListShown} enableWhiteBackground>
      <ClearableDropdownModal title={getMessage(texts.title)} pickerData={titles} itemSelected={select} />
    </TransparentModal>
  );
  return { choose, spokenList };
};
