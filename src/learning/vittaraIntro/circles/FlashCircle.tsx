import { type ReactNode, useState } from 'react';
import { Animated, Image, StyleSheet, View } from 'react-native';
import { cardFlipAnimatedStyle, flipCard } from '@/common/tiles/content/flipCard';
import { getMessage, type PlainMessageKey } from '@/messages/catalogue';
import { Button } from '@/ui/buttons/Button';
import { LocaleText } from '@/ui/controls/LocaleText';
import { TileImage } from '@/ui/pictures/TileImage';
import { appTheme } from '@/ui/theme/appTheme';
import { circle } from '@/ui/theme/circle';
import { size } from '@/ui/theme/size';
import type { CircleColours } from './flashCircles';

const { baseStyle, images, metrics } = appTheme;
const SIDE = metrics.screenWidth * 0.6;
const BADGE = SIDE * 0.22;
const isLow = metrics.screenHeight < 600;

type FlashCircleProps = {
  frontImage?: string;
  backText: PlainMessageKey;
  title: PlainMessageKey;
  subtitle?: ReactNode;
  color: CircleColours;
};

export const FlashCircle = ({ frontImage, backText, title, subtitle, color }: FlashCircleProps) => {
  const [animatedValue] = useState(() => new Animated.Value(0));
  const [facingFront, setFacingFront] = useState(false);
  const disc = [styles.disc, { backgroundColor: color.one }];

  return (
    <View style={styles.place}>
      <Button
        isRepeatable
        accessibilityLabel={getMessage(title)}
        accessibilityHint={getMessage(backText)}
        breadcrumbMessage={getMessage(title)}
        onPress={() => setFacingFront(flipCard({ animatedValue, facingFront }))}
      >
        <Animated.View style={[disc, styles.back, cardFlipAnimatedStyle(animatedValue, false, SIDE)]}>
          <LocaleText id={backText} maxFontSizeMultiplier={1.15} style={styles.backText} />
        </Animated.View>
        <Animated.View style={[disc, cardFlipAnimatedStyle(animatedValue, true, SIDE)]}>
          {!!frontImage && (
            <TileImage
              image={frontImage}
              width={SIDE}
              height={SIDE}
              borderRadius={Math.round(SIDE / 2)}
              accessible={false}
              maskImage={false}
            />
          )}
          <View aria-hidden style={[styles.badge, { backgroundColor: color.two }]}>
            <Image
              source={isLow ? images.whiteArrowSml : images.whiteArrowLrg}
              resizeMode="contain"
              style={styles.arrow}
            />
          </View>
        </Animated.View>
        <LocaleText id={title} maxFontSizeMultiplier={1.1} style={[styles.title, { color: color.base }]} />
      </Button>
      {subtitle}
    </View>
  );
};

const styles = StyleSheet.create({
  place: { width: SIDE },
  disc: circle(SIDE),
  back: { position: 'absolute', padding: size(5) },
  backText: {
    ...baseStyle.smallButton,
    fontSize: isLow ? 16 : 20,
    lineHeight: isLow ? 20 : 24,
    textAlign: 'center',
  },
  badge: { ...circle(BADGE), position: 'absolute', bottom: -size(6) },
  arrow: { width: BADGE / 2, height: BADGE / 2 },
  title: {
    ...baseStyle.formalOriginalBold,
    marginTop: size(8),
    marginBottom: size(2),
    marginHorizontal: SIDE * 0.05,
    fontSize: isLow ? 24 : 28,
    lineHeight: isLow ? 28 : 32,
    textAlign: 'center',
  },
});
