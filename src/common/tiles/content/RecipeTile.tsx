/*
 * Draws a recipe as a tile with picture, logo, title and a line of facts, or a skeleton while the
 * record has no image. A tap anywhere on the body opens the page, but screen readers meet two
 * groups inside it: the name, spoken through `spokenName`, and the facts. The bookmark goes to
 * `TileFrame` separately and stands outside the pressable body.
 */
import { Pressable, Text, View } from 'react-native';
import { zetsToLocale } from '@/common/diary/indicators/zetsToLocale';
import { RelatedEntityKind } from '@/common/interactions/interactionKinds';
import { convertRecipeFlagsToIconClass } from '@/common/search/convertRecipeFlagsToIconClass';
import { getMessage } from '@/messages/catalogue';
import { Icon } from '@/ui/icons/Icon';
import { iconNames } from '@/ui/icons/iconNames';
import { columnStyle } from '@/ui/lists/columnStyle';
import { TileImage } from '@/ui/pictures/TileImage';
import { TrendingSkeleton } from '@/ui/skeletons/TrendingSkeleton';
import { colors } from '@/ui/theme/colors';
import { useMetrics } from '@/ui/theme/useMetrics';
import type { TiledRecipe } from '../contentTileTypes';
import { TileBookmark } from '../TileBookmark';
import { TileFrame, type TileProps, TileTitle, tileStyles } from '../TileFrame';
import { GlycaraLogo } from './GlycaraLogo';

/**
 * The logo is hidden from screen readers, so its text is added here. It is joined on directly: any
 * space before it has to come from the messages.
 */
const spokenName = ({ title = '', isGlycara }: TiledRecipe) =>
  getMessage('RecipeSearch.tileContainer', {
    NAME: getMessage('RecipeSearch.titleAccessibility', { TITLE: title }),
    ITEM: getMessage('RecipeSearch.tileAccessibility'),
  }) + (isGlycara ? getMessage('RecipeSearch.glycaraLogoAccessibility') : '');

/**
 * `index` falls back to 0 because the skeleton passes it to `columnStyle` itself, without a
 * `TileFrame` around it.
 */
export const RecipeTile = ({ data, index = 0, trending, goToPage, testID }: TileProps<TiledRecipe>) => {
  const { recipeTileImageSize } = useMetrics();
  const { id, title, image, zets, characteristics, isGlycara } = data;
  // Asks for the image record, not its `src`: a recipe with an image record but no address still
  // gets a full tile. Trending skeletons go without the column style.
  if (!image) {
    return (
      <View style={!trending && columnStyle(index)}>
        <TrendingSkeleton />
      </View>
    );
  }

  // The `Pressable` has `accessible={false}` because an accessible parent would merge the name and
  // the facts into one element. `zets` is tested by type, so that 0 is shown as a value and a
  // missing one leaves the text empty.
  return (
    <TileFrame
      index={index}
      trending={trending}
      bookmark={<TileBookmark id={id} kind={RelatedEntityKind.RECIPE} title={title} spokenTitle={title} />}
    >
      <Pressable
        accessible={false}
        accessibilityRole="button"
        testID={testID}
        onPress={() => goToPage()}
        style={tileStyles.body}
      >
        <View accessible accessibilityLabel={spokenName(data)}>
          <TileImage
            image={image.src}
            width={recipeTileImageSize}
            height={recipeTileImageSize}
            accessible={false}
          />
          <GlycaraLogo isGlycaraRecipe={isGlycara} />
          <TileTitle title={title} />
        </View>
        <View accessible style={tileStyles.facts}>
          <Text style={tileStyles.fact}>
            {typeof zets === 'number' && getMessage('general.zets.shortLabel', zetsToLocale(zets))}
          </Text>
          {convertRecipeFlagsToIconClass(characteristics).includes(iconNames.PX) && (
            <View accessible accessibilityRole="image" accessibilityLabel={getMessage('RecipeSearch.px')}>
              <Icon name={iconNames.PX} color={colors.brandRed} />
            </View>
          )}
        </View>
      </Pressable>
    </TileFrame>
  );
};
