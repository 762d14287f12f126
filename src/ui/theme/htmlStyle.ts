/*
 * Builds the sheets of styles by HTML tag that rich text can be drawn with. Each sheet starts from
 * one running text style, from which paragraphs, lists, links and lines through or under the text
 * are derived, while bold, italic and headings come from the base style.
 */
import type { TextStyle } from 'react-native';
import type { BaseStyle } from './baseStyle';
import type { Colors } from './colors';
import { size } from './size';

export type HtmlTag =
  'p' | 'li' | 'ul' | 'strong' | 'b' | 's' | 'i' | 'em' | 'u' | 'a' | 'h1' | 'h2' | 'h3' | 'h4' | 'h5' | 'h6';

export type HtmlSheet = Record<HtmlTag, TextStyle>;

export const buildHtmlStyle = ({ colors }: { colors: Colors }, baseStyle: BaseStyle) => {
  const sheet = (text: TextStyle = {}, headingSpace = 0): HtmlSheet => {
    // With a headingSpace of 8, an h2 gets 16 above and 8 below, and an h1 gets 16 on both sides.
    // The default of 0 leaves headings without space.
    const heading = (style: TextStyle, below = headingSpace): TextStyle => ({
      ...style,
      marginTop: 2 * headingSpace,
      paddingBottom: below,
    });
    // The paragraph's own padding follows the spread and wins: the 15 that large passes in reaches
    // li and ul, but not p.
    return {
      p: { ...text, paddingBottom: size(3) },
      li: text,
      ul: text,
      strong: baseStyle.primaryOriginalBold,
      b: baseStyle.primaryOriginalBold,
      s: { ...text, textDecorationLine: 'line-through' },
      i: baseStyle.primaryOriginalItalic,
      em: baseStyle.primaryOriginalItalic,
      u: { ...text, textDecorationLine: 'underline' },
      a: { ...text, color: colors.brandRed },
      h1: heading(baseStyle.confident, 2 * headingSpace),
      h2: heading(baseStyle.strong),
      h3: heading(baseStyle.strong),
      h4: heading(baseStyle.primaryOriginalBold),
      h5: heading(baseStyle.primaryElegant),
      h6: heading(baseStyle.primaryElegant),
    };
  };

  const running = { ...baseStyle.primaryOriginal, color: colors.primaryDark };
  return {
    large: sheet({ ...baseStyle.primaryOriginal, color: colors.darkTone, paddingBottom: 15 }),
    mediumLight: sheet({
      ...baseStyle.secondaryHeaderTiempos,
      color: colors.primaryLight,
      lineHeight: 30,
    }),
    medium: sheet(running),
    smallLight: sheet(baseStyle.primaryFootnoteLight),
    mediumBold: sheet({ ...baseStyle.formalOriginalMedium, color: colors.primaryDark }),
    quotation: sheet({ ...baseStyle.strong, color: colors.primaryDark, textAlign: 'center' }),
    staticContent: sheet(running, size(2)),
    formalOriginalLargeBaseStyle: sheet(baseStyle.formalOriginalLarge),
    centeredRobotoFormalTextBaseStyle: sheet(baseStyle.formalOriginal),
    normalBaseStyle: sheet(baseStyle.normal),
  };
};
