import { useState } from 'react';
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { openURL } from '@/navigation/links/openURL';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { getEntity } from '@/store/entities/entitiesReducer';
import { entityTypes } from '@/store/entities/entityTypes';
import { useAppSelector } from '@/store/hooks';
import { usePressLimit } from '../buttons/usePressLimit';
import { LocaleText } from '../controls/LocaleText';
import { Spinner } from '../loading/Spinner';
import { getVariantUrl } from '../pictures/imageVariants';
import { RichText } from '../richText/RichText';
import { appTheme } from '../theme/appTheme';
import type { HtmlSheet } from '../theme/htmlStyle';
import { size } from '../theme/size';
import { useMetrics } from '../theme/useMetrics';
import { type DailyInspiration, inspirationColors, inspirationTarget } from './dailyInspiration';

const { baseStyle, fonts } = appTheme;

/** Pictures come in steps, so that phones of nearly the same size share one. */
const stepUp = (length: number) => 80 * Math.ceil(length / 80);

const inspirationText = (color: string): Partial<HtmlSheet> => {
  const text = { color, fontSize: size(5), lineHeight: size(7), fontFamily: fonts.SANS_SERIF };
  return {
    p: text,
    strong: { ...text, fontFamily: fonts.SANS_SERIF_BOLD },
    em: { ...text, fontFamily: fonts.SANS_SERIF_ITALIC },
    s: { ...text, textDecorationLine: 'line-through' },
    u: { ...text, textDecorationLine: 'underline' },
  };
};

type InspirationCardProps = { dailyInspiration?: DailyInspiration | null; testID?: string };

export const InspirationCard = ({ dailyInspiration, testID }: InspirationCardProps) => {
  const { goToPage, switchToTab } = useLocaleAndNavigation();
  const { screenWidth } = useMetrics();
  const [isLoading, setIsLoading] = useState(false);
  const { link, image } = dailyInspiration ? inspirationTarget(dailyInspiration) : {};
  const open = usePressLimit(() => openURL(link, goToPage, switchToTab));
  if (!dailyInspiration) return null;

  const picture = { width: screenWidth, height: stepUp(screenWidth - 140) };
  const variantWidth = stepUp(screenWidth);
  const { title, text, backgroundPalette } = dailyInspiration;
  const { background, text: color } = inspirationColors(backgroundPalette);
  return (
    <Pressable
      accessibilityRole="link"
      testID={testID}
      onPress={open}
      style={{ backgroundColor: background }}
    >
      <LocaleText
        id="dailyInspiration.heading"
        maxFontSizeMultiplier={1}
        style={[styles.heading, { color }]}
      />
      {Boolean(title) && (
        <Text maxFontSizeMultiplier={1.2} style={[styles.title, { color }]}>
          {title}
        </Text>
      )}
      {Boolean(text) && (
        <RichText text={text} containerStyle={styles.description} customHtmlStyle={inspirationText(color)} />
      )}
      {image?.src && (
        <View style={picture}>
          <Image
            source={{ uri: getVariantUrl(image.src, variantWidth, variantWidth / picture.height) }}
            style={picture}
            onLoadStart={() => setIsLoading(true)}
            onLoadEnd={() => setIsLoading(false)}
          />
          {isLoading && <Spinner containerStyle={StyleSheet.absoluteFill} />}
        </View>
      )}
    </Pressable>
  );
};

/** What the home page offers for the day. */
export const DailyInspirationArticle = ({ testID }: { testID?: string }) => {
  const dailyInspiration = useAppSelector(
    ({ entities }) => getEntity(entities, entityTypes.PAGE, 'home')?.dailyInspiration,
  );
  return <InspirationCard dailyInspiration={dailyInspiration} testID={testID} />;
};

const styles = StyleSheet.create({
  heading: { ...baseStyle.titles, marginLeft: size(4), marginTop: size(8) },
  title: { ...baseStyle.simpleStrong, margin: size(4) },
  description: { marginBottom: size(3) },
});
