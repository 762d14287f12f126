import type { ReactNode } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { SidewaysDrag } from '@/platform/controls/SidewaysDrag';
import type { ScrollX } from '@/ui/carousel/CardAnimatorUtil';
import { Dots, type DotsProps } from '@/ui/carousel/Dots';
import { useCardSnap } from '@/ui/carousel/useCardSnap';
import { useModalDimensions } from '@/ui/dialogs/modalDimensions';
import { size } from '@/ui/theme/size';

const cardSpacing = 2;

type CarouselItemProps = {
  index: number;
  scrollX: ScrollX;
  itemWithSpacing: number;
  isInPlace: boolean;
  onFocus: () => void;
  children: ReactNode;
};

/** Shrinks and fades as it leaves its place. A screen reader turns the cards by the dots, a keyboard by itself. */
const CarouselItemComponent = ({
  index,
  scrollX,
  itemWithSpacing,
  isInPlace,
  ...view
}: CarouselItemProps) => {
  const fallingTo = (least: number, steps: number) =>
    scrollX.interpolate<number>({
      inputRange: [-steps, 0, steps].map((away) => (away - index) * itemWithSpacing),
      outputRange: [least, 1, least],
      extrapolate: 'clamp',
    });
  return (
    <Animated.View
      {...view}
      accessibilityElementsHidden={!isInPlace}
      importantForAccessibility={isInPlace ? 'auto' : 'no-hide-descendants'}
      style={{ opacity: fallingTo(0.6, 1.5), transform: [{ scale: fallingTo(0.85, 1) }] }}
    />
  );
};

type MovessaCarouselProps<Item> = {
  data: readonly Item[];
  renderItem: (item: Item, index: number) => ReactNode;
  itemWidth: number;
  initialIndex?: number;
};

/** Cards side by side in a modal, one at a time in the middle, with a dot for each. */
export const MovessaCarousel = <Item extends DotsProps['data'][number]>({
  data,
  renderItem,
  itemWidth,
  initialIndex,
}: MovessaCarouselProps<Item>) => {
  const { LEFT_PADDING } = useModalDimensions();
  const step = itemWidth + cardSpacing;
  const { scrollX, currentIndex, snapTo, drag } = useCardSnap({
    count: data.length,
    step,
    initialIndex,
    farEnough: 50,
    fastEnough: 500,
  });
  return (
    <>
      <SidewaysDrag {...drag} style={[styles.track, { marginHorizontal: -LEFT_PADDING }]}>
        <Animated.View
          style={[styles.row, { marginLeft: 2 * LEFT_PADDING, transform: [{ translateX: scrollX }] }]}
        >
          {data.map((item, index) => (
            <CarouselItemComponent
              key={item.title}
              index={index}
              scrollX={scrollX}
              itemWithSpacing={step}
              isInPlace={index === currentIndex}
              onFocus={() => index !== currentIndex && snapTo(index)}
            >
              {renderItem(item, index)}
            </CarouselItemComponent>
          ))}
        </Animated.View>
      </SidewaysDrag>
      <Dots
        data={data}
        scrollX={scrollX}
        snapTo={snapTo}
        animationWidth={step}
        selectedIndex={currentIndex}
        customStyle={{ container: styles.dots }}
      />
    </>
  );
};

const styles = StyleSheet.create({
  // Reaches the screen's edges, where the neighbours show.
  track: { flexDirection: 'row' },
  row: { flexDirection: 'row', flexShrink: 0, gap: cardSpacing },
  dots: { position: 'relative', bottom: 0, marginTop: size(2) },
});
