import { Image, type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { marketConfig } from '@/config/marketConfig';
import { UnitSystem } from '@/config/unitSystem';
import { getMessage } from '@/messages/catalogue';
import { maskSensitiveView } from '@/platform/sessionRecording';
import { getWeightValue } from '@/ui/numbers/getWeightValue';
import { appTheme } from '@/ui/theme/appTheme';
import { figureStyles, useFigureRoom } from './figureStyles';
import { WeightDisplay } from './WeightDisplay';
import { spokenUnit } from './weightPickerData';

const { images } = appTheme;

type WeightIndicatorProps = { weight: number; unit: UnitSystem; style?: StyleProp<ViewStyle> };

const PlainWeight = ({ weight, unit }: WeightIndicatorProps) => {
  const figure = getWeightValue({ weight, weightUnit: unit, numberOnly: true });
  const name = unit === UnitSystem.METRIC ? 'kilogram' : 'pounds';
  return (
    <View
      ref={maskSensitiveView}
      accessible
      accessibilityLabel={`${figure} ${spokenUnit(unit)}`}
      style={styles.plain}
    >
      <Text numberOfLines={1} maxFontSizeMultiplier={1} style={figureStyles.large}>
        {figure}
      </Text>
      <Text maxFontSizeMultiplier={1} style={figureStyles.unit}>
        {getMessage(`general.measureUnit.weight.${name}.abbreviation`, { WEIGHT: null })}
      </Text>
    </View>
  );
};

/** The badge with the member's weight. */
export const WeightIndicator = ({ weight, unit, style }: WeightIndicatorProps) => {
  const width = useFigureRoom() / 2.5;
  const box = { width, height: width / 1.5 };
  return (
    <View style={[styles.badge, box, style]}>
      <Image source={images.weighIndicator} resizeMode="contain" aria-hidden style={[styles.picture, box]} />
      {unit === UnitSystem.IMPERIAL && marketConfig.imperialWeightUseStones ? (
        <WeightDisplay weight={weight} />
      ) : (
        <PlainWeight weight={weight} unit={unit} />
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  badge: { alignSelf: 'center', alignItems: 'center', justifyContent: 'center' },
  picture: { position: 'absolute' },
  plain: { alignItems: 'center' },
});
