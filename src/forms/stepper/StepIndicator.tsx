import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { appTheme } from '@/ui/theme/appTheme';
import { colors } from '@/ui/theme/colors';
import { size } from '@/ui/theme/size';

type StepIndicatorProps = {
  /** From 0. */
  currentIndex: number;
  amount: number;
  /** These replace the bars' own look. */
  activeStepIndicator?: StyleProp<ViewStyle>;
  inActiveStepIndicator?: StyleProp<ViewStyle>;
};

/** How far the member has come in a wizard. */
export const StepIndicator = ({
  currentIndex,
  amount,
  activeStepIndicator = styles.reached,
  inActiveStepIndicator = styles.ahead,
}: StepIndicatorProps) => (
  <View
    accessible
    accessibilityRole="progressbar"
    accessibilityLabel={`Step ${currentIndex + 1} of ${amount}`}
    style={styles.row}
  >
    {Array.from({ length: amount }, (_, index) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: a bar is its position
      <View key={index} style={index <= currentIndex ? activeStepIndicator : inActiveStepIndicator} />
    ))}
  </View>
);

const bar: ViewStyle = {
  // On a small phone, six wide bars would run into the header's button.
  width: appTheme.metrics.isCompactDevice ? size(4) : size(6),
  height: size(2),
  borderRadius: 10,
  marginHorizontal: 2,
  backgroundColor: colors.primaryLight,
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', bottom: 6 },
  reached: bar,
  ahead: { ...bar, opacity: 0.5 },
});
