import { useEffect, useState } from 'react';
import { StyleSheet, Text } from 'react-native';
import { clearValidation } from '@/forms/state/enhancedFormActionTypes';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { useScreenReaderEnabled } from '@/platform/accessibility/useScreenReaderEnabled';
import { captureErrorReport } from '@/platform/reporting/crashReporter';
import { isAndroid } from '@/platform/system/platformFlags';
import { useAppDispatch } from '@/store/hooks';
import { Button } from '@/ui/buttons/Button';
import { TransparentModal } from '@/ui/dialogs/TransparentModal';
import { ClearableDropdownModal } from '@/ui/inputs/ClearableDropdownModal';
import { hidePicker, showPicker } from '@/ui/inputs/dataPicker';
import type { FieldProps } from '@/ui/inputs/fieldProps';
import { testIds } from '@/ui/testIds';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';
import { fromZetPair, toZetPair, type ZetPair, zetPairText, zetPickerData } from './zetPickerData';

const { baseStyle, colors, metrics } = appTheme;
const [wholeValues, halfValues] = zetPickerData;

/** Takes whole and half Zets, the only values that the plan knows. */
export const ZetInput = ({ input, meta, form }: FieldProps<string>) => {
  const { getMessage } = useLocaleAndNavigation();
  const dispatch = useAppDispatch();
  const hasScreenReader = useScreenReaderEnabled();
  /** Which of the spoken lists is open, and what was chosen in the first. */
  const [openList, setOpenList] = useState<'whole' | 'half'>();
  const [whole, setWhole] = useState('');
  useEffect(() => hidePicker, []);

  const pair = input.value === '' ? undefined : toZetPair(input.value);
  const confirm = (chosen: ZetPair) => {
    input.onChange(fromZetPair(chosen));
    if (meta.invalid) dispatch(clearValidation(form, input.name));
  };

  const turnWheels = async () => {
    try {
      const { type, value } = await showPicker({
        title: getMessage('customFood.zetPicker.title'),
        confirmButtonTitle: getMessage('weighIn.doneButton'),
        cancelButtonTitle: getMessage('weighIn.cancelButton'),
        data: zetPickerData,
        selected: toZetPair(input.value),
      });
      const [whole, fraction] = value;
      if (type === 'confirm' && whole !== undefined && fraction !== undefined) confirm([whole, fraction]);
    } catch (errorObject) {
      captureErrorReport({ errorMessage: 'Error refreshing ZetInput', errorObject });
    }
  };

  const text = pair ? zetPairText(pair) : getMessage('customFood.zetPicker.placeHolder');
  return (
    <>
      <Button
        // Android's screen reader can't turn wheels.
        onPress={() => (isAndroid && hasScreenReader ? setOpenList('whole') : void turnWheels())}
        accessibilityLabel={`${getMessage('customFood.zetPicker.label')}, ${text}`}
        testID={testIds.CUSTOM_FOOD_ZET_INPUT}
        backgroundStyle={[styles.field, meta.invalid && styles.wrong]}
      >
        <Text style={[styles.text, !pair && styles.placeholder]}>{text}</Text>
      </Button>
      <TransparentModal visible={openList === 'whole'} enableWhiteBackground>
        <ClearableDropdownModal
          title={getMessage('customFood.zetPicker.wholeValueA11y')}
          pickerData={wholeValues}
          itemSelected={(value) => {
            setWhole(value);
            setOpenList('half');
          }}
        />
      </TransparentModal>
      <TransparentModal visible={openList === 'half'} enableWhiteBackground>
        <ClearableDropdownModal
          title={getMessage('customFood.zetPicker.fractionValueA11y')}
          pickerData={halfValues}
          itemSelected={(half) => {
            setOpenList(undefined);
            confirm([whole, half]);
          }}
        />
      </TransparentModal>
    </>
  );
};

const styles = StyleSheet.create({
  field: {
    minHeight: size(14),
    justifyContent: 'center',
    paddingHorizontal: size(3),
    borderWidth: 1,
    borderColor: colors.lightTone,
    borderRadius: metrics.borderRadius,
  },
  wrong: { borderColor: colors.brandRed },
  text: baseStyle.primaryOriginal,
  placeholder: { color: colors.midTone },
});
