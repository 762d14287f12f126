import { type StyleProp, Text, View, type ViewStyle } from 'react-native';
import { UnitSystem } from '@/config/unitSystem';
import { getMessage, type PlainMessageKey } from '@/messages/catalogue';
import { TextButton } from '@/ui/buttons/TextButton';
import type { FieldInput } from '@/ui/inputs/fieldProps';
import { usePairPicker } from '@/ui/inputs/usePairPicker';
import { figureStyles as styles, useStartButtonStyle } from './figureStyles';
import {
  createDefaultData,
  heightEntries,
  heightParts,
  measureUnitLabel,
  toCentimeters,
} from './heightPickerData';
import { ValueCircle } from './ValueCircle';

type HeightInputProps = {
  heightUnit: UnitSystem;
  /** Where the wheels start while no height is set. */
  previousHeight?: number | null;
  input: Pick<FieldInput<number | ''>, 'value' | 'onChange'>;
  onChange?: (centimeters: number) => void;
  titleId?: PlainMessageKey;
  buttonTitleId?: PlainMessageKey;
  style?: StyleProp<ViewStyle>;
};

const Height = ({ centimeters, unit }: { centimeters: number; unit: UnitSystem }) => {
  const [large, small] = heightParts(centimeters, unit);
  const [largeUnit, smallUnit] = measureUnitLabel(unit);
  return (
    <View accessible accessibilityLabel={`${large} ${largeUnit} ${small} ${smallUnit}`} style={styles.row}>
      <Text maxFontSizeMultiplier={1} style={styles.large}>
        {large}
      </Text>
      <Text maxFontSizeMultiplier={1} style={styles.unit}>
        {largeUnit}
      </Text>
      <Text maxFontSizeMultiplier={1} style={styles.small}>
        {small}
      </Text>
      <Text maxFontSizeMultiplier={1} style={styles.smallUnit}>
        {smallUnit}
      </Text>
    </View>
  );
};

/** Takes a height in the member's unit and hands it on in centimetres. */
export const HeightInput = ({
  heightUnit,
  previousHeight,
  input,
  onChange,
  titleId = 'firstWeighIn.heightCheck.pickerTitle',
  buttonTitleId = 'firstWeighIn.heightCheck.buttonTitle',
  style,
}: HeightInputProps) => {
  const startButton = useStartButtonStyle();
  const height = typeof input.value === 'number' ? input.value : undefined;
  const picker = usePairPicker({
    title: getMessage(titleId),
    columns: createDefaultData(heightUnit),
    listTitles:
      heightUnit === UnitSystem.IMPERIAL
        ? [getMessage('heightInput.feetValue'), getMessage('heightInput.inchValue')]
        : [getMessage('heightInput.meterValue'), getMessage('heightInput.centimeterValue')],
    selected: heightEntries(height ?? previousHeight ?? 0, heightUnit),
    errorMessage: 'Error with HeightInput',
    onConfirm: (chosen) => {
      const centimeters = toCentimeters(chosen, heightUnit);
      input.onChange(centimeters);
      onChange?.(centimeters);
    },
  });

  return (
    <>
      {height === undefined ? (
        <TextButton
          type="primary"
          text={getMessage(buttonTitleId)}
          onPress={picker.open}
          style={[startButton, style]}
        />
      ) : (
        <ValueCircle editLabel={getMessage('weighIn.accessibility.edit')} onEdit={picker.open} style={style}>
          <Height centimeters={height} unit={heightUnit} />
        </ValueCircle>
      )}
      {picker.lists}
    </>
  );
};
