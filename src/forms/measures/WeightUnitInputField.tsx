import { useState } from 'react';
import { type StyleProp, Text, View, type ViewStyle } from 'react-native';
import { marketConfig } from '@/config/marketConfig';
import { UnitSystem } from '@/config/unitSystem';
import { getMessage } from '@/messages/catalogue';
import { usePairPicker } from '@/ui/inputs/usePairPicker';
import { testIds } from '@/ui/testIds';
import { figureStyles as styles } from './figureStyles';
import { MeasureBox } from './MeasureBox';
import { WeightDisplay } from './WeightDisplay';
import { measureUnitLabel, spokenUnit, weightScaleFor } from './weightPickerData';

type WeightUnitInputFieldProps = {
  weightUnit?: UnitSystem;
  imperialWeightUseStones?: boolean;
  input?: { value: number | '' | null | undefined; onChange: (kilograms: number) => void };
  onChange?: (kilograms: number) => void;
  containerStyle?: StyleProp<ViewStyle>;
};

const WeightField = ({
  weightUnit = UnitSystem.IMPERIAL,
  imperialWeightUseStones = marketConfig.imperialWeightUseStones,
  input,
  onChange,
  containerStyle,
}: WeightUnitInputFieldProps) => {
  const scale = weightScaleFor(weightUnit, imperialWeightUseStones);
  // The wheels start at zero: the weight wanted here is today's, not the one on record.
  const [picked, setPicked] = useState(0);
  const picker = usePairPicker({
    title: getMessage('goals.enterWeight'),
    columns: scale.columns,
    listTitles: [getMessage(scale.listTitles[0]), getMessage(scale.listTitles[1])],
    selected: scale.parseWeight(picked),
    errorMessage: 'Error with WeightUnitInputField',
    isSensitive: true,
    onConfirm: (chosen) => {
      const kilograms = scale.toKilograms(chosen);
      input?.onChange(kilograms);
      onChange?.(kilograms);
      setPicked(kilograms);
    },
  });

  const weight = input ? Number(input.value ?? 0) : picked;
  const useStones = weightUnit === UnitSystem.IMPERIAL && imperialWeightUseStones;
  const [large, small] = scale.parseWeight(weight);
  const spoken = useStones
    ? `${large} ${getMessage('weighIn.accessibility.stone')} ${Number(small)}`
    : `${large}${small}`;
  return (
    <>
      <MeasureBox
        testID={testIds.WEIGHT_PICKER}
        accessibilityLabel={`${spoken} ${spokenUnit(weightUnit)}`}
        onPress={picker.open}
        style={containerStyle}
      >
        {useStones ? (
          <WeightDisplay weight={weight} isRegistration />
        ) : (
          <View style={styles.row}>
            <Text style={styles.small}>{`${large}${small}`}</Text>
            <Text style={styles.smallUnit}>{measureUnitLabel(weightUnit)}</Text>
          </View>
        )}
      </MeasureBox>
      {picker.lists}
    </>
  );
};

/** A box that shows a weight in the member's unit and hands on kilograms. Another unit starts it afresh. */
export const WeightUnitInputField = (props: WeightUnitInputFieldProps) => (
  <WeightField key={props.weightUnit} {...props} />
);
