/*
 * Draws an optional heading over a list whose entries each have a marker and rich text side by
 * side. Without entries the heading stands alone.
 */
import { StyleSheet, Text, View } from 'react-native';
import { RichText } from '@/ui/richText/RichText';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';
import { BlockHeading } from './BlockHeading';
import type { Block } from './records';

const { baseStyle, htmlStyle } = appTheme;

/**
 * Any other `listType`, a missing one included, gives bullets.
 */
const NUMBERED = 0;
const itemSheet = {
  ...htmlStyle.medium,
  p: { ...htmlStyle.medium.p, lineHeight: size(5), paddingBottom: 0 },
};

type ListBlockProps = { content: Pick<Block, 'title' | 'listType' | 'listItems'> };

/**
 * Numbers come from the place in the array: the entries Chop and Stir get 1 and 2.
 */
export const ListBlock = ({ content: { title, listType, listItems = [] } }: ListBlockProps) => (
  <View style={styles.block}>
    <BlockHeading title={title} />
    <View role="list" style={styles.list}>
      {listItems.map(({ listItem }, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: an entry is its place
        <View key={index} role="listitem" style={styles.row}>
          <Text style={styles.marker}>{listType === NUMBERED ? index + 1 : '•'}</Text>
          <RichText text={listItem} customHtmlStyle={itemSheet} containerStyle={styles.item} />
        </View>
      ))}
    </View>
  </View>
);

/**
 * The marker's `lineHeight` equals that of the paragraphs in `itemSheet`, which keeps it level
 * with the entry's first line. `flex: 1` lets the text wrap in the width the marker leaves.
 */
const styles = StyleSheet.create({
  block: { marginBottom: size(4), paddingRight: size(4) },
  list: { marginTop: size(1) },
  row: { flexDirection: 'row', marginHorizontal: size(1), marginVertical: 2 },
  marker: { ...baseStyle.strong, fontSize: size(4), lineHeight: size(5), paddingLeft: size(4) },
  item: { flex: 1, paddingLeft: size(3), paddingRight: 0, paddingBottom: size(1) },
});
