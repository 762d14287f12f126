/*
 * Draws a logo as vector art in the top right corner of its parent, or nothing unless
 * `isGlycaraRecipe` is set. It is hidden from screen readers, so the surroundings have to speak of
 * it, as `RecipeTile` does in its label.
 */
import { View } from 'react-native';
import { Path, Rect, Svg, Text } from 'react-native-svg';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';
import { useMetrics } from '@/ui/theme/useMetrics';

const { colors, fonts } = appTheme;

const ARTWORK = { width: 585.4072, height: 157.131 };

/**
 * The height follows from the artwork's proportions: a width of 120 gives 120 * 157.131 /
 * 585.4072, about 32.2.
 */
const place = (inset: number, width: number) =>
  ({
    position: 'absolute',
    zIndex: 1,
    top: inset,
    right: inset,
    width,
    height: (width * ARTWORK.height) / ARTWORK.width,
  }) as const;

/** The partner charity's mark, over the top right corner of a recipe's picture. */
export const GlycaraLogo = ({
  isGlycaraRecipe,
  isLargeLogo,
}: {
  isGlycaraRecipe?: boolean;
  isLargeLogo?: boolean;
}) => {
  const { recipeTileImageSize, screenWidth } = useMetrics();
  if (!isGlycaraRecipe) return null;
  // Taking the inset off the half width keeps the logo within the right half of the tile's picture
  // or the screen. The large one is also capped at `size(30)`.
  const corner = isLargeLogo
    ? place(size(4), Math.min(size(30), screenWidth / 2 - size(4)))
    : place(size(3), recipeTileImageSize / 2 - size(3));
  return (
    <View aria-hidden style={corner}>
      <Svg width="100%" height="100%" viewBox={`0 0 ${ARTWORK.width} ${ARTWORK.height}`}>
        <Rect {...ARTWORK} rx={20} fill={colors.white} />
        <Path d="M82 22c24 30 42 51 42 73a42 42 0 0 1-84 0c0-22 18-43 42-73z" fill={colors.blue500} />
        <Path d="M82 120c-18-16-14-40 18-46 6 24-2 40-18 46z" fill={colors.white} />
        <Text x={150} y={113} fontSize={112} fontFamily={fonts.SANS_SERIF_BOLD} fill={colors.blue600}>
          Glycara
        </Text>
      </Svg>
    </View>
  );
};
