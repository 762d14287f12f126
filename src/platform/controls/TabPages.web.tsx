import { lazy, Suspense, useEffect, useState } from 'react';
import { Animated, useWindowDimensions, View } from 'react-native';
import type { TabPagesProps } from './MeasuredPager';

/** What stands in for the pager where it can't be fetched: a tap still turns the page. */
const PlainPages = ({ pages, index, renderTabBar }: TabPagesProps) => {
  const { width } = useWindowDimensions();
  const [position] = useState(() => new Animated.Value(index));
  useEffect(() => position.setValue(index), [position, index]);
  return (
    <View>
      {renderTabBar({ position: Animated.add(position, 0), width })}
      {pages[index]?.content}
    </View>
  );
};

// Imported outright by two screens, the pager would be part of the first load.
const Pager = lazy(() =>
  import('./MeasuredPager').then(
    ({ MeasuredPager }) => ({ default: MeasuredPager }),
    () => ({ default: PlainPages }),
  ),
);

export const TabPages = (props: TabPagesProps) => (
  <Suspense>
    <Pager {...props} />
  </Suspense>
);
