/*
 * Renders the page that ends a step: a looping animation with the title over it, a text, and a
 * button in a tinted curved panel. The page holds no state, and the button calls next.
 */
import { StyleSheet, View } from 'react-native';
import { getMessage } from '@/messages/catalogue';
import { AnimationPlayer } from '@/platform/media/AnimationPlayer';
import { DisplayText } from '@/ui/controls/DisplayText';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';
import { CurvedContainer } from '../parts/CurvedContainer';
import { getColor } from '../parts/getColor';
import { NavigationButton } from '../parts/NavigationButton';
import { PageText } from '../parts/PageText';
import type { SimplePageProps } from '../records';

const { animations, baseStyle, htmlStyle, metrics } = appTheme;

/**
 * The animation fills the stage absolutely and comes before the title, so the title is drawn on
 * top. The || also replaces an empty buttonText with the general "next" message, which ?? would
 * not.
 */
export const StepEndPage = ({ pageData, next }: SimplePageProps) => (
  <>
    <View style={styles.body}>
      <View style={styles.stage}>
        <AnimationPlayer source={animations.stepEnd} loop style={StyleSheet.absoluteFill} />
        <DisplayText style={styles.title}>{pageData.title}</DisplayText>
      </View>
      <PageText text={pageData.text} customHtmlStyle={sheet} />
    </View>
    <CurvedContainer color={getColor(pageData.themeColor).color100}>
      <NavigationButton text={pageData.buttonText || getMessage('general.cta.next')} onPress={next} />
    </CurvedContainer>
  </>
);

/**
 * Order matters in p: the large text style overrides the bold sheet, and the size, line height and
 * alignment below override both.
 */
const sheet = {
  ...htmlStyle.mediumBold,
  p: {
    ...htmlStyle.mediumBold.p,
    ...baseStyle.formalOriginalLarge,
    fontSize: 18,
    lineHeight: size(7),
    textAlign: 'center',
  },
} as const;

/**
 * An absolutely placed animation adds no height, so the stage needs minHeight to give it room.
 */
const styles = StyleSheet.create({
  body: { flexGrow: 1, justifyContent: 'center', gap: size(4), paddingTop: size(4) },
  stage: {
    minHeight: size(metrics.isCompactDevice ? 78 : 90),
    alignItems: 'center',
    justifyContent: 'center',
  },
  title: {
    ...baseStyle.veryLoud,
    width: size(68),
    fontSize: size(27),
    lineHeight: size(26),
    textAlign: 'center',
  },
});
