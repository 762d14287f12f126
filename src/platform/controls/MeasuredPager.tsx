import { type ReactNode, useState } from 'react';
import { type Animated, Platform, StyleSheet, useWindowDimensions, View, type ViewStyle } from 'react-native';
import { TabView } from 'react-native-tab-view';

export type TabBarState = {
  /** The page in view, with fractions while it moves. Drives only opacity and transforms. */
  position: Animated.AnimatedInterpolation<number>;
  width: number;
};

export type TabPagesProps = {
  pages: readonly { key: string; content: ReactNode }[];
  index: number;
  onIndexChange: (index: number) => void;
  renderTabBar: (state: TabBarState) => ReactNode;
  swipeEnabled?: boolean;
};

/** A pager has no height of its own; this one takes that of the page in view, so it can lie in a scroll view. */
export const MeasuredPager = ({ pages, index, onIndexChange, renderTabBar, swipeEnabled }: TabPagesProps) => {
  const { width } = useWindowDimensions();
  const [heights, setHeights] = useState<Record<string, number>>({});
  const shownKey = pages[index]?.key ?? '';

  return (
    <TabView
      navigationState={{ index, routes: pages.map(({ key }) => ({ key })) }}
      onIndexChange={onIndexChange}
      swipeEnabled={swipeEnabled}
      initialLayout={{ width }}
      style={[styles.ownHeight, styles.frame]}
      pagerStyle={[styles.ownHeight, { height: heights[shownKey] ?? 1 }]}
      renderTabBar={({ position, layout }) => renderTabBar({ position, width: layout.width })}
      renderScene={({ route: { key } }) => (
        <View
          style={styles.page}
          // The tab key reaches every page.
          onFocus={() => key !== shownKey && onIndexChange(pages.findIndex((page) => page.key === key))}
          onLayout={({ nativeEvent: { layout } }) =>
            setHeights((known) => ({ ...known, [key]: layout.height }))
          }
        >
          {pages.find((page) => page.key === key)?.content}
        </View>
      )}
    />
  );
};

const styles = StyleSheet.create({
  ownHeight: { flex: undefined, flexGrow: 0, flexShrink: 0, flexBasis: 'auto' },
  // Merely hidden, what a browser gives the focus to would be scrolled into view, and the tabs out of it for good.
  frame: { ...(Platform.OS === 'web' && ({ overflowX: 'clip', overflowY: 'clip' } as ViewStyle)) },
  page: { position: 'absolute', top: 0, left: 0, right: 0 },
});
