import { useState } from 'react';
import { type StyleProp, Text, View, type ViewStyle } from 'react-native';
import { UnitSystem } from '@/config/unitSystem';
import { getMessage } from '@/messages/catalogue';
import { usePairPicker } from '@/ui/inputs/usePairPicker';
import { testIds } from '@/ui/testIds';
import { figureStyles as styles } from './figureStyles';
import {
  createDefaultData,
  heightEntries,
  heightParts,
  measureUnitLabel,
  toCentimeters,
} from './heightPickerData';
import { MeasureBox } from './MeasureBox';

type HeightUnitInputFieldProps = {
  heightUnit?: UnitSystem;
  input?: { value: number | '' | null | undefined; onChange: (centimeters: number) => void };
  onChange?: (centimeters: number) => void;
  containerStyle?: StyleProp<ViewStyle>;
};

const HeightField = ({
  heightUnit = UnitSystem.IMPERIAL,
  input,
  onChange,
  containerStyle,
}: HeightUnitInputFieldProps) => {
  const isImperial = heightUnit === UnitSystem.IMPERIAL;
  const [picked, setPicked] = useState<number>();
  const height = picked ?? Number(input?.value ?? 0);
  const picker = usePairPicker({
    title: getMessage('onlineRegistrationMedicalCheck.height.pickerTitle'),
    columns: createDefaultData(heightUnit),
    listTitles: isImperial
      ? [getMessage('heightInput.feetValue'), getMessage('heightInput.inchValue')]
      : [getMessage('heightInput.meterValue'), getMessage('heightInput.centimeterValue')],
    selected: heightEntries(height, heightUnit),
    errorMessage: 'Error with HeightUnitInputField',
    isSensitive: true,
    onConfirm: (chosen) => {
      const centimeters = toCentimeters(chosen, heightUnit);
      input?.onChange(centimeters);
      onChange?.(centimeters);
      setPicked(centimeters);
    },
  });

  const [large, small] = heightParts(height, heightUnit).map((part) =>
    part === 0 && picked === undefined ? '00' : part,
  );
  const [largeUnit, smallUnit] = measureUnitLabel(heightUnit);
  return (
    <>
      <MeasureBox
        testID={testIds.HEIGHT_PICKER}
        accessibilityLabel={
          isImperial ? `${large} feet ${small} inches` : `${large} meters ${small} centimeters`
        }
        onPress={picker.open}
        style={containerStyle}
      >
        <View style={styles.row}>
          <Text style={styles.small}>{large}</Text>
          <Text style={styles.smallUnit}>{largeUnit}</Text>
          <Text style={styles.small}>{small}</Text>
          <Text style={styles.smallUnit}>{smallUnit}</Text>
        </View>
      </MeasureBox>
      {picker.lists}
    </>
  );
};

/** A box that shows a height in the member's unit and hands on centimetres. Another unit starts it afresh. */
export const HeightUnitInputField = (props: HeightUnitInputFieldProps) => (
  <HeightField key={props.heightUnit} {...props} />
);
