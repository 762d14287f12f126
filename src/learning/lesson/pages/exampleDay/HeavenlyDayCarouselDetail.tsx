/*
 * Draws one meal of the example day: its picture behind, then a title, a bookmark if a recipe was
 * found, and a row of cards with the meal's tips. The slug ties the meal to the loaded recipes,
 * and that one lookup decides both the title and the bookmark.
 */
import { Image, StyleSheet, Text, View } from 'react-native';
import { BookmarkInteraction } from '@/common/interactions/BookmarkInteraction';
import { ConnectedInteractionToggle } from '@/common/interactions/ConnectedInteractionToggle';
import { InteractionType, RelatedEntityKind } from '@/common/interactions/interactionKinds';
import { getMessage, type MessageKey } from '@/messages/catalogue';
import { TileCarouselCards } from '@/ui/carousel/TileCarouselCards';
import { appTheme } from '@/ui/theme/appTheme';
import { circle } from '@/ui/theme/circle';
import { size } from '@/ui/theme/size';
import type { RecipeData } from '../../../vittaraIntro/meals/getRecipeContentId';
import { PagePicture } from '../../parts/PagePicture';
import type { Meal } from './heavenlyDayMeals';

const { baseStyle, colors, images, metrics } = appTheme;

/**
 * The second message is nested in the first one's Text, so it runs on in the same paragraph in its
 * own style. No space is put between the two here.
 */
const HeavenlyDayCardDetail = ({
  localeId1,
  localeId2,
}: {
  localeId1: MessageKey;
  localeId2?: MessageKey;
}) => (
  <View style={styles.tip}>
    <Image aria-hidden source={images.tick} resizeMode="contain" style={styles.tick} />
    <Text style={styles.food}>
      {getMessage(localeId1)}
      {localeId2 && <Text style={styles.how}>{getMessage(localeId2)}</Text>}
    </Text>
  </View>
);

type Props = { data: Meal; image: { src?: string } | undefined; recipeData: RecipeData[] };

export const HeavenlyDayCarouselDetail = ({ data, image, recipeData }: Props) => {
  // Undefined when no loaded recipe has this slug. The meal is still shown then, with its title
  // from the messages and without a bookmark.
  const recipe = recipeData.find(({ slug }) => slug === data.slug);
  // With `||`, an empty recipe title falls back to the message as well, not only a missing one.
  const title = recipe?.title || getMessage(data.title);
  // A recipe whose content id is undefined keeps its bookmark, but disabled and with "0" as its
  // target. The cards are keyed by their first message, so no two tips of a meal may begin with
  // the same one.
  return (
    <View style={styles.meal}>
      <PagePicture image={image} />
      <Text style={styles.title}>{title}</Text>
      {recipe && (
        <View style={styles.bookmark}>
          <ConnectedInteractionToggle
            component={BookmarkInteraction}
            interactionType={InteractionType.BOOKMARK}
            targetId={String(recipe.recipeContentId ?? 0)}
            targetType={RelatedEntityKind.RECIPE}
            disabled={recipe.recipeContentId === undefined}
            accessibilityTitle={title}
            useAccessibilityTitle
            useReachable
          />
        </View>
      )}
      <TileCarouselCards
        cardData={data.cardContent.map(([first, second]) => (
          <HeavenlyDayCardDetail key={first} localeId1={first} localeId2={second} />
        ))}
        cardRowHeightWrap
        marginLeft={0}
        leftPadding={size(2)}
        cardStyle={styles.card}
        containerStyle={styles.cards}
      />
    </View>
  );
};

/**
 * Both parts of a tip use this size, so they match within the line: `size(4)` on a compact device,
 * two points more elsewhere.
 */
const tipSize = size(4) + (metrics.isCompactDevice ? 0 : 2);

/**
 * The `auto` top margin of `cards` pushes them to the foot of the meal's minimum height. The
 * bookmark is placed absolutely, so it moves neither title nor cards.
 */
const styles = StyleSheet.create({
  meal: { minHeight: metrics.screenHeight < metrics.iPhoneSEHeight ? 500 : 640, overflow: 'hidden' },
  title: {
    ...baseStyle.primaryHeaderTiempos,
    ...(metrics.isCompactDevice && { fontSize: size(5), lineHeight: size(6) }),
    textAlign: 'center',
    marginTop: size(8),
    marginHorizontal: size(metrics.isCompactDevice ? 16 : 18),
  },
  bookmark: {
    ...circle(size(9)),
    position: 'absolute',
    top: size(8),
    right: size(6),
    backgroundColor: colors.white,
  },
  cards: { marginTop: 'auto', marginBottom: size(14) },
  card: { height: 'auto', minHeight: size(26), padding: size(4) },
  tip: { flexDirection: 'row', alignSelf: 'stretch', alignItems: 'center', gap: size(3) },
  tick: { width: size(6), height: size(6) },
  food: { ...baseStyle.formalOriginalClassic, fontSize: tipSize, flex: 1 },
  how: { ...baseStyle.primaryHeaderTiemposSemiBold, fontSize: tipSize, lineHeight: size(6) },
});
