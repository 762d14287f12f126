import { StyleSheet, Text } from 'react-native';
import { fieldBox } from '@/forms/fields/fieldBox';
import { clearValidation } from '@/forms/state/enhancedFormActionTypes';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { useAppDispatch } from '@/store/hooks';
import { Button } from '@/ui/buttons/Button';
import type { FieldProps } from '@/ui/inputs/fieldProps';
import { usePairPicker } from '@/ui/inputs/usePairPicker';
import { testIds } from '@/ui/testIds';
import { appTheme } from '@/ui/theme/appTheme';
import { fromZetPair, toZetPair, zetPairText, zetPickerData } from './zetPickerData';

const { baseStyle, colors } = appTheme;

/** Takes whole and half Zets, the only values that the plan knows. */
export const ZetInput = ({ input, meta, form }: FieldProps<string>) => {
  const { getMessage } = useLocaleAndNavigation();
  const dispatch = useAppDispatch();
  const picker = usePairPicker({
    title: getMessage('customFood.zetPicker.title'),
    columns: zetPickerData,
    listTitles: [
      getMessage('customFood.zetPicker.wholeValueA11y'),
      getMessage('customFood.zetPicker.fractionValueA11y'),
    ],
    selected: toZetPair(input.value),
    errorMessage: 'Error refreshing ZetInput',
    onConfirm: ([whole, half]) => {
      input.onChange(fromZetPair([whole, half]));
      if (meta.invalid) dispatch(clearValidation(form, input.name));
    },
  });

  const pair = input.value === '' ? undefined : toZetPair(input.value);
  const text = pair ? zetPairText(pair) : getMessage('customFood.zetPicker.placeHolder');
  return (
    <>
      <Button
        onPress={picker.open}
        accessibilityLabel={`${getMessage('customFood.zetPicker.label')}, ${text}`}
        testID={testIds.CUSTOM_FOOD_ZET_INPUT}
        backgroundStyle={[fieldBox.frame, meta.invalid && fieldBox.wrong]}
      >
        <Text style={[styles.text, !pair && styles.placeholder]}>{text}</Text>
      </Button>
      {picker.lists}
    </>
  );
};

const styles = StyleSheet.create({
  text: baseStyle.primaryOriginal,
  placeholder: { color: colors.midTone },
});
