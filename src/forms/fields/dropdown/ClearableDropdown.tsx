import { useEffect, useRef, useState } from 'react';
import { Keyboard, type StyleProp, type ViewStyle } from 'react-native';
import { getMessage } from '@/messages/catalogue';
import { useScreenReaderEnabled } from '@/platform/accessibility/useScreenReaderEnabled';
import { reportAs } from '@/platform/reporting/reportAs';
import { isAndroid } from '@/platform/system/platformFlags';
import { TransparentModal } from '@/ui/dialogs/TransparentModal';
import { ClearableDropdownModal } from '@/ui/inputs/ClearableDropdownModal';
import { hidePicker, showPicker } from '@/ui/inputs/dataPicker';
import type { FieldInput } from '@/ui/inputs/fieldProps';
import { ContactFormSubjectIds, withoutIdPrefix } from '../../tables/contactSubjects';
import { OptionSelected } from './OptionSelected';
import { OptionUnselected } from './OptionUnselected';

type DropdownEntry = { title: string; value: string | number };

type ClearableDropdownProps = {
  input: Pick<FieldInput<DropdownEntry['value']>, 'value' | 'onChange'>;
  pickerData: readonly DropdownEntry[];
  /** Also what the face says once a choice has been cleared. */
  pickerTitle: string;
  initialTitle?: string;
  label?: string;
  /** A plain list in place of the wheel. */
  showAsModal?: boolean;
  accessibilityLabel?: string;
  containerStyle?: StyleProp<ViewStyle>;
  /** Told each choice's value as the entry has it. */
  handleKeyboardType?: (value: DropdownEntry['value']) => void;
  /** Told whether the choice is the supermarket range. */
  focusTextInput?: (isRetailerRange: boolean) => void;
};

/** One choice of several. Its face follows the member's taps only, never a value that the form already holds. */
export const ClearableDropdown = ({
  input,
  pickerData,
  pickerTitle,
  initialTitle = pickerTitle,
  label,
  showAsModal = false,
  accessibilityLabel,
  containerStyle,
  handleKeyboardType,
  focusTextInput,
}: ClearableDropdownProps) => {
  const hasScreenReader = useScreenReaderEnabled();
  const [optionSelected, setOptionSelected] = useState<DropdownEntry>();
  const [wasCleared, setWasCleared] = useState(false);
  const [showModal, setShowModal] = useState(false);
  const isWheelOpen = useRef(false);
  useEffect(
    () => () => {
      if (isWheelOpen.current) hidePicker();
    },
    [],
  );

  const titles = pickerData.map(({ title }) => title);
  const choose = (title: string | undefined) => {
    setShowModal(false);
    const entry = pickerData.find((candidate) => candidate.title === title);
    if (!entry) return;
    handleKeyboardType?.(entry.value);
    setOptionSelected(entry);
    input.onChange(typeof entry.value === 'number' ? entry.value : withoutIdPrefix(entry.value));
    focusTextInput?.(entry.value === ContactFormSubjectIds.HV_RETAILER_RANGE);
  };
  const open = () => {
    Keyboard.dismiss();
    // The plain list can only be left by a choice.
    if (!titles.length) return;
    if (showAsModal || (isAndroid && hasScreenReader)) return setShowModal(true);
    if (isWheelOpen.current) return;
    isWheelOpen.current = true;
    showPicker({
      title: pickerTitle,
      confirmButtonTitle: getMessage('contactUsForm.picker.confirm'),
      cancelButtonTitle: getMessage('contactUsForm.picker.cancel'),
      data: [titles],
    })
      .finally(() => {
        isWheelOpen.current = false;
      })
      .then(({ type, value }) => type === 'confirm' && choose(value[0]))
      .catch(reportAs('Error with ClearableDropdown'));
  };
  const clear = () => {
    setOptionSelected(undefined);
    setWasCleared(true);
    input.onChange('');
  };

  return (
    <>
      {optionSelected && optionSelected.value !== '' ? (
        <OptionSelected
          selectedOptionString={optionSelected.title}
          label={label}
          containerStyle={containerStyle}
          onIconPress={clear}
        />
      ) : (
        <OptionUnselected
          selectedOptionString={optionSelected?.title ?? (wasCleared ? pickerTitle : initialTitle)}
          accessibilityLabel={accessibilityLabel}
          containerStyle={containerStyle}
          onIconPress={open}
        />
      )}
      <TransparentModal visible={showModal} enableWhiteBackground>
        <ClearableDropdownModal title={pickerTitle} pickerData={titles} itemSelected={choose} />
      </TransparentModal>
    </>
  );
};
