import { type StyleProp, StyleSheet, useWindowDimensions, View, type ViewStyle } from 'react-native';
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
  activeStepIndicator,
  inActiveStepIndicator,
}: StepIndicatorProps) => {
  const { fontScale } = useWindowDimensions();
  // Six wide bars would run into the header's button on a small phone, or when its text is enlarged.
  const own = [styles.bar, (appTheme.metrics.isCompactDevice || fontScale > 1) && styles.narrow];
  const reached = activeStepIndicator ?? own;
  const ahead = inActiveStepIndicator ?? [own, styles.ahead];
  return (
    <View
      accessible
      accessibilityRole="progressbar"
      accessibilityLabel={`Step ${currentIndex + 1} of ${amount}`}
      style={styles.row}
    >
      {Array.from({ length: amount }, (_, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a bar is its position
        <View key={index} style={index <= currentIndex ? reached : ahead} />
      ))}
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', bottom: 6 },
  bar: {
    width: size(6),
    height: size(2),
    borderRadius: 10,
    marginHorizontal: 2,
    backgroundColor: colors.primaryLight,
  },
  narrow: { width: size(4) },
  ahead: { opacity: 0.5 },
});
