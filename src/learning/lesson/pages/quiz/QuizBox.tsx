/*
 * Frames one quiz question and animates the change to its answer. A single value, going from 0 to
 * 1 once `expand` is set, moves the banner up, fades out the indicator and the question, and fades
 * in the answer. Nothing here takes it back to 0, so each question needs a freshly mounted box.
 */
import { type ReactNode, useEffect, useState } from 'react';
import { Animated, Image, StyleSheet, View } from 'react-native';
import { animate } from '@/platform/display/animate';
import { DisplayText } from '@/ui/controls/DisplayText';
import { appTheme } from '@/ui/theme/appTheme';
import { column } from '@/ui/theme/column';
import { hexWithAlphaComponent } from '@/ui/theme/hexWithAlphaComponent';
import { size } from '@/ui/theme/size';
import { SubPageIndicator } from '../../parts/SubPageIndicator';

const { baseStyle, colors, images } = appTheme;

type Props = {
  title?: string;
  /** The question has been answered. */
  expand: boolean;
  /** Counted from 1. */
  questionIndex: number;
  totalQuestions: number;
  color: string;
  questionChildren: ReactNode;
  answerChildren: ReactNode;
};

export const QuizBox = ({
  title,
  expand,
  questionIndex,
  totalQuestions,
  color,
  questionChildren,
  answerChildren,
}: Props) => {
  // Kept in state so that one value lasts as long as the component. Made anew on each render, it
  // would lose its progress.
  const [answered] = useState(() => new Animated.Value(0));
  useEffect(() => {
    if (expand) animate(answered, 1, 500);
  }, [answered, expand]);
  // Maps the progress onto a range: `between(0, -120)` is -60 halfway and -120 at the end, and
  // `between(1, 0)` goes from opaque to clear.
  const between = (from: number, to: number) =>
    answered.interpolate({ inputRange: [0, 1], outputRange: [from, to] });

  // The question stays mounted while it fades, but `fading` takes it out of the layout, so the
  // answer alone sets the height of the panels. It also stops taking touches and is hidden from
  // the screen reader from the moment `expand` is set.
  return (
    <>
      <Animated.View style={{ transform: [{ translateY: between(0, -120) }] }}>
        <View style={[styles.banner, { backgroundColor: color }]}>
          <DisplayText style={styles.title}>{title}</DisplayText>
        </View>
        <Image
          aria-hidden
          source={images.maskTop}
          tintColor={color}
          resizeMode="stretch"
          style={styles.curve}
        />
      </Animated.View>
      <SubPageIndicator
        currentIndex={questionIndex}
        total={totalQuestions}
        animatedValue={between(1, 0)}
        style={styles.indicator}
      />
      <View style={styles.panels}>
        <Animated.View
          aria-hidden={expand}
          style={[styles.panel, expand && styles.fading, { opacity: between(1, 0) }]}
        >
          {questionChildren}
        </Animated.View>
        {expand && (
          <Animated.View style={[styles.panel, { opacity: answered }]}>{answerChildren}</Animated.View>
        )}
      </View>
    </>
  );
};

/**
 * The curve overlaps the banner by a point, so no gap shows between two shapes of one colour.
 */
const styles = StyleSheet.create({
  banner: { paddingTop: size(4), paddingBottom: size(1) },
  title: { ...baseStyle.loud, color: colors.white, textAlign: 'center' },
  curve: { width: '105%', height: size(8), marginTop: -1, alignSelf: 'center' },
  indicator: { marginTop: -size(9) },
  panels: { ...column, width: '90%', marginTop: 'auto', marginBottom: '12%' },
  panel: {
    paddingVertical: size(4),
    borderRadius: size(2),
    backgroundColor: hexWithAlphaComponent(colors.primaryLight, 0.9),
  },
  fading: { position: 'absolute', left: 0, right: 0, bottom: 0, pointerEvents: 'none' },
});
