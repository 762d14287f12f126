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
import { useMetrics } from '@/ui/theme/useMetrics';
import type { CircleColours } from './flashCircles';

const { baseStyle, images, metrics } = appTheme;
const isLow = metrics.screenHeight < 600;

type FlashCircleProps = {
  frontImage?: string;
  backText: PlainMessageKey;
  title: PlainMessageKey;
  subtitle?: ReactNode;
  color: CircleColours;
};

export const FlashCircle = ({ frontImage, backText, title, subtitle, color }: FlashCircleProps) => {
  const side = useMetrics().screenWidth * 0.6;
  const badge = side * 0.22;
  const [animatedValue] = useState(() => new Animated.Value(0));
  const [facingFront, setFacingFront] = useState(false);
  const disc = [circle(side), { backgroundColor: color.one }];

  return (
    <View style={{ width: side }}>
      <Button
        isRepeatable
        accessibilityLabel={getMessage(title)}
        accessibilityHint={getMessage(backText)}
        breadcrumbMessage={getMessage(title)}
        onPress={() => setFacingFront(flipCard({ animatedValue, facingFront }))}
      >
        <Animated.View style={[disc, styles.back, cardFlipAnimatedStyle(animatedValue, false, side)]}>
          <LocaleText id={backText} maxFontSizeMultiplier={1.15} style={styles.backText} />
        </Animated.View>
        <Animated.View style={[disc, cardFlipAnimatedStyle(animatedValue, true, side)]}>
          {!!frontImage && (
            <TileImage
              image={frontImage}
              width={side}
              height={side}
              borderRadius={Math.round(side / 2)}
              accessible={false}
              maskImage={false}
            />
          )}
          <View aria-hidden style={[circle(badge), styles.badge, { backgroundColor: color.two }]}>
            <Image
              source={isLow ? images.whiteArrowSml : images.whiteArrowLrg}
              resizeMode="contain"
              style={{ width: badge / 2, height: badge / 2 }}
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
  back: { position: 'absolute', padding: size(5) },
  backText: {
    ...baseStyle.smallButton,
    fontSize: isLow ? 16 : 20,
    lineHeight: isLow ? 20 : 24,
    textAlign: 'center',
  },
  badge: { position: 'absolute', bottom: -size(6) },
  title: {
    ...baseStyle.formalOriginalBold,
    marginTop: size(8),
    marginBottom: size(2),
    marginHorizontal: '5%',
    fontSize: isLow ? 24 : 28,
    lineHeight: isLow ? 28 : 32,
    textAlign: 'center',
  },
});
