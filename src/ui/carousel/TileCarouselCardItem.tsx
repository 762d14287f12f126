import type { ReactNode } from 'react';
import { Animated, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useModalDimensions } from '../dialogs/modalDimensions';
import { colors } from '../theme/colors';
import { hexWithAlphaComponent } from '../theme/hexWithAlphaComponent';
import { size } from '../theme/size';
import { getAnimatedCardStyle, type ScrollX } from './CardAnimatorUtil';

const MARGIN = 10;

type TileCarouselCardItemProps = {
  item: ReactNode;
  index: number;
  scrollX: ScrollX;
  cardWidth: number;
  animateSize?: boolean;
  shadow: boolean;
  style?: StyleProp<ViewStyle>;
};

export const TileCarouselCardItem = ({
  item,
  index,
  scrollX,
  cardWidth,
  animateSize,
  shadow,
  style,
}: TileCarouselCardItemProps) => {
  const { CARD_WIDTH } = useModalDimensions();
  // With its margins a card is one step wide, or each would come to rest further right than the last.
  const width = CARD_WIDTH - 2 * MARGIN;
  return (
    <Animated.View
      style={[
        styles.frame,
        shadow && styles.shadow,
        animateSize && getAnimatedCardStyle(scrollX, index, cardWidth),
      ]}
    >
      <View style={[styles.content, { width }, style]}>{item}</View>
    </Animated.View>
  );
};

const styles = StyleSheet.create({
  frame: { marginHorizontal: MARGIN, borderRadius: size(2) },
  shadow: {
    backgroundColor: colors.primaryLight,
    boxShadow: `0 0 ${size(4)}px ${hexWithAlphaComponent(colors.primaryDark, 0.17)}`,
  },
  content: {
    height: 150,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: size(2),
    backgroundColor: colors.primaryLight,
  },
});
