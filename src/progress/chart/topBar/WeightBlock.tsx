/*
 * Shows a weight and, beside it, the loss since the start weight. The loss is worked out first,
 * and its figure is left out unless it is above zero. Both go through the same titled figure,
 * which formats the number once for the eye and once for screen readers.
 */
import { StyleSheet, Text, View } from 'react-native';
import type { UnitSystem } from '@/config/unitSystem';
import { getMessage } from '@/messages/catalogue';
import { maskSensitiveView } from '@/platform/sessionRecording';
import { getWeightValue } from '@/ui/numbers/getWeightValue';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';
import { visibleLoss } from '@/weighin/WeightLossMessage';

const { baseStyle, colors, metrics } = appTheme;

/**
 * A gain is cut to zero before visibleLoss sees it: from 80 to 82 the difference of -2 becomes 0,
 * while from 80 to 77 it passes on 3.
 */
export const getWeightLoss = (startWeight: number, weight: number, weightUnit: UnitSystem) =>
  visibleLoss(Math.max(startWeight - weight, 0), weightUnit);

type FigureProps = { title: string; weight: number; weightUnit: UnitSystem; isLoss?: boolean };

/**
 * The rest object holds just weight and weightUnit, so the text and the label are formatted from
 * the same amount. The accessible group is read as one element by its label, which asks for the
 * unit unabbreviated.
 */
const Figure = ({ title, isLoss, ...amount }: FigureProps) => (
  <View
    accessible
    role="group"
    accessibilityLabel={`${title} ${getWeightValue({ ...amount, useAbbreviation: false })}`}
    style={[styles.figure, isLoss && styles.ruled]}
  >
    <Text maxFontSizeMultiplier={1.2} style={baseStyle.formalLight}>
      {title}
    </Text>
    <Text
      ref={maskSensitiveView}
      maxFontSizeMultiplier={1.2}
      style={[baseStyle.strong, isLoss && styles.loss]}
    >
      {getWeightValue(amount)}
    </Text>
  </View>
);

type Props = { weight: number; startWeight: number; weightUnit: UnitSystem; isPrediction: boolean };

/** A week's weight, and what had been lost by then. */
export const WeightBlock = ({ weight, startWeight, weightUnit, isPrediction }: Props) => {
  const loss = getWeightLoss(startWeight, weight, weightUnit);
  // Becomes part of the message key, so a prediction needs both predictedWeightTitle and
  // predictedWeightLossTitle in the catalogue.
  const kind = isPrediction ? 'predictedWeight' : 'weight';
  return (
    <View style={styles.block}>
      <Figure
        title={getMessage(`progressChart.topBar.${kind}Title`)}
        weight={weight}
        weightUnit={weightUnit}
      />
      {loss > 0 && (
        <Figure
          title={getMessage(`progressChart.topBar.${kind}LossTitle`)}
          weight={loss}
          weightUnit={weightUnit}
          isLoss
        />
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  block: { flexDirection: 'row', minHeight: metrics.buttonLargeSize },
  // Wide enough for any weight, so that the rule stands still from week to week.
  figure: { minWidth: size(36), alignItems: 'center', paddingHorizontal: size(2) },
  ruled: { borderLeftWidth: 1, borderColor: colors.lightTone },
  loss: { color: colors.brandRed },
});
