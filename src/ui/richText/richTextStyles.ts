import type { TextStyle } from 'react-native';
import { appTheme } from '../theme/appTheme';
import type { HtmlSheet } from '../theme/htmlStyle';
import type { TextRun, TextTag } from './textBlocks';

const { colors, fonts } = appTheme;

/** Screens often style only paragraphs and bold text; the rest then follows the paragraphs. */
const fallback: Partial<HtmlSheet> = {
  strong: { fontFamily: fonts.SANS_SERIF_BOLD },
  em: { fontFamily: fonts.SANS_SERIF_ITALIC },
  u: { textDecorationLine: 'underline' },
  s: { textDecorationLine: 'line-through' },
  a: { color: colors.brandRed },
};

const inlineAttributes = ['fontFamily', 'fontSize', 'lineHeight', 'color', 'textDecorationLine'] as const;

export const blockStyle = (sheet: Partial<HtmlSheet>, tag: TextTag): TextStyle | undefined =>
  tag === 'div' ? { ...sheet.p, paddingBottom: 0 } : (sheet[tag] ?? sheet.p);

/**
 * What a tag changes against running text: so a bold word in a link stays red, an underlined one in bold
 * stays bold, and both keep the size of a heading around them.
 */
const changeOf = (sheet: Partial<HtmlSheet>, tag: keyof HtmlSheet): TextStyle => {
  const style = sheet[tag] ?? fallback[tag] ?? {};
  const changed = inlineAttributes.filter(
    (name) => style[name] !== undefined && style[name] !== sheet.p?.[name],
  );
  return Object.fromEntries(changed.map((name) => [name, style[name]]));
};

export const runStyle = (sheet: Partial<HtmlSheet>, { tags, link }: TextRun): TextStyle =>
  Object.assign({}, ...[...tags, ...(link ? ['a' as const] : [])].map((tag) => changeOf(sheet, tag)));
