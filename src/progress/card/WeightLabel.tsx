import { StyleSheet, Text, View } from 'react-native';
import type { UnitSystem } from '@/config/unitSystem';
import { maskSensitiveView } from '@/platform/sessionRecording';
import { getWeightValue } from '@/ui/numbers/getWeightValue';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';

const { baseStyle, colors } = appTheme;

export const SQUARE_SIZE = size(22);

type Props = {
  /** 0 while there is none. */
  value: number;
  weightUnit?: UnitSystem;
  label: string;
  accessibilityLabel: string;
};

const NONE = '–';

export const WeightLabel = ({ value: weight, weightUnit, label, accessibilityLabel }: Props) => (
  <View
    accessible
    role="group"
    accessibilityLabel={
      weight
        ? `${accessibilityLabel}, ${getWeightValue({ weight, weightUnit, useAbbreviation: false })}`
        : accessibilityLabel
    }
    style={styles.box}
  >
    <Text numberOfLines={2} style={styles.label}>
      {label}
    </Text>
    <Text ref={maskSensitiveView} style={styles.value}>
      {weight ? getWeightValue({ weight, weightUnit, multiLine: true }) : NONE}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  box: {
    width: SQUARE_SIZE,
    flexShrink: 1,
    minHeight: size(20),
    paddingVertical: size(2),
    gap: size(1),
    borderRadius: 2,
    borderWidth: 1,
    borderColor: colors.lightTone,
  },
  label: { ...baseStyle.formalLight, color: colors.brandRed, textAlign: 'center' },
  value: { ...baseStyle.details, lineHeight: size(5), textAlign: 'center' },
});
