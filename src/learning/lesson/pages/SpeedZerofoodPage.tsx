/*
 * Renders a page with a picture header, a two-line heading, a text and a footer. The page is
 * stateless: it passes next and pageData on to the footer, along with the title colour taken from
 * the theme and the footer text.
 */
import { StyleSheet, Text, View } from 'react-native';
import { DisplayText } from '@/ui/controls/DisplayText';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';
import { getColor } from '../parts/getColor';
import { PageFooter } from '../parts/PageFooter';
import { PageText } from '../parts/PageText';
import { PictureHeader } from '../parts/PictureHeader';
import type { SimplePageProps } from '../records';

const { baseStyle, colors } = appTheme;

/**
 * The heading's wrapper is accessible, so a screen reader meets both lines as one element. In each
 * style array styles.line comes last, so its colour and centring win over the text style before
 * it.
 */
export const SpeedZerofoodPage = ({ pageData, next }: SimplePageProps) => (
  <>
    <PictureHeader pageData={pageData} height={size(43)} />
    <View accessible style={styles.heading}>
      <DisplayText style={[baseStyle.extremelyLoud, styles.line]}>{pageData.headerText}</DisplayText>
      <Text style={[styles.subHeading, styles.line]}>{pageData.subHeaderText}</Text>
    </View>
    <PageText text={pageData.text} containerStyle={styles.text} />
    <PageFooter
      pageData={pageData}
      next={next}
      titleColor={getColor(pageData.themeColor).color500}
      footerText={pageData.footerText}
    />
  </>
);

const styles = StyleSheet.create({
  heading: { marginTop: size(3), marginBottom: size(4), gap: size(4) },
  line: { color: colors.brandRed, textAlign: 'center' },
  subHeading: { ...baseStyle.primaryTiemposTextRegular, fontSize: size(7) },
  text: { marginBottom: size(2) },
});
