import { type ReactNode, type Ref, useImperativeHandle } from 'react';
import { Animated, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { getMessage } from '@/messages/catalogue';
import { SidewaysDrag } from '@/platform/controls/SidewaysDrag';
import { useModalDimensions } from '../dialogs/modalDimensions';
import { size } from '../theme/size';
import { Dots, type DotsProps } from './Dots';
import { TileCarouselCardItem } from './TileCarouselCardItem';
import { useCardSnap } from './useCardSnap';

type TileCarouselHandle = { snapTo: (index: number) => void };

type TileCarouselCardsProps = {
  ref?: Ref<TileCarouselHandle>;
  cardData: readonly ReactNode[];
  /** How far the row moves for a card. A card's own width is set in `cardStyle`; its margins add 20. */
  cardWidth?: number;
  leftPadding?: number;
  marginLeft?: number;
  cardStyle?: StyleProp<ViewStyle>;
  shadow?: boolean;
  /** The row is as high as its cards. */
  cardRowHeightWrap?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  spacerStyle?: StyleProp<ViewStyle>;
  showDots?: boolean;
  dotsStyle?: DotsProps['customStyle'];
  animateSize?: boolean;
  /** Told the card that each snap goes to. */
  cardIndex?: (index: number) => void;
};

/** Cards that are dragged through one at a time. */
export const TileCarouselCards = ({
  ref,
  cardData,
  cardWidth: ownWidth,
  leftPadding = size(4),
  marginLeft = -size(5),
  cardStyle,
  shadow = true,
  cardRowHeightWrap,
  containerStyle,
  spacerStyle,
  showDots,
  dotsStyle,
  animateSize,
  cardIndex,
}: TileCarouselCardsProps) => {
  const { CARD_WIDTH } = useModalDimensions();
  const cardWidth = ownWidth ?? CARD_WIDTH;
  const { scrollX, snapTo, drag } = useCardSnap({
    count: cardData.length,
    step: cardWidth,
    onSnap: cardIndex,
  });
  useImperativeHandle(ref, () => ({ snapTo }));
  const row = { marginLeft: marginLeft + leftPadding, transform: [{ translateX: scrollX }] };

  return (
    <View style={[styles.container, containerStyle]}>
      <View style={spacerStyle}>
        <SidewaysDrag {...drag} style={styles.track}>
          <Animated.View style={[styles.row, !cardRowHeightWrap && styles.fixedHeight, row]}>
            {cardData.map((item, index) => (
              <TileCarouselCardItem
                // biome-ignore lint/suspicious/noArrayIndexKey: cards are bare views, and keep their places
                key={index}
                item={item}
                index={index}
                scrollX={scrollX}
                cardWidth={cardWidth}
                animateSize={animateSize}
                shadow={shadow}
                style={cardStyle}
              />
            ))}
          </Animated.View>
        </SidewaysDrag>
      </View>
      {showDots && (
        <Dots
          data={cardData.map((_, index) => ({
            title: getMessage('blockContent.accessibility.imageCarouselDots.dots', { INDEX: index + 1 }),
          }))}
          customStyle={dotsStyle}
          scrollX={scrollX}
          snapTo={snapTo}
          animationWidth={cardWidth}
        />
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  container: { alignSelf: 'stretch' },
  // Lets the row be as wide as its cards: Android takes no touches outside a view.
  track: { flexDirection: 'row' },
  row: { flexDirection: 'row', flexShrink: 0 },
  fixedHeight: { height: size(38) },
});
