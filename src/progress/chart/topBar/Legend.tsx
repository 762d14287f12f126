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

type Props = FlagWeights & {
  weightUnit: UnitSystem;
  isUpright: boolean;
  isOpen: boolean;
  onToggle: () => void;
};

/** A button that grows into the key to the graph's flags. An upright bar has no room beside it, so there it drops down. */
export const Legend = ({
  initialWeight,
  deklaWeight,
  targetWeight,
  weightUnit,
  isUpright,
  isOpen,
  onToggle,
}: Props) => {
  const entries = [
    { id: 'startWeight', weight: initialWeight, ...flagLooks.initialWeight },
    { id: 'deklaWeight', weight: deklaWeight, ...flagLooks.dekla },
    { id: 'targetWeight', weight: targetWeight, ...flagLooks.target },
  ] as const;

  return (
    <View style={[styles.pill, isOpen && !isUpright && styles.open]}>
      <RoundButton
        icon={iconNames.INFORMATION}
        isRepeatable
        accessibilityLabel={getMessage('progressChart.accessibility.legend')}
        accessibilityState={{ expanded: isOpen }}
        onPress={onToggle}
      />
      {isOpen && (
        <View ref={maskSensitiveView} collapsable={false} style={isUpright ? styles.card : styles.key}>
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
  pill: {
    flexDirection: 'row',
    flex: 1,
    pointerEvents: 'box-none',
    borderRadius: metrics.buttonLargeSize / 2,
  },
  open: { ...cardShadow, backgroundColor: colors.primaryLight },
  key: {
    flex: 1,
    justifyContent: 'space-evenly',
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignContent: 'center',
    columnGap: size(4),
    paddingVertical: size(1),
    paddingHorizontal: size(4),
  },
  card: {
    ...cardShadow,
    position: 'absolute',
    top: metrics.buttonLargeSize + size(2),
    width: size(50),
    gap: size(1),
    padding: size(3),
    borderRadius: size(3),
    backgroundColor: colors.primaryLight,
  },
  entry: { flexDirection: 'row', alignItems: 'center', gap: size(1) },
});
