/*
 * Draws a row of round symbols in the lower right corner of the parent, and a bubble with a
 * symbol's name while a finger rests on it. Pressing in stores the symbol, letting go clears it,
 * and the bubble works out its place from how many symbols lie to the right of the held one. The
 * sizes at the top feed both that sum and the styles, so they must change together.
 */
import { useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { getMessage, type PlainMessageKey } from '@/messages/catalogue';
import { Icon } from '@/ui/icons/Icon';
import { type IconName, iconNames } from '@/ui/icons/iconNames';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';

const { baseStyle, colors } = appTheme;

const nutritionMetrics = {
  ICON_SIZE: 18,
  NUTRITION_ICON_SIZE: 40,
  INITIAL_PADDING: 10,
  NUTRITION_ICON_PADDING: 5,
};
const { ICON_SIZE, NUTRITION_ICON_SIZE, INITIAL_PADDING, NUTRITION_ICON_PADDING } = nutritionMetrics;
const ARROW_SIZE = 10;

/**
 * The key is built at run time, so the cast is needed to satisfy the types; the compiler won't
 * notice a symbol that has no message.
 */
const nameOf = (symbol: IconName) => getMessage(`nutritionSymbols.${symbol}` as PlainMessageKey);

const Bubble = ({ symbol, toItsRight }: { symbol: IconName; toItsRight: number }) => {
  // The distance of the arrow's right edge from the right. For the last symbol it is 0 * 45 + 10 +
  // 20 = 30, so an arrow 10 wide spans 30 to 40, around the symbol's middle at 10 + 5 + 20 = 35.
  // One symbol further left gives 75. The bubble starts 10 nearer the edge and grows to the left.
  const right =
    toItsRight * (NUTRITION_ICON_SIZE + NUTRITION_ICON_PADDING) + INITIAL_PADDING + NUTRITION_ICON_SIZE / 2;
  return (
    <>
      <Icon
        name={iconNames.BLOCK_ARROW}
        size={ARROW_SIZE}
        color={colors.brandRed}
        style={[styles.arrow, { right }]}
      />
      <View style={[styles.bubble, { right: right - ARROW_SIZE }]}>
        <Text style={styles.name}>{nameOf(symbol)}</Text>
      </View>
    </>
  );
};

/** Lies over a picture; each symbol tells its name while it is held. */
export const NutritionSymbols = ({ symbols }: { symbols: IconName[] }) => {
  // Holds one symbol, so a second press replaces the first. The symbols must be unique: they serve
  // as keys, and indexOf would place the bubble of a repeated one at its first position.
  const [held, setHeld] = useState<IconName>();
  return (
    <>
      <View style={styles.row}>
        {symbols.map((symbol) => (
          <Pressable
            key={symbol}
            accessibilityRole="image"
            accessibilityLabel={nameOf(symbol)}
            hitSlop={2}
            onPressIn={() => setHeld(symbol)}
            onPressOut={() => setHeld(undefined)}
            style={styles.symbol}
          >
            <Icon name={symbol} size={ICON_SIZE} color={colors.white} />
          </Pressable>
        ))}
      </View>
      {held && <Bubble symbol={held} toItsRight={symbols.length - 1 - symbols.indexOf(held)} />}
    </>
  );
};

/**
 * The row, arrow and bubble are placed absolutely against the component's parent, since it returns
 * a fragment. Wrapping them in a view of their own would change what the offsets are measured
 * from.
 */
const styles = StyleSheet.create({
  row: { position: 'absolute', right: INITIAL_PADDING, bottom: INITIAL_PADDING, flexDirection: 'row' },
  symbol: {
    width: NUTRITION_ICON_SIZE,
    height: NUTRITION_ICON_SIZE,
    borderRadius: NUTRITION_ICON_SIZE / 2,
    marginRight: NUTRITION_ICON_PADDING,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.overlayDark,
  },
  arrow: { position: 'absolute', bottom: size(14) + 1 },
  bubble: {
    position: 'absolute',
    bottom: size(15) + ARROW_SIZE / 2,
    paddingHorizontal: size(3),
    paddingVertical: size(1),
    borderRadius: size(4),
    backgroundColor: colors.brandRed,
  },
  name: { ...baseStyle.primaryFootnote, color: colors.white },
});
