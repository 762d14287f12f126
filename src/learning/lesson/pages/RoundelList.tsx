/*
 * Draws a round picture beside a title and a text, and slides the two halves in from opposite
 * sides. A single animated value drives both: an effect runs it towards 1 or 0 whenever
 * doAnimation or duration changes, and each half maps it to its own horizontal offset.
 */
import { useEffect, useState } from 'react';
import { Animated, StyleSheet, Text, View } from 'react-native';
import { getMessage } from '@/messages/catalogue';
import { animate } from '@/platform/display/animate';
import { TileImage } from '@/ui/pictures/TileImage';
import { appTheme } from '@/ui/theme/appTheme';
import { column } from '@/ui/theme/column';
import { size } from '@/ui/theme/size';
import { PageText } from '../parts/PageText';

const { baseStyle, colors } = appTheme;

const ROUNDEL = 88;

type Props = {
  /** Slides in; otherwise out. */
  doAnimation: boolean;
  roundelImage?: string;
  /**
   * Shown as the title and also given to the picture as its accessibility label.
   */
  titleText?: string;
  titleColor?: string;
  description?: string;
  duration?: number;
};

/** One roundel: its picture comes from the left and its words from the right, each overshooting a little. */
export const RoundelList = ({
  doAnimation,
  roundelImage,
  titleText,
  titleColor = colors.primaryDark,
  description,
  duration = 500,
}: Props) => {
  // The lazy initialiser creates the value once, so it survives re-rendering. A new mount starts
  // again at 0, with both halves off to the side.
  const [progress] = useState(() => new Animated.Value(0));
  // React takes what animate returns as the effect's cleanup, run before the next animation and on
  // unmount.
  useEffect(() => animate(progress, doAnimation ? 1 : 0, duration), [progress, doAnimation, duration]);
  // With side 1 the offset falls from 600 to -10 at 0.7 of the progress, then goes back through -5
  // at 0.8 to 0; at 0.35 it is 295. Side -1 mirrors this.
  const from = (side: 1 | -1) => ({
    transform: [
      {
        translateX: progress.interpolate({
          inputRange: [0, 0.7, 0.8, 1],
          outputRange: [600, -10, -5, 0].map((offset) => offset * side),
        }),
      },
    ],
  });

  return (
    <View style={styles.row}>
      <Animated.View style={[styles.picture, from(-1)]}>
        <TileImage
          image={roundelImage}
          width={ROUNDEL}
          height={ROUNDEL}
          multiplier={2}
          borderRadius={ROUNDEL / 2}
          accessibilityLabel={titleText}
          accessibilityHint={getMessage('stepsToSuccess.a11y.misc.image')}
        />
      </Animated.View>
      <Animated.View style={[styles.words, from(1)]}>
        <Text style={[styles.title, { color: titleColor }]}>{titleText}</Text>
        <PageText text={description} />
      </Animated.View>
    </View>
  );
};

const styles = StyleSheet.create({
  row: { ...column, flexDirection: 'row', alignItems: 'center' },
  picture: { width: '30%', alignItems: 'center' },
  words: { flex: 1 },
  title: { ...baseStyle.secondaryHeaderTiempos, lineHeight: size(8), marginLeft: size(4) },
});
