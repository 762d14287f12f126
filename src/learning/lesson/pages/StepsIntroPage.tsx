/*
 * Renders an introduction to the steps: a picture header carrying up to three heading lines, then
 * a text and a button that calls next. The page is stateless and takes its content from pageData.
 */
import { StyleSheet, View } from 'react-native';
import { DisplayText } from '@/ui/controls/DisplayText';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';
import { NavigationButton } from '../parts/NavigationButton';
import { PageText } from '../parts/PageText';
import { PictureHeader } from '../parts/PictureHeader';
import type { SimplePageProps } from '../records';

const { baseStyle, colors, htmlStyle } = appTheme;

/**
 * Each heading line is tested with !!, so a missing or empty one takes no space and adds no gap,
 * and no bare string lands in the View. The wrapper is accessible, so the lines that remain are
 * read together as one element.
 */
export const StepsIntroPage = ({ pageData, next }: SimplePageProps) => {
  const { title, subtitle, subtitleBold } = pageData;
  return (
    <>
      <PictureHeader pageData={pageData} height={size(86)}>
        <View accessible style={styles.heading}>
          {!!title && <DisplayText style={styles.title}>{title}</DisplayText>}
          {!!subtitle && <DisplayText style={styles.subtitle}>{subtitle}</DisplayText>}
          {!!subtitleBold && <DisplayText style={styles.subtitleBold}>{subtitleBold}</DisplayText>}
        </View>
      </PictureHeader>
      <PageText text={pageData.text} customHtmlStyle={sheet} containerStyle={styles.text} />
      <NavigationButton text={pageData.buttonText} onPress={next} />
    </>
  );
};

/**
 * Replaces the sheet's strong entry as a whole rather than merging with it, so nothing of the
 * earlier strong style carries over.
 */
const sheet = { ...htmlStyle.medium, strong: { ...baseStyle.formal, color: colors.brandRed } };

const styles = StyleSheet.create({
  heading: { marginTop: size(6), gap: size(1) },
  title: { ...baseStyle.normal, textAlign: 'center' },
  subtitle: { ...baseStyle.formalOriginalLarge, fontSize: size(5), textAlign: 'center' },
  subtitleBold: {
    ...baseStyle.primaryHeaderTiemposSemiBold,
    fontSize: size(10),
    lineHeight: size(11),
    color: colors.brandRed,
    textAlign: 'center',
  },
  text: { marginTop: size(6) },
});
