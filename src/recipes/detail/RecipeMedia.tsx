/*
 * Chooses between a playable video and a still photo for a recipe, and lays the nutrition symbols
 * over either. The symbols are derived once from the recipe's characteristics and used both for
 * the overlay and for the text that screen readers get.
 */
import { View } from 'react-native';
import { convertRecipeFlagsToIconClass } from '@/common/search/convertRecipeFlagsToIconClass';
import type { Recipe } from '@/common/search/records';
import { GlycaraLogo } from '@/common/tiles/content/GlycaraLogo';
import { VideoBlock } from '@/common/tiles/video/VideoBlock';
import { getMessage } from '@/messages/catalogue';
import { colors } from '@/ui/theme/colors';
import { NutritionSymbols } from './NutritionSymbols';
import { ResponsiveImage } from './ResponsiveImage';

/** The recipe's video or photo, with its symbols on it. */
export const RecipeMedia = ({ recipe, isGlycaraRecipe }: { recipe: Recipe; isGlycaraRecipe: boolean }) => {
  const { image, characteristics, privateVideoId } = recipe;
  const symbols = convertRecipeFlagsToIconClass(characteristics);
  // Both branches need the image, as the photo or as the video's thumbnail, so without a source
  // nothing is drawn.
  if (!image?.src) return null;

  // With no symbols the join gives an empty string, and the general wording for a recipe image
  // takes its place.
  const symbolText = getMessage('recipeDetail.recipeSymbol', {
    SYMBOL: symbols.join() || getMessage('recipeDetail.recipeImage'),
  });
  // Ends in a comma and a space because it is put straight in front of the symbol text.
  const partnership = isGlycaraRecipe ? `${getMessage('recipeDetail.glycaraRecipeAccessibility')}, ` : '';
  // In the photo branch the symbols stand outside the accessible view: inside it they would be
  // merged into its single label and could not be reached one by one.
  return privateVideoId ? (
    <VideoBlock
      video={{ videoId: privateVideoId }}
      videoThumbnail={image}
      playerIconColor={colors.brandRed}
      accessibilityLabel={getMessage('recipeDetail.recipeVideo', { SYMBOL: symbols.join() })}
      accessibilityHint={getMessage('recipeDetail.startVideo')}
    >
      <NutritionSymbols symbols={symbols} />
    </VideoBlock>
  ) : (
    <View>
      <View accessible accessibilityRole="image" accessibilityLabel={partnership + symbolText}>
        <ResponsiveImage image={image.src} />
        <GlycaraLogo isGlycaraRecipe={isGlycaraRecipe} isLargeLogo />
      </View>
      <NutritionSymbols symbols={symbols} />
    </View>
  );
};
