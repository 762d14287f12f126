import { StyleSheet, Text, View } from 'react-native';
import { UnitSystem } from '@/config/unitSystem';
import { getMessage } from '@/messages/catalogue';
import { maskSensitiveView } from '@/platform/sessionRecording';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';
import type { Geometry } from '../geometry';
import { lineXPadding, pointRadius, yLabelHeight } from '../measures';

const { baseStyle, colors } = appTheme;

type Unit = { weightUnit: UnitSystem; useStones: boolean };

const short = (unit: 'kilogram' | 'pounds' | 'stone') =>
  getMessage(`general.measureUnit.weight.${unit}.abbreviation`, { WEIGHT: null });

/** Between whole stones or kilograms, only the pounds or the tenths. */
export const getFormattedLabel = (label: string) => label.slice(label.indexOf('.') + 1);

export const UnitLabel = ({ weightUnit, useStones }: Unit) => {
  const imperial = useStones ? `${short('stone')} ${short('pounds')}` : short('pounds');
  const unit = weightUnit === UnitSystem.IMPERIAL ? imperial : short('kilogram');
  return (
    <Text aria-hidden maxFontSizeMultiplier={1.2} style={styles.unit}>
      {`${getMessage('progressChart.axis.weight')} (${unit})`}
    </Text>
  );
};

export const AxisY = ({ yLabels, weightUnit, useStones }: Unit & Pick<Geometry, 'yLabels'>) => {
  const stone = weightUnit === UnitSystem.IMPERIAL && useStones ? short('stone') : '';
  return (
    <View ref={maskSensitiveView} collapsable={false} style={styles.axis}>
      {yLabels.map(({ label, key }) => {
        const isWhole = !label.includes('.');
        return (
          <Text key={key} allowFontScaling={false} style={[styles.label, !isWhole && styles.between]}>
            {isWhole ? `${label}${stone}` : getFormattedLabel(label)}
          </Text>
        );
      })}
    </View>
  );
};

const styles = StyleSheet.create({
  unit: { ...baseStyle.formalLight, position: 'absolute', top: size(1), left: 0 },
  // The middles of the first and the last label lie on their lines.
  axis: {
    width: lineXPadding,
    marginVertical: pointRadius - yLabelHeight / 2,
    paddingRight: size(3),
    justifyContent: 'space-between',
  },
  label: { ...baseStyle.formalLight, textAlign: 'right' },
  between: { color: colors.darkTone },
});
