/*
 * Draws a quotation between two large quote marks, with its source centred below: author, note and
 * photo, each left out when missing or empty. The marks are positioned absolutely and take no room
 * in the layout, so the margins and paddings around the text have to leave space for them.
 */
import { StyleSheet, Text, View } from 'react-native';
import { Icon } from '@/ui/icons/Icon';
import { iconNames } from '@/ui/icons/iconNames';
import { ImageView } from '@/ui/pictures/ImageView';
import { RichText } from '@/ui/richText/RichText';
import { appTheme } from '@/ui/theme/appTheme';
import { circle } from '@/ui/theme/circle';
import { size } from '@/ui/theme/size';
import type { Block } from './records';

const { baseStyle, colors, htmlStyle } = appTheme;

/**
 * Shared by both marks, so that they can't differ in size or colour.
 */
const mark = { name: iconNames.DOUBLE_QUOTE, size: size(17), color: colors.red200 };

/**
 * `author` also steers the layout: without one, the block gets padding at its foot and the closing
 * mark moves down into it.
 */
type QuotationBlockProps = { content: Pick<Block, 'quotation' | 'author' | 'note' | 'authorPhoto'> };

/** The quotation is markup: pass what a member wrote through `escapeHtml`. */
export const QuotationBlock = ({
  content: { quotation, author, note, authorPhoto },
}: QuotationBlockProps) => (
  <View style={[styles.block, !author && styles.unsigned]}>
    <Icon {...mark} style={styles.opening} />
    <Icon
      {...mark}
      style={[styles.closing, !author && styles.atFoot, !!author && authorPhoto && styles.abovePhoto]}
    />
    <RichText
      text={quotation}
      customHtmlStyle={htmlStyle.quotation}
      addLineBreaks={false}
      containerStyle={styles.quotation}
    />
    <View style={styles.source}>
      {!!author && <Text style={styles.author}>{author}</Text>}
      {!!note && <Text style={styles.note}>{note}</Text>}
      {!!authorPhoto?.src && <ImageView source={{ uri: authorPhoto.src }} style={styles.photo} />}
    </View>
  </View>
);

/**
 * The closing mark's `bottom` depends on what stands under the quotation: 30 with an author, 90
 * with an author and a photo, 0 without an author. The last two override `closing` because they
 * come later in the style array, so the order there matters.
 */
const styles = StyleSheet.create({
  block: { marginTop: size(7), marginBottom: size(2) },
  // The font's glyph is a closing mark.
  opening: { position: 'absolute', top: 10, left: size(4), transform: [{ rotate: '180deg' }] },
  closing: { position: 'absolute', bottom: 30, right: size(4) },
  unsigned: { paddingBottom: size(6) },
  atFoot: { bottom: 0 },
  abovePhoto: { bottom: 90 },
  quotation: { marginTop: 30, paddingHorizontal: size(8) },
  source: { alignItems: 'center', paddingHorizontal: size(4) },
  author: { ...baseStyle.details, color: colors.brandRed, textAlign: 'center' },
  note: { ...baseStyle.formalLight, color: colors.midTone, textAlign: 'center' },
  photo: { ...circle(size(15)), marginVertical: size(2) },
});
