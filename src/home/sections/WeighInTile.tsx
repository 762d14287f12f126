import { StyleSheet, Text, View } from 'react-native';
import type { UnitSystem } from '@/config/unitSystem';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { maskSensitiveView } from '@/platform/sessionRecording';
import { TextButton } from '@/ui/buttons/TextButton';
import { getWeightValue } from '@/ui/numbers/getWeightValue';
import { testIds } from '@/ui/testIds';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';
import { homeCard } from './homeCard';

const { baseStyle, colors } = appTheme;

type WeighInTileProps = {
  label: string;
  isAllowed: boolean;
  /** What the member means to lose this week. */
  targetWeight: number | null;
  weightUnit?: UnitSystem;
  onPress: () => void;
};

const onOneLine = (text: string) => text.replaceAll(' ', '\u00a0');

export const WeighInTile = ({ label, isAllowed, targetWeight, weightUnit, onPress }: WeighInTileProps) => {
  const { getMessage } = useLocaleAndNavigation();
  const title = getMessage('appHome.weighIn.lossTitle');
  const weight = (useAbbreviation: boolean) =>
    getWeightValue({ weight: targetWeight, weightUnit, getMessage, useAbbreviation });
  return (
    <View style={styles.tile}>
      {!!targetWeight && (
        <Text
          ref={maskSensitiveView}
          accessibilityRole="text"
          accessibilityLabel={`${title} ${weight(false)}`}
          style={styles.commitment}
        >
          {title} <Text style={styles.weight}>{onOneLine(weight(true))}</Text>
        </Text>
      )}
      <TextButton
        type="primary"
        text={label}
        accessibilityLabel={label || getMessage('appHome.weighIn.start')}
        testID={testIds.WEIGH_IN_BUTTON}
        disabled={!isAllowed}
        useReachable
        onPress={onPress}
        backgroundStyle={styles.face}
        backgroundDisabledStyle={styles.restingFace}
        textStyle={styles.label}
        textDisabledStyle={styles.restingLabel}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  tile: { ...homeCard, gap: size(4) },
  commitment: { ...baseStyle.secondaryHeaderTiemposMedium, marginTop: size(1), textAlign: 'center' },
  weight: { color: colors.brandRed },
  face: { paddingHorizontal: size(3) },
  label: { textAlign: 'center' },
  // It names the next weigh-in day, so it has to stay readable.
  restingFace: { backgroundColor: colors.warmTone },
  restingLabel: { color: colors.primaryDark, opacity: 1 },
});
