/*
 * Shows one of two pictures and a round button that turns the card over. A press goes to
 * `flipCard`, which starts a spring on `animatedValue` and returns the flag for the next press.
 * Both faces take their rotation and opacity from that one value, so they stay in step.
 */
import { useState } from 'react';
import { Animated, Pressable, StyleSheet, View } from 'react-native';
import { getMessage } from '@/messages/catalogue';
import { Icon } from '@/ui/icons/Icon';
import type { IconName } from '@/ui/icons/iconNames';
import { TileImage } from '@/ui/pictures/TileImage';
import { appTheme } from '@/ui/theme/appTheme';
import { cardShadow } from '@/ui/theme/cardShadow';
import { circle } from '@/ui/theme/circle';
import type { Picture } from '../contentTileTypes';
import { cardFlipAnimatedStyle, flipCard } from './flipCard';

const { colors, metrics } = appTheme;
/**
 * The area that takes touches has the large size even when the drawn circle is small.
 */
const TOUCH_AREA = metrics.buttonLargeSize;

type CardFlipperProps = {
  frontImage?: Picture;
  backImage?: Picture;
  /**
   * Also sets the depth of the turn: `cardFlipAnimatedStyle` uses a perspective of twice the
   * width.
   */
  width: number;
  height: number;
  icon: IconName;
  iconSize: number;
  useLargeIcon?: boolean;
  invertColors?: boolean;
  /** Inside a button, which can't offer another to screen readers and keyboards. */
  isNested?: boolean;
};

/** Two pictures back to back. In a list, key it by what it shows: it remembers which side is up. */
export const CardFlipper = ({
  frontImage,
  backImage,
  width,
  height,
  icon,
  iconSize,
  useLargeIcon,
  invertColors,
  isNested,
}: CardFlipperProps) => {
  const [animatedValue] = useState(() => new Animated.Value(0));
  // Tells which way the next turn goes, not which side is up. It starts as false with the value at
  // 0, where the front shows; the first press springs to 180, brings up the back and stores true.
  const [facingFront, setFacingFront] = useState(false);

  const diameter = useLargeIcon ? metrics.buttonLargeSize : metrics.buttonSmallSize;
  // Puts the touch area's centre one diameter in from the left and the bottom: a circle of 32 in
  // an area of 48 gives 8, and 8 + 24 = 32.
  const inset = diameter - TOUCH_AREA / 2;
  const [fill, ink] = invertColors
    ? [colors.brandRed, colors.primaryLight]
    : [colors.primaryLight, colors.brandRed];
  // The front lies in the layout and gives the card its height; the back is positioned absolutely
  // over the same place.
  const face = (picture: Picture | undefined, isFront: boolean) => (
    <Animated.View style={[!isFront && styles.back, cardFlipAnimatedStyle(animatedValue, isFront, width)]}>
      <TileImage image={picture?.src} width={width} height={height} accessible={false} />
    </Animated.View>
  );

  // When nested, the card is hidden from screen readers and its button leaves the tab order. Touch
  // still works, and the inner button takes the press instead of the one around it.
  return (
    <View aria-hidden={isNested} style={styles.card}>
      <View accessible accessibilityRole="image" accessibilityLabel={getMessage('cardFlipper.image')}>
        {face(backImage, false)}
        {face(frontImage, true)}
      </View>
      <Pressable
        {...(isNested ? { tabIndex: -1 } : { accessibilityRole: 'button' })}
        accessibilityLabel={getMessage('cardFlipper.flipImage')}
        onPress={() => setFacingFront(flipCard({ animatedValue, facingFront }))}
        style={({ pressed }) => [styles.button, { left: inset, bottom: inset }, pressed && styles.pressed]}
      >
        <View style={[circle(diameter), cardShadow, { backgroundColor: fill }]}>
          <Icon name={icon} size={iconSize} color={ink} />
        </View>
      </Pressable>
    </View>
  );
};

const styles = StyleSheet.create({
  card: { alignItems: 'center' },
  back: { position: 'absolute', top: 0 },
  button: { ...circle(TOUCH_AREA), position: 'absolute', zIndex: 200 },
  pressed: { opacity: 0.7 },
});
