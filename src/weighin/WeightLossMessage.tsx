import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, Text, type TextStyle, View } from 'react-native';
import type { UnitSystem } from '@/config/unitSystem';
import { getMessage } from '@/messages/catalogue';
import { maskSensitiveView } from '@/platform/sessionRecording';
import { getWeightValue } from '@/ui/numbers/getWeightValue';
import { roundNumberToTwoDecimals } from '@/ui/numbers/rounding';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';

/** The loss in kilograms, negative for a gain; 0 when it is too small to show in the member's unit. */
export const visibleLoss = (loss: number, weightUnit: UnitSystem): number => {
  const rounded = roundNumberToTwoDecimals(loss);
  return getWeightValue({ weight: Math.abs(rounded), weightUnit, numberOnly: true }) === '0' ? 0 : rounded;
};

type WeightLossMessageProps = {
  currentWeight: number;
  previousWeight: number;
  weightUnit: UnitSystem;
  /** Shown alone when nothing has changed. */
  maintainedMessage?: ReactNode;
  textStyle?: StyleProp<TextStyle>;
};

/** How a picked weight compares with the one before. */
export const WeightLossMessage = ({
  currentWeight,
  previousWeight,
  weightUnit,
  maintainedMessage,
  textStyle,
}: WeightLossMessageProps) => {
  const loss = visibleLoss(previousWeight - currentWeight, weightUnit);
  if (loss === 0 && maintainedMessage)
    return <Text style={[styles.block, styles.text, textStyle]}>{maintainedMessage}</Text>;

  const sentence = (useAbbreviation: boolean) =>
    getMessage('weightLossMessage.isWeightConfirmation.sentence', {
      DIFFERENCE:
        loss === 0
          ? getMessage('weightLossMessage.isWeightConfirmation.maintained')
          : getMessage(loss > 0 ? 'weightLossMessage.lost' : 'weightLossMessage.gained', {
              WEIGHT_DIFFERENCE: getWeightValue({ weight: Math.abs(loss), weightUnit, useAbbreviation }),
            }),
    });
  const body = getMessage('weightLossMessage.body');
  return (
    <View
      ref={maskSensitiveView}
      accessible
      accessibilityLabel={`${sentence(false)} ${body}`}
      style={styles.block}
    >
      <Text style={[styles.sentence, textStyle]}>{sentence(true)}</Text>
      <Text style={[styles.text, textStyle]}>{body}</Text>
    </View>
  );
};

const { baseStyle } = appTheme;

const styles = StyleSheet.create({
  block: { marginTop: size(5), marginHorizontal: size(6), gap: size(1) },
  sentence: { ...baseStyle.details, textAlign: 'center' },
  text: { ...baseStyle.primaryOriginal, textAlign: 'center' },
});
