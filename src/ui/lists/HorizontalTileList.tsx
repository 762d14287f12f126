import { Fragment, type ReactNode } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { SidewaysScroll } from '@/platform/controls/SidewaysScroll';
import { size } from '../theme/size';

type HorizontalTileListProps<Entry> = {
  data: readonly Entry[];
  renderItem: (entry: Entry, index: number) => ReactNode;
  contentContainerStyle?: StyleProp<ViewStyle>;
  testID?: string;
};

/** A handful of tiles side by side, all drawn at once. */
export const HorizontalTileList = <Entry,>({
  data,
  renderItem,
  contentContainerStyle,
  testID,
}: HorizontalTileListProps<Entry>) => (
  <SidewaysScroll
    tabIndex={0}
    testID={testID}
    style={styles.list}
    contentContainerStyle={[styles.content, contentContainerStyle]}
  >
    {data.map((entry, index) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: entries need no id, and keep their places
      <Fragment key={index}>{renderItem(entry, index)}</Fragment>
    ))}
  </SidewaysScroll>
);

const styles = StyleSheet.create({
  list: { flexGrow: 0, flexShrink: 0 },
  content: { gap: size(3), paddingHorizontal: size(4) },
});
