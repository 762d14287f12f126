import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { marketConfig } from '@/config/marketConfig';
import { UnitSystem } from '@/config/unitSystem';
import { getMessage, type PlainMessageKey } from '@/messages/catalogue';
import { TextButton } from '@/ui/buttons/TextButton';
import type { FieldInput } from '@/ui/inputs/fieldProps';
import { usePairPicker } from '@/ui/inputs/usePairPicker';
import { getWeightValue } from '@/ui/numbers/getWeightValue';
import { testIds } from '@/ui/testIds';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';
import { figureStyles, useStartButtonStyle } from './figureStyles';
import { ValueCircle } from './ValueCircle';
import { WeightDisplay } from './WeightDisplay';
import { measureUnitLabel, spokenUnit, weightScaleFor } from './weightPickerData';

type WeighInInputProps = {
  weightUnit?: UnitSystem;
  imperialWeightUseStones?: boolean;
  /** Where the wheels start while no weight is set. */
  previousWeight?: number | null;
  input?: FieldInput<number | ''>;
  /** With `formikValue`, for callers without a form field. */
  onChange?: (kilograms: number) => void;
  formikValue?: number | null;
  /** 0 is a choice, too. */
  maintainWeight?: boolean;
  /** Pounds and halves in place of stones and pounds. */
  poundsOnly?: boolean;
  titleId?: PlainMessageKey;
  buttonTitleId?: PlainMessageKey;
  style?: StyleProp<ViewStyle>;
  buttonStyle?: StyleProp<ViewStyle>;
  iconButtonAccessibilityLabel?: string;
};

const DecimalWeight = ({ weight, weightUnit }: { weight: number; weightUnit: UnitSystem }) => {
  const number = getWeightValue({ weight, weightUnit, imperialWeightUseStones: false, numberOnly: true });
  const figure = number.includes('.') ? number : `${number}.0`;
  return (
    <View accessible accessibilityLabel={`${figure} ${spokenUnit(weightUnit)}`} style={figureStyles.row}>
      <Text maxFontSizeMultiplier={1} style={figureStyles.large}>
        {figure}
      </Text>
      <Text maxFontSizeMultiplier={1} style={figureStyles.unit}>
        {measureUnitLabel(weightUnit)}
      </Text>
    </View>
  );
};

/** Takes a weight in the member's unit and hands it on in kilograms. It shows the value that its caller holds. */
export const WeighInInput = ({
  weightUnit = UnitSystem.IMPERIAL,
  imperialWeightUseStones = marketConfig.imperialWeightUseStones,
  previousWeight,
  input,
  onChange,
  formikValue,
  maintainWeight = false,
  poundsOnly = false,
  titleId = 'goals.enterWeight',
  buttonTitleId = 'enterWeight.weightButton',
  style,
  buttonStyle,
  iconButtonAccessibilityLabel = getMessage('weighIn.accessibility.edit'),
}: WeighInInputProps) => {
  const startButton = useStartButtonStyle();
  const weight = [input?.value, formikValue].find(
    (value): value is number => typeof value === 'number' && (value !== 0 || maintainWeight),
  );
  const scale = weightScaleFor(weightUnit, imperialWeightUseStones, poundsOnly);
  const picker = usePairPicker({
    title: getMessage(titleId),
    columns: scale.columns,
    listTitles: [getMessage(scale.listTitles[0]), getMessage(scale.listTitles[1])],
    selected: scale.parseWeight(weight ?? previousWeight ?? 0),
    errorMessage: 'Error with WeighInInput',
    isSensitive: true,
    onConfirm: (chosen) => {
      const kilograms = scale.toKilograms(chosen);
      input?.onChange(kilograms);
      onChange?.(kilograms);
    },
  });

  return (
    <>
      {weight === undefined ? (
        <TextButton
          type="primary"
          text={getMessage(buttonTitleId)}
          onPress={picker.open}
          testID={testIds.WEIGHT_PICKER}
          style={[startButton, buttonStyle]}
        />
      ) : (
        <ValueCircle editLabel={iconButtonAccessibilityLabel} onEdit={picker.open} style={style}>
          {weightUnit === UnitSystem.IMPERIAL && imperialWeightUseStones ? (
            <WeightDisplay weight={weight} />
          ) : (
            <DecimalWeight weight={weight} weightUnit={weightUnit} />
          )}
        </ValueCircle>
      )}
      {weight === 0 && <Text style={styles.maintain}>{getMessage('goals.maintainWeight')}</Text>}
      {picker.lists}
    </>
  );
};

const styles = StyleSheet.create({
  maintain: { ...appTheme.baseStyle.formal, marginTop: size(3), textAlign: 'center' },
});
