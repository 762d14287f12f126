import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import type { UnitSystem } from '@/config/unitSystem';
import { getMessage } from '@/messages/catalogue';
import { maskSensitiveView } from '@/platform/sessionRecording';
import { Icon } from '@/ui/icons/Icon';
import { iconNames } from '@/ui/icons/iconNames';
import { getWeightValue } from '@/ui/numbers/getWeightValue';
import { appTheme } from '@/ui/theme/appTheme';
import { cardShadow } from '@/ui/theme/cardShadow';
import { size } from '@/ui/theme/size';
import { FLAG_SIZE, flagLooks } from '../flagLooks';
import type { FlagWeights } from '../geometry';
import { RoundButton } from './RoundButton';

const { baseStyle, colors, metrics } = appTheme;

/** A button that grows into the key to the graph's flags. */
export const Legend = ({
  initialWeight,
  deklaWeight,
  targetWeight,
  weightUnit,
}: FlagWeights & { weightUnit: UnitSystem }) => {
  const [isOpen, setIsOpen] = useState(false);
  const entries = [
    { id: 'startWeight', weight: initialWeight, ...flagLooks.initialWeight },
    { id: 'deklaWeight', weight: deklaWeight, ...flagLooks.dekla },
    { id: 'targetWeight', weight: targetWeight, ...flagLooks.target },
  ] as const;

  return (
    <View style={[styles.pill, isOpen && styles.open]}>
      <RoundButton
        icon={iconNames.INFORMATION}
        isRepeatable
        accessibilityLabel={getMessage('progressChart.accessibility.legend')}
        accessibilityState={{ expanded: isOpen }}
        onPress={() => setIsOpen(!isOpen)}
      />
      {isOpen && (
        <View ref={maskSensitiveView} collapsable={false} style={styles.key}>
          {entries
            .filter(({ weight }) => weight)
            .map(({ id, weight, name, color }) => (
              <View key={id} style={styles.entry}>
                <Icon name={name} color={color} size={FLAG_SIZE} />
                <Text maxFontSizeMultiplier={1.2} style={[baseStyle.formalLight, { color }]}>
                  {getMessage(`progressChart.legend.${id}`, {
                    START_WEIGHT: getWeightValue({ weight, weightUnit }),
                  })}
                </Text>
              </View>
            ))}
        </View>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  pill: { flexDirection: 'row', flexShrink: 1, borderRadius: metrics.buttonLargeSize / 2 },
  open: { ...cardShadow, backgroundColor: colors.primaryLight },
  key: {
    flexShrink: 1,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignContent: 'center',
    columnGap: size(4),
    paddingVertical: size(1),
    paddingHorizontal: size(4),
  },
  entry: { flexDirection: 'row', alignItems: 'center', gap: size(1) },
});
