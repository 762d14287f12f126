import { useRef } from 'react';
import { FlatList, Pressable, StyleSheet, Text, View } from 'react-native';
import { appTheme } from '../theme/appTheme';
import { size } from '../theme/size';

const { colors, fonts } = appTheme;

export type WheelColumnProps = {
  label: string;
  entries: readonly string[];
  selected: string;
  onSelect: (entry: string) => void;
};

const ROW = size(11);
const ROWS_ABOVE = 2;

/** A wheel: the entry that comes to rest in the middle is the chosen one. */
export const WheelColumn = ({ label, entries, selected, onSelect }: WheelColumnProps) => {
  const list = useRef<FlatList<string>>(null);
  // The list also reports scrolling while it is being set up, which chooses nothing.
  const isTurned = useRef(false);
  const index = Math.max(0, entries.indexOf(selected));

  const select = (next: number) => {
    const entry = entries[Math.min(Math.max(next, 0), entries.length - 1)];
    if (entry !== undefined && entry !== selected) onSelect(entry);
  };
  const turnTo = (next: number) => {
    if (next < 0 || next >= entries.length) return;
    list.current?.scrollToOffset({ offset: next * ROW });
    select(next);
  };

  return (
    <View
      style={styles.column}
      accessible
      accessibilityRole="adjustable"
      accessibilityLabel={label || undefined}
      accessibilityValue={{ text: selected }}
      accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
      onAccessibilityAction={({ nativeEvent }) =>
        turnTo(index + (nativeEvent.actionName === 'increment' ? 1 : -1))
      }
    >
      <View style={styles.middle} />
      <FlatList
        ref={list}
        data={entries}
        keyExtractor={(entry) => entry}
        getItemLayout={(_data, row) => ({ length: ROW, offset: ROW * row, index: row })}
        initialScrollIndex={index}
        contentContainerStyle={styles.content}
        showsVerticalScrollIndicator={false}
        // Android cuts an interval to whole pixels, and the error would grow with each row.
        snapToOffsets={entries.map((_entry, row) => row * ROW)}
        decelerationRate="fast"
        scrollEventThrottle={16}
        onScrollBeginDrag={() => {
          isTurned.current = true;
        }}
        onScroll={({ nativeEvent }) => {
          if (isTurned.current) select(Math.round(nativeEvent.contentOffset.y / ROW));
        }}
        onMomentumScrollEnd={() => {
          isTurned.current = false;
        }}
        renderItem={({ item, index: row }) => (
          <Pressable style={styles.row} onPress={() => turnTo(row)}>
            <Text
              numberOfLines={1}
              maxFontSizeMultiplier={1.3}
              style={[styles.entry, item === selected && styles.selected]}
            >
              {item}
            </Text>
          </Pressable>
        )}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  column: { flex: 1, height: ROW * (2 * ROWS_ABOVE + 1) },
  middle: {
    position: 'absolute',
    top: ROW * ROWS_ABOVE,
    left: 0,
    right: 0,
    height: ROW,
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderColor: colors.lightTone,
  },
  content: { paddingVertical: ROW * ROWS_ABOVE },
  row: { height: ROW, alignItems: 'center', justifyContent: 'center' },
  entry: { fontFamily: fonts.SANS_SERIF_MEDIUM, fontSize: 18, color: colors.darkTone },
  selected: { color: colors.brandRed },
});
