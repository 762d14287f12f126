/*
 * Draws an optional heading and a table whose first row holds the column headings. Row 0 differs
 * from the rest in role, background and text style. With no rows the table is left out altogether,
 * and a heading can stand alone.
 */
import { StyleSheet, Text, View } from 'react-native';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';
import { BlockHeading } from './BlockHeading';
import { blockColours } from './contentBlockTypes';
import type { Block } from './records';

const { baseStyle, colors, metrics } = appTheme;

/**
 * A cell may be an empty string, which the block schema puts in for an odd value. It is still
 * drawn, so the cells after it keep their column.
 */
export const TableBlock = ({ content: { title, rows = [] } }: { content: Pick<Block, 'title' | 'rows'> }) => (
  <View style={styles.block}>
    <BlockHeading title={title} />
    {rows.length > 0 && (
      <View role="table" style={styles.table}>
        {rows.map((cells, row) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a row is its place
          <View key={row} role="row" style={[styles.row, row === 0 ? styles.head : styles.body]}>
            {cells.map((cell, column) => (
              // biome-ignore lint/suspicious/noArrayIndexKey: a cell is its place
              <View key={column} role={row === 0 ? 'columnheader' : 'cell'} style={styles.cell}>
                <Text style={row === 0 ? baseStyle.primaryFootnote : baseStyle.primaryFootnoteLight}>
                  {cell}
                </Text>
              </View>
            ))}
          </View>
        ))}
      </View>
    )}
  </View>
);

/**
 * The cells of a row share its width equally, so columns line up as long as the rows have equally
 * many cells: 2 get a half each, 3 a third. `overflow` clips the head's background to the rounded
 * corners.
 */
const styles = StyleSheet.create({
  block: { marginVertical: size(4), gap: size(2) },
  table: {
    marginHorizontal: size(4),
    overflow: 'hidden',
    borderWidth: 1,
    borderColor: colors.lightTone,
    borderRadius: metrics.borderRadius,
  },
  row: { flexDirection: 'row' },
  head: { backgroundColor: blockColours.creme },
  body: { borderTopWidth: 1, borderColor: colors.lightTone },
  cell: { flex: 1, padding: size(2) },
});
