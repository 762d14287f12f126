import { Image, StyleSheet, Text, View } from 'react-native';
import { RelatedEntityKind } from '@/common/interactions/interactionKinds';
import { TileBookmark } from '@/common/tiles/TileBookmark';
import { getMessage } from '@/messages/catalogue';
import { TileCarouselCards } from '@/ui/carousel/TileCarouselCards';
import { TileImage } from '@/ui/pictures/TileImage';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';
import { useMetrics } from '@/ui/theme/useMetrics';
import { type Pictures, pictureAt } from '../introPages';
import { byDevice, centred } from '../introStyles';
import type { CarouselText, Dish, Tip } from './dietMealCards';
import type { RecipeData } from './getRecipeContentId';

const { baseStyle, colors, images, metrics } = appTheme;

export const DISH_HEIGHT = metrics.screenHeight < metrics.iPhoneSEHeight ? size(125) : size(160);
const TICK = byDevice(size(6), size(7));

const textOf = (text: CarouselText) => getMessage(`vittara.carousel.${text}`);

const CardDetail = ({ tip: [food, way] }: { tip: Tip }) => (
  <View style={styles.tip}>
    <Image aria-hidden source={images.tick} resizeMode="contain" style={styles.tick} />
    <Text style={styles.food}>
      {textOf(food)}
      {way && <Text style={styles.way}>{textOf(way)}</Text>}
    </Text>
  </View>
);

type CarouselDetailProps = { data: Dish; content: Pictures; recipeData: RecipeData[] };

export const CarouselDetail = ({ data, content, recipeData }: CarouselDetailProps) => {
  const { screenWidth } = useMetrics();
  const match = recipeData.find(({ slug }) => slug === data.slug);
  const title = match?.title || textOf(data.title);
  const picture = pictureAt(content, data.backgroundImage);
  return (
    <View style={styles.dish}>
      {!!picture && (
        <View style={StyleSheet.absoluteFill}>
          <TileImage
            image={picture}
            width={screenWidth}
            height={DISH_HEIGHT}
            accessible={false}
            maskImage={false}
          />
        </View>
      )}
      <Text accessibilityRole="header" style={styles.name}>
        {title}
      </Text>
      {match?.recipeContentId !== undefined && (
        <View style={styles.bookmark}>
          <TileBookmark
            id={match.recipeContentId}
            kind={RelatedEntityKind.RECIPE}
            title={title}
            spokenTitle={title}
          />
        </View>
      )}
      <TileCarouselCards
        cardData={data.cardContent.map((tip) => <CardDetail key={tip[0]} tip={tip} />)}
        marginLeft={-10}
        cardRowHeightWrap
        cardStyle={styles.card}
      />
    </View>
  );
};

const lettering = { fontSize: byDevice(16, 18), lineHeight: size(6) };

const styles = StyleSheet.create({
  dish: {
    height: DISH_HEIGHT,
    justifyContent: 'space-between',
    paddingVertical: size(6),
    overflow: 'hidden',
    backgroundColor: colors.warmTone,
  },
  name: {
    ...baseStyle.primaryHeaderTiempos,
    ...centred([24, 32], [32, 40]),
    marginHorizontal: byDevice(size(16), size(18)),
  },
  bookmark: {
    position: 'absolute',
    top: size(6),
    right: size(4),
    minWidth: size(11),
    minHeight: size(11),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: size(4),
    backgroundColor: colors.primaryLight,
  },
  card: { flexGrow: 1, height: 'auto', alignItems: 'stretch', justifyContent: 'flex-start' },
  tip: { flexDirection: 'row', gap: size(3), padding: size(5) },
  tick: { width: TICK, height: TICK },
  food: { ...baseStyle.formalOriginalClassic, ...lettering, flex: 1 },
  way: { ...baseStyle.primaryHeaderTiemposSemiBold, ...lettering },
});
