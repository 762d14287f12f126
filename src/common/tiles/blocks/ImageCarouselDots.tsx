/*
 * Draws a row of `count` dots between two arrows that move one card back or on. It holds no state:
 * the position comes in as props and a target index goes out through `snapTo`, so the selection
 * changes when the caller renders again with a new `currentIndex`.
 */
import { StyleSheet, View } from 'react-native';
import { getMessage } from '@/messages/catalogue';
import type { ScrollX } from '@/ui/carousel/CardAnimatorUtil';
import { DotItem } from '@/ui/carousel/DotItem';
import { IconButton } from '@/ui/icons/IconButton';
import { type IconName, iconNames } from '@/ui/icons/iconNames';
import { colors } from '@/ui/theme/colors';
import { size } from '@/ui/theme/size';

type ImageCarouselDotsProps = {
  count: number;
  currentIndex: number;
  scrollX: ScrollX;
  /**
   * The carousel passes its step here, card width plus gap, not the bare card width.
   */
  animationWidth: number;
  snapTo: (index: number) => void;
};

/**
 * `dot` gathers `scrollX`, `animationWidth` and `snapTo`, which go on unchanged to each `DotItem`.
 * Indexes count from 0, the spoken titles from 1.
 */
export const ImageCarouselDots = ({ count, currentIndex, ...dot }: ImageCarouselDotsProps) => {
  const arrow = (icon: IconName, name: 'leftChevron' | 'rightChevron', target: number) => {
    // With 3 cards, the left arrow at index 0 aims at -1 and the right one at index 2 aims at 3;
    // both are disabled there.
    const isBeyond = target < 0 || target >= count;
    return (
      <IconButton
        isRepeatable
        icon={icon}
        iconSize={size(6)}
        iconColor={isBeyond ? colors.midTone : colors.brandRed}
        accessibilityLabel={getMessage(`blockContent.accessibility.imageCarouselDots.${name}`)}
        disabled={isBeyond}
        onPress={() => dot.snapTo(target)}
      />
    );
  };
  return (
    <View style={styles.row}>
      {arrow(iconNames.CHEVRON_LARGE_LEFT, 'leftChevron', currentIndex - 1)}
      <View style={styles.dots}>
        {Array.from({ length: count }, (_, index) => index).map((index) => (
          <DotItem
            {...dot}
            key={index}
            index={index}
            title={getMessage('blockContent.accessibility.imageCarouselDots.dots', { INDEX: index + 1 })}
            isSelected={index === currentIndex}
            restingColor={colors.midTone}
          />
        ))}
      </View>
      {arrow(iconNames.CHEVRON_LARGE_RIGHT, 'rightChevron', currentIndex + 1)}
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', minHeight: size(11), paddingHorizontal: size(3) },
  dots: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center' },
});
