import { fireEvent, screen } from '@testing-library/react-native';
import { renderInScreen } from '@tests/harness';
import { Animated } from 'react-native';
import { generateItemKey } from '../lists/generateItemKey';
import { getScaleX } from '../lists/scrollingWidth';
import { FilterButton } from './FilterButton';
import { StartChatButton } from './StartChatButton';

test('a floating button shrinks over the first 60 points', () => {
  const widthAt = (offset: number) =>
    (getScaleX(new Animated.Value(offset), 100, 48) as unknown as { __getValue: () => number }).__getValue();
  expect([-20, 0, 30, 60, 500].map(widthAt)).toEqual([100, 100, 74, 48, 48]);
});

test.each([
  [0, '0 filters applied', 0],
  [1, '1 filter applied', 1],
  [3, '3 filters applied', 1],
])('%i filters are told as "%s"', (count, label, shownCounts) => {
  const { navigation } = renderInScreen(
    <FilterButton count={count} scrollY={new Animated.Value(0)} filterType="recipes" />,
  );
  fireEvent.press(screen.getByRole('button', { name: label }));
  expect(screen.queryAllByText(`(${count})`, { includeHiddenElements: true })).toHaveLength(shownCounts);
  expect(navigation.showModal).toHaveBeenCalledWith('hv.filter', { passProps: { filterType: 'recipes' } });
});

test('the composer gets what the page hands to the post button', () => {
  const { navigation } = renderInScreen(<StartChatButton hiddenForA11y={false} communityGroup="a" />);
  fireEvent.press(screen.getByRole('button', { name: 'Create post' }));
  expect(navigation.showModal).toHaveBeenCalledWith('hv.create_post', { passProps: { communityGroup: 'a' } });
});

test('row keys', () => {
  expect(generateItemKey({ id: 'abc' }, 3, 'article')).toBe('article-abc');
  expect(generateItemKey(undefined, 3, 'article')).toBe('article-3');
});
