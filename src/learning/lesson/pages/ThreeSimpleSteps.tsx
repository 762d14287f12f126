/*
 * Renders a page that presents three drawings fading in one after another, between a heading and a
 * text with a button. The table of steps holds what differs between the drawings, and the
 * animation component turns each entry's position into a delay. Both the panel's tint and the
 * button's colour come from the page's theme colour.
 */
import { StyleSheet, Text, View } from 'react-native';
import ThreeSimpleStepsStep1 from '@/illustrations/learning-tour-video/ThreeSimpleStepsStep1';
import ThreeSimpleStepsStep2 from '@/illustrations/learning-tour-video/ThreeSimpleStepsStep2';
import ThreeSimpleStepsStep3 from '@/illustrations/learning-tour-video/ThreeSimpleStepsStep3';
import { DisplayText } from '@/ui/controls/DisplayText';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';
import { CurvedContainer } from '../parts/CurvedContainer';
import { Drawing } from '../parts/Drawing';
import { FadeIn } from '../parts/FadeIn';
import { getColor } from '../parts/getColor';
import { NavigationButton } from '../parts/NavigationButton';
import { PageText } from '../parts/PageText';
import type { SimplePageProps } from '../records';

const { baseStyle } = appTheme;

const FADE = 800;

/**
 * The labels count from 0 while the pictures count from 1. Each label is also the React key, so it
 * must be unique. The aspect ratio gives a step its height: one that is 210 wide is 210 high at
 * ratio 1 and about 276 at 0.76. The negative margins pull the later steps up beside or over the
 * one before.
 */
const steps = [
  {
    Picture: ThreeSimpleStepsStep1,
    label: 'stepsToSuccess.threeSimpleSteps.step0',
    place: { aspectRatio: 1 },
  },
  {
    Picture: ThreeSimpleStepsStep2,
    label: 'stepsToSuccess.threeSimpleSteps.step1',
    place: { aspectRatio: 0.76, alignSelf: 'flex-end', marginTop: -size(18) },
  },
  {
    Picture: ThreeSimpleStepsStep3,
    label: 'stepsToSuccess.threeSimpleSteps.step2',
    place: { aspectRatio: 0.775, marginTop: -size(17) },
  },
] as const;

/**
 * The delays are 800, 1600 and 2400, so with a duration of 800 each fade starts as the previous
 * one ends. The drawing fills its FadeIn absolutely, so the step's width and ratio alone set its
 * size.
 */
const ThreeSimpleStepsAnimation = () => (
  <View style={styles.steps}>
    {steps.map(({ Picture, label, place }, index) => (
      <FadeIn key={label} delay={(index + 1) * FADE} duration={FADE} style={[styles.step, place]}>
        <Drawing label={label} style={StyleSheet.absoluteFill}>
          <Picture />
        </Drawing>
      </FadeIn>
    ))}
  </View>
);

export const ThreeSimpleSteps = ({ pageData, next }: SimplePageProps) => {
  const { color100, color500 } = getColor(pageData.themeColor);
  return (
    <>
      <View accessible style={styles.header}>
        <DisplayText style={[baseStyle.loud, styles.centred]}>{pageData.headerTitle}</DisplayText>
        <Text style={[baseStyle.formalStrongSmall, styles.centred]}>{pageData.headerSubtitle}</Text>
      </View>
      <CurvedContainer color={color100} isFilling>
        <ThreeSimpleStepsAnimation />
        <PageText text={pageData.text} />
        <NavigationButton text={pageData.buttonText} color={color500} onPress={next} />
      </CurvedContainer>
    </>
  );
};

const styles = StyleSheet.create({
  header: { marginTop: size(8), marginBottom: size(4), gap: size(2) },
  centred: { textAlign: 'center' },
  steps: {
    width: '100%',
    maxWidth: size(96),
    alignSelf: 'center',
    marginVertical: size(6),
    paddingHorizontal: size(4),
  },
  step: { width: '70%' },
});
