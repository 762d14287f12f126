import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { UnitSystem } from '@/config/unitSystem';
import { HeightUnitInputField } from '@/forms/measures/HeightUnitInputField';
import { WeightUnitInputField } from '@/forms/measures/WeightUnitInputField';
import { AlertText } from '@/ui/controls/AlertText';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';
import { rectangleStyle } from './Rectangle';

const { baseStyle, colors } = appTheme;

type PickerProps = {
  /** Kilograms or centimetres. */
  value?: number | null;
  onChange: (value: number) => void;
  error?: string;
};

const WithError = ({ error, children }: { error?: string; children: ReactNode }) => (
  <View style={styles.field}>
    {children}
    {!!error && <AlertText style={styles.error}>{error}</AlertText>}
  </View>
);

export const WeightPicker = ({
  weightUnit,
  error,
  value,
  onChange,
}: PickerProps & { weightUnit: UnitSystem }) => (
  <WithError error={error}>
    <WeightUnitInputField
      weightUnit={weightUnit}
      imperialWeightUseStones
      input={{ value, onChange }}
      containerStyle={rectangleStyle(error)}
    />
  </WithError>
);

export const HeightPicker = ({
  heightUnit,
  error,
  value,
  onChange,
}: PickerProps & { heightUnit: UnitSystem }) => (
  <WithError error={error}>
    <HeightUnitInputField
      heightUnit={heightUnit}
      input={{ value, onChange }}
      containerStyle={rectangleStyle(error)}
    />
  </WithError>
);

const styles = StyleSheet.create({
  field: { gap: size(2) },
  error: { ...baseStyle.formalOriginal, color: colors.brandRed },
});
