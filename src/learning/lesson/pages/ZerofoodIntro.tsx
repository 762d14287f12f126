/*
 * Renders an introduction with a logo in the picture header, a text, and a panel whose lines fade
 * in one by one above the button. The animated panel takes its words from the message catalogue,
 * while the page's other texts come from pageData. The button is there from the start and calls
 * next without waiting for the animation.
 */
import { StyleSheet, Text, View } from 'react-native';
import UnlimitedLogo from '@/illustrations/learning-tour-video/UnlimitedLogo';
import { getMessage } from '@/messages/catalogue';
import { LocaleText } from '@/ui/controls/LocaleText';
import { appTheme } from '@/ui/theme/appTheme';
import { column } from '@/ui/theme/column';
import { size } from '@/ui/theme/size';
import { CurvedContainer } from '../parts/CurvedContainer';
import { Drawing } from '../parts/Drawing';
import { FadeIn } from '../parts/FadeIn';
import { getColor } from '../parts/getColor';
import { NavigationButton } from '../parts/NavigationButton';
import { PageText } from '../parts/PageText';
import { PictureHeader } from '../parts/PictureHeader';
import type { SimplePageProps } from '../records';

const { baseStyle, colors } = appTheme;

const FADE = 500;
/**
 * Each entry is both the React key and the last part of a message id, so a new row needs a message
 * under the same name. The description's delay follows from the number of rows.
 */
const rows = ['part1', 'part2', 'part3'] as const;

/**
 * The rows start at 0, 500 and 1000 and the description at 1500, each as the fade before it ends.
 * The description is three messages in one paragraph, the middle one in another style. JSX drops
 * the line breaks between them, so any spaces have to be in the messages themselves.
 */
const ZerofoodAnimation = () => (
  <View style={styles.panel}>
    <LocaleText id="stepsToSuccess.zerofoodAnimation.title" style={styles.title} />
    {rows.map((row, index) => (
      <FadeIn key={row} accessible delay={index * FADE} duration={FADE} style={styles.pill}>
        <LocaleText
          id="stepsToSuccess.zerofoodAnimation.noText"
          style={[baseStyle.loudNormal, styles.word]}
        />
        <LocaleText
          id={`stepsToSuccess.zerofoodAnimation.${row}`}
          style={[baseStyle.primaryHeaderTiemposCompact, styles.word]}
        />
      </FadeIn>
    ))}
    <FadeIn delay={rows.length * FADE} duration={FADE}>
      <Text style={styles.description}>
        {getMessage('stepsToSuccess.zerofoodAnimation.description1')}
        <Text style={baseStyle.formalOriginalMedium}>
          {getMessage('stepsToSuccess.zerofoodAnimation.description2')}
        </Text>
        {getMessage('stepsToSuccess.zerofoodAnimation.description3')}
      </Text>
    </FadeIn>
  </View>
);

export const ZerofoodIntro = ({ pageData, next }: SimplePageProps) => (
  <>
    <PictureHeader pageData={pageData} height={size(100)}>
      <Drawing label="stepsToSuccess.header.unlimitedZerofood" style={styles.logo}>
        <UnlimitedLogo />
      </Drawing>
    </PictureHeader>
    <PageText text={pageData.text} containerStyle={styles.text} />
    <CurvedContainer color={getColor(pageData.themeColor).color100} isFilling>
      <ZerofoodAnimation />
      <NavigationButton text={pageData.buttonText} onPress={next} />
    </CurvedContainer>
  </>
);

/**
 * Aligning on the baseline keeps the two words of a pill on one line of writing although their
 * text styles differ.
 */
const styles = StyleSheet.create({
  logo: { marginTop: size(5) },
  text: { marginBottom: size(2) },
  panel: { ...column, gap: size(3), paddingHorizontal: size(8), backgroundColor: colors.green100 },
  title: { ...baseStyle.formalOriginalBold, textAlign: 'center' },
  pill: {
    flexDirection: 'row',
    alignItems: 'baseline',
    justifyContent: 'center',
    paddingVertical: size(1),
    borderWidth: 1,
    borderRadius: size(10),
    borderColor: colors.green400,
    backgroundColor: colors.primaryLight,
  },
  word: { color: colors.primaryDark, lineHeight: size(11) },
  description: { ...baseStyle.formalOriginal, textAlign: 'center' },
});
