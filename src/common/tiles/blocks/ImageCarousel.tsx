/*
 * Lays the cards out in one long row that `useCardSnap` moves: its `drag` props go to the surface
 * under the finger, and its `scrollX` shifts the row. The dots get the same `scrollX`,
 * `currentIndex` and `snapTo`, so a drag and a tap work on one position.
 */
import { Animated, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { SidewaysDrag } from '@/platform/controls/SidewaysDrag';
import { useCardSnap } from '@/ui/carousel/useCardSnap';
import { RichText } from '@/ui/richText/RichText';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';
import { useMetrics } from '@/ui/theme/useMetrics';
import { BlockImage } from './BlockImage';
import { ImageCarouselDots } from './ImageCarouselDots';
import type { Block } from './records';

const { colors, htmlStyle } = appTheme;

const GAP = size(2);

/**
 * Centres the caption's paragraphs and drops their bottom padding; the rest of the medium sheet is
 * kept.
 */
const captionSheet = {
  ...htmlStyle.medium,
  p: { ...htmlStyle.medium.p, textAlign: 'center', paddingBottom: 0 },
} as const;

type ImageCarouselProps = { content: Pick<Block, 'imageCarousel'>; containerStyle?: StyleProp<ViewStyle> };

/** Captioned pictures that are dragged through one at a time. For screen readers the dots stand in. */
export const ImageCarousel = ({
  content: { imageCarousel: cards = [] },
  containerStyle,
}: ImageCarouselProps) => {
  const { screenWidth } = useMetrics();
  const width = 0.7 * screenWidth;
  // The distance from one card's left edge to the next. It has to match `width` plus the card's
  // `marginRight`, or each further card would stand more off centre.
  const step = width + GAP;
  const count = cards.length;
  const { scrollX, currentIndex, snapTo, drag } = useCardSnap({ count, step });
  // Stays below the hooks, which React needs called in the same order on every render, with or
  // without cards.
  if (count === 0) return null;

  // On a screen 400 wide a card is 280, so a left margin of (400 - 280) / 2 = 60 centres the first
  // one.
  return (
    <View style={[styles.carousel, containerStyle]}>
      <SidewaysDrag {...drag} style={styles.track}>
        <Animated.View
          aria-hidden
          style={[
            styles.row,
            { marginLeft: (screenWidth - width) / 2, transform: [{ translateX: scrollX }] },
          ]}
        >
          {cards.map(({ image, caption }, index) => (
            <View key={image.id ?? index} style={[styles.card, { width }]}>
              <BlockImage image={image} width={width} />
              <RichText text={caption} customHtmlStyle={captionSheet} />
            </View>
          ))}
        </Animated.View>
      </SidewaysDrag>
      <ImageCarouselDots
        count={count}
        currentIndex={currentIndex}
        scrollX={scrollX}
        animationWidth={step}
        snapTo={snapTo}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  carousel: { overflow: 'hidden', paddingTop: size(3), backgroundColor: colors.warmTone },
  track: { flexDirection: 'row' },
  row: { flexDirection: 'row', flexShrink: 0 },
  card: { marginRight: GAP, gap: size(2) },
});
