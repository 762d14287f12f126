/*
 * Draws a weight-loss award as a star with the amount and its unit on top. `amountOf` turns the
 * stored kilograms into the award's unit and `getFraction` splits the result; the drawn texts and
 * the spoken label both use those parts. Font scaling is off, because the star doesn't grow with
 * the reader's text size.
 */
import { Image, type ImageStyle, type StyleProp, StyleSheet, Text, View } from 'react-native';
import { marketConfig } from '@/config/marketConfig';
import { unitConversions } from '@/config/unitConversions';
import { UnitSystem } from '@/config/unitSystem';
import { getMessage } from '@/messages/catalogue';
import { appTheme } from '@/ui/theme/appTheme';
import { getAwardColor } from './awardPictures';
import { getFraction } from './getFraction';
import type { WeightLossPart } from './records';

const { baseStyle, colors } = appTheme;

/**
 * These values are also part of the message keys for the unit's label and are spoken as they
 * stand, so changing one affects both.
 */
export const WeightLossAwardUnits = { POUND: 'pounds', STONE: 'stone', KG: 'kilogram' } as const;

/**
 * `weightLoss` is in kilograms whatever the unit. A unit other than imperial, or none, leaves it
 * so; for imperial the market chooses stones or pounds, and 6.35029 becomes 1 stone.
 */
const amountOf = ({ weightLoss = 0, unitOfMeasure }: WeightLossPart) => {
  const { POUND, STONE, KG } = WeightLossAwardUnits;
  if (unitOfMeasure !== UnitSystem.IMPERIAL) return { amount: weightLoss, unit: KG };
  return marketConfig.imperialWeightUseStones
    ? { amount: unitConversions.kilogramsToStones(weightLoss), unit: STONE }
    : { amount: unitConversions.kilogramsToPounds(weightLoss), unit: POUND };
};

type Props = { award: WeightLossPart; size?: number; style?: StyleProp<ImageStyle>; isNextAward?: boolean };

/** A star that says how much was lost, in the unit that it was earned in. */
export const WeightLossAward = ({ award, size = 100, style, isNextAward }: Props) => {
  const { amount, unit } = amountOf(award);
  // Rounds to halves: 2.99 kg gives 3 with an empty glyph, 4.25 kg gives 4 and "½".
  const [whole, glyph] = getFraction(amount, 2);
  const square = { width: size, height: size };
  // The text measures below are meant for a star of 100; at 90 the large font is 28 × 0.9 = 25.2.
  const k = size / 100;
  const large = { fontSize: 28 * k, lineHeight: 32 * k };
  const small = { fontSize: 20 * k, lineHeight: 24 * k };
  // The longest word would reach over the star's edge.
  const unitSize = unit === WeightLossAwardUnits.KG ? 13 : 16;
  // A whole part of 0 is left out, so that half a stone is read as "½ stone" and not "0 and ½
  // stone". The parts left empty can leave double spaces in the sentence.
  const label = getMessage('awardsPreview.accessibility.component', {
    ISNEXT: getMessage(`awardsPreview.accessibility.${isNextAward ? 'workingTowards' : 'awardForReaching'}`),
    WEIGHT: whole > 0 ? whole : '',
    AND: whole > 0 && glyph ? getMessage('awardsPreview.accessibility.and') : '',
    HALF: glyph,
    UNIT: unit,
  });
  // White can't be read on the faint star of an award still to come.
  const ink = { color: isNextAward ? colors.primaryDark : colors.primaryLight };

  // The star is positioned absolutely and comes first, so the texts lie over it. `style` and the
  // faintness go to the image alone and leave the texts at full strength.
  return (
    <View accessible accessibilityRole="image" accessibilityLabel={label} style={[square, styles.centred]}>
      <Image
        source={getAwardColor(award, 'images')}
        style={[styles.star, square, isNextAward && styles.faint, style]}
      />
      <View style={[styles.amount, { top: 4 * k }]}>
        {whole > 0 && (
          <Text allowFontScaling={false} style={[baseStyle.detailTitle, large, ink]}>
            {whole}
          </Text>
        )}
        {glyph !== '' && (
          <Text allowFontScaling={false} style={[baseStyle.detailTitle, whole > 0 ? small : large, ink]}>
            {glyph}
          </Text>
        )}
      </View>
      <Text
        allowFontScaling={false}
        style={[
          styles.unit,
          ink,
          { fontSize: unitSize * k, lineHeight: 16 * k, paddingVertical: 4 * k, bottom: 16 * k },
        ]}
      >
        {getMessage(`general.measureUnit.weight.${unit}.weightLossAwardsLabel`)}
      </Text>
    </View>
  );
};

const styles = StyleSheet.create({
  centred: { alignItems: 'center', justifyContent: 'center' },
  star: { position: 'absolute' },
  faint: { opacity: 0.2 },
  amount: { flexDirection: 'row', alignItems: 'center' },
  unit: {
    ...baseStyle.loudNormal,
    position: 'absolute',
    left: 0,
    right: 0,
    marginVertical: 0,
    textAlign: 'center',
  },
});
