import { useRef } from 'react';
import { type ScrollView, StyleSheet, View } from 'react-native';
import { getMessage, type PlainMessageKey } from '@/messages/catalogue';
import { SidewaysScroll } from '@/platform/controls/SidewaysScroll';
import { testIds } from '../testIds';
import { appTheme } from '../theme/appTheme';
import { size } from '../theme/size';
import { FilterItem } from './FilterItem';

const { colors } = appTheme;
const END_SPACE = size(5);

type FilterTabsProps = {
  tags: readonly { id: number; title: PlainMessageKey; testID?: string }[];
  selectedId?: number;
  onChange: (id: number) => void;
  /** The bar under the tabs takes the colour of the bookmarks' list. */
  isBookmark?: boolean;
};

/** More tabs than fit side by side. */
export const FilterTabs = ({ tags, selectedId = 0, onChange, isBookmark }: FilterTabsProps) => {
  const strip = useRef<ScrollView>(null);
  const starts = useRef(new Map<number, number>());
  const bringToFront = (id: number | undefined, animated: boolean) => {
    const start = id === undefined ? 0 : (starts.current.get(id) ?? 0);
    strip.current?.scrollTo({ x: Math.max(0, start - END_SPACE), animated });
  };

  const place = (id: number, start: number) => {
    const isFirstLayout = !starts.current.has(id);
    starts.current.set(id, start);
    if (isFirstLayout && id === selectedId) bringToFront(id, false);
  };

  return (
    <View style={styles.frame}>
      <View style={[styles.bar, isBookmark && styles.lightBar]} />
      <SidewaysScroll
        ref={strip}
        accessibilityRole="tablist"
        testID={testIds.BOOKMARK_TABS_SCROLL_VIEW}
        contentContainerStyle={styles.content}
      >
        {tags.map(({ id, title, testID }, position) => (
          <View key={`filter${id}`} onLayout={({ nativeEvent }) => place(id, nativeEvent.layout.x)}>
            <FilterItem
              id={id}
              title={getMessage(title)}
              isSelected={id === selectedId}
              testID={testID}
              onPress={() => {
                onChange(id);
                // The tab before it stays within reach.
                bringToFront(tags[position - 1]?.id, true);
              }}
            />
          </View>
        ))}
      </SidewaysScroll>
    </View>
  );
};

const styles = StyleSheet.create({
  frame: { backgroundColor: colors.primaryLight },
  content: { paddingHorizontal: END_SPACE },
  bar: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    height: size(2),
    borderTopWidth: 1,
    borderTopColor: colors.lightTone,
    backgroundColor: colors.warmTone,
  },
  lightBar: { backgroundColor: colors.primaryLight },
});
