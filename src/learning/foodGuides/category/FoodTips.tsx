/*
 * Lays out the tips as a carousel of cards, each with a title and rich text, edged in the colour
 * that the caller gives.
 */
import { StyleSheet, Text, View } from 'react-native';
import { TileCarouselCards } from '@/ui/carousel/TileCarouselCards';
import { RichText } from '@/ui/richText/RichText';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';
import { useMetrics } from '@/ui/theme/useMetrics';
import type { FoodTip } from '../records';

const { baseStyle, colors } = appTheme;

const FoodTipCard = ({ content }: { content: FoodTip }) => (
  <View style={styles.tip}>
    <Text style={styles.title}>{content.title}</Text>
    <RichText text={content.description} />
  </View>
);

/**
 * The title is the key, so two tips in one list must not share it. On a screen 390 wide a lone
 * card is 390 / 1.1, about 355, and nearly fills it; one of several is 390 / 1.4, about 279, which
 * leaves room for part of the next.
 */
export const FoodTips = ({ tips, borderColor }: { tips: FoodTip[]; borderColor: string }) => {
  const { screenWidth } = useMetrics();
  return (
    <TileCarouselCards
      cardData={tips.map((tip) => <FoodTipCard key={tip.title} content={tip} />)}
      // With the card's own margin, the first lines up with the text above.
      marginLeft={-10}
      cardWidth={screenWidth / 1.3}
      shadow={false}
      cardRowHeightWrap
      containerStyle={styles.row}
      cardStyle={[styles.card, { borderColor, width: screenWidth / (tips.length === 1 ? 1.1 : 1.4) }]}
    />
  );
};

/**
 * A card's width and border colour are missing here because they depend on the screen, the number
 * of tips and the props.
 */
const styles = StyleSheet.create({
  row: { marginBottom: size(8), overflow: 'hidden' },
  card: {
    flexGrow: 1,
    height: 'auto',
    alignItems: 'stretch',
    justifyContent: 'flex-start',
    paddingTop: size(6),
    paddingBottom: size(4),
    borderWidth: 1,
  },
  tip: { gap: size(2) },
  title: { ...baseStyle.titles, marginHorizontal: size(4), color: colors.brandRed },
});
