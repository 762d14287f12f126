/*
 * Shows one content card as a single large button, with a picture above a title and rich text. Its
 * size follows the screen width, and a press opens the card's link. Without content it draws
 * nothing.
 */
import { StyleSheet, Text, View } from 'react-native';
import { openURL } from '@/navigation/links/openURL';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { Button } from '@/ui/buttons/Button';
import { TileImage } from '@/ui/pictures/TileImage';
import { RichText } from '@/ui/richText/RichText';
import { testIds } from '@/ui/testIds';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';
import { useMetrics } from '@/ui/theme/useMetrics';
import type { ContentCard } from '../records';

const { baseStyle, colors, metrics } = appTheme;

export const HubFeatureTile = ({ content, index = 0 }: { content?: ContentCard; index?: number }) => {
  const { goToPage, switchToTab } = useLocaleAndNavigation();
  // A screen 400 wide gives a card of 352. This is a hook, so it has to stay above the early
  // return.
  const width = useMetrics().screenWidth * 0.88;
  if (!content) return null;
  // The card's border takes 1 on each side, so the picture is 2 narrower than the card: 350 within
  // 352. A card with no picture passes null. The picture is kept out of accessibility, leaving the
  // button's title and text to speak for it.
  return (
    <Button
      testID={`${testIds.HUB_FEATURE_TILE}-${index}`}
      breadcrumbMessage={content.title}
      onPress={() => openURL(content.link, goToPage, switchToTab)}
      style={[styles.card, { width }]}
    >
      <TileImage
        image={content.image?.src ?? null}
        width={width - 2}
        height={width - 1}
        multiplier={1.7}
        borderRadius={metrics.borderRadius}
        accessible={false}
      />
      <View style={styles.texts}>
        <Text style={baseStyle.secondaryHeader}>{content.title}</Text>
        <RichText containerStyle={styles.body} text={content.body} />
      </View>
    </Button>
  );
};

/**
 * The rich text gives up its own side spacing here, so it lines up with the title inside the
 * padding of texts.
 */
const styles = StyleSheet.create({
  body: { marginHorizontal: 0, paddingHorizontal: 0 },
  card: {
    alignSelf: 'center',
    marginTop: size(6),
    borderWidth: 1,
    borderColor: colors.midTone,
    borderRadius: metrics.borderRadius,
  },
  texts: { gap: size(2), padding: size(4), paddingBottom: size(1) },
});
