/*
 * Lays out the lesson page that presents the Bonavit choices, from the picture and title drawing
 * down to the footer with the button onwards. All content comes from `pageData`, and its theme
 * colour tints the lines between the choices.
 */
import { Fragment } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';
import { RemoteDrawing } from '../parts/Drawing';
import { getColor } from '../parts/getColor';
import { PageFooter } from '../parts/PageFooter';
import { PageText } from '../parts/PageText';
import { PictureHeader } from '../parts/PictureHeader';
import type { LearningPage, SimplePageProps } from '../records';

const { baseStyle, colors } = appTheme;

/**
 * Footer text is passed on for these slugs only. Other pages drop it, even when the data contains
 * one.
 */
const slugsWithFooterText = ['bonavit-a', 'bonavit-b'];

type ListProps = { bonavitsListItems: LearningPage['bonavitItems']; color: string };

/**
 * A rule is drawn before each choice but the first, so three choices get two rules. The key joins
 * both texts, so entries need to differ in at least one of them. `accessible` makes a choice and
 * its subtext one element for screen readers.
 */
const BonavitsChoicesList = ({ bonavitsListItems = [], color }: ListProps) => (
  <View style={styles.list}>
    {bonavitsListItems.map(({ text, subText }, index) => (
      <Fragment key={`${text} ${subText}`}>
        {index > 0 && <View style={[styles.rule, { backgroundColor: color }]} />}
        <View accessible style={styles.item}>
          <Text style={styles.choice}>{text}</Text>
          {!!subText && <Text style={styles.subText}>{subText}</Text>}
        </View>
      </Fragment>
    ))}
  </View>
);

/**
 * Returns a fragment, so these parts become direct children of the sliding page and share its
 * column layout.
 */
export const BonavitsChoices = ({ pageData, next }: SimplePageProps) => (
  <>
    <PictureHeader pageData={pageData} height={size(42)} />
    <RemoteDrawing
      image={pageData.titleSVG}
      label="stepsToSuccess.a11y.bonavitChoices"
      style={styles.title}
    />
    <PageText text={pageData.text} addLineBreaks />
    <Text style={styles.listTitle}>{pageData.bonavitListTitle}</Text>
    <BonavitsChoicesList
      bonavitsListItems={pageData.bonavitItems}
      color={getColor(pageData.themeColor).color200}
    />
    <PageFooter
      pageData={pageData}
      next={next}
      titleColor={colors.brandRed}
      footerText={slugsWithFooterText.includes(pageData.slug ?? '') ? pageData.footerText : undefined}
    />
  </>
);

/**
 * The title's negative top margin pulls the drawing up over the bottom of the header picture, so a
 * change to either height shifts the overlap.
 */
const styles = StyleSheet.create({
  title: { height: 200, marginTop: -size(10), marginBottom: size(4) },
  listTitle: { ...baseStyle.primaryHeaderTiemposSemiBold, fontSize: size(4), textAlign: 'center' },
  list: {
    alignItems: 'center',
    gap: size(3),
    marginTop: size(3),
    marginBottom: size(6),
    marginHorizontal: size(4),
  },
  rule: { width: size(40), height: 1 },
  item: { gap: size(1) },
  choice: { ...baseStyle.smallButton, color: colors.primaryDark, textAlign: 'center' },
  subText: { ...baseStyle.dataLabelsMedium, textAlign: 'center' },
});
