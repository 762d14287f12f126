import { type StyleProp, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { unitConversions } from '@/config/unitConversions';
import { getMessage } from '@/messages/catalogue';
import { maskSensitiveView } from '@/platform/sessionRecording';
import { figureStyles as styles } from './figureStyles';

type WeightDisplayProps = {
  /** Kilograms; pounds when `convertWeight` is off. */
  weight: number | string;
  convertWeight?: boolean;
  /** Always both figures, equally large, a missing one as "00". */
  isRegistration?: boolean;
  textStyle?: StyleProp<TextStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  weightUnitStyle?: StyleProp<TextStyle>;
};

/** A weight in stones and pounds. */
export const WeightDisplay = ({
  weight,
  convertWeight = true,
  isRegistration = false,
  textStyle,
  containerStyle,
  weightUnitStyle,
}: WeightDisplayProps) => {
  const [stones, pounds] = unitConversions.poundsToStones(
    convertWeight ? unitConversions.kilogramsToPounds(weight) : weight,
  );
  const hasStones = isRegistration || stones > 0;
  const hasPounds = isRegistration || pounds > 0 || !hasStones;
  const figure = (amount: number) => (isRegistration && amount === 0 ? '00' : String(amount));
  const poundsLabel = getMessage('general.measureUnit.weight.pounds.abbreviation', { WEIGHT: pounds });
  const spoken = [
    hasStones && `${stones} ${getMessage('weighIn.accessibility.stone')}`,
    hasPounds && `${figure(pounds)} ${poundsLabel}`,
  ];

  const part = (amount: number, unit: string, isSmall: boolean) => (
    <>
      <Text allowFontScaling={!hasPounds} style={[isSmall ? styles.small : styles.large, textStyle]}>
        {figure(amount)}
      </Text>
      <Text allowFontScaling={!hasPounds} style={[isSmall ? styles.smallUnit : styles.unit, weightUnitStyle]}>
        {unit}
      </Text>
    </>
  );
  return (
    <View
      ref={maskSensitiveView}
      accessible
      {...(hasPounds && { accessibilityRole: 'spinbutton' })}
      accessibilityLabel={spoken.filter(Boolean).join(' ')}
      style={[styles.row, containerStyle]}
    >
      {hasStones &&
        part(stones, getMessage('general.measureUnit.weight.stone.labelAbbreviation'), isRegistration)}
      {hasPounds && part(pounds, poundsLabel, hasStones)}
    </View>
  );
};
