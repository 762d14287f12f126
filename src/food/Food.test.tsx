import { fireEvent, screen } from '@testing-library/react-native';
import { renderInScreen } from '@tests/harness';
import { portionsToFraction } from '@/common/diary/indicators/portionsToFraction';
import type { FoodRecord } from '@/common/diary/records';
import { PlannerAreaTypes } from '@/common/diary/records';
import { screenIds } from '@/config/screenIds';
import { Food } from './Food';

const show = (item: FoodRecord) =>
  renderInScreen(<Food item={item} plannerAreaType={PlannerAreaTypes.SEARCH} testID="row" />);

const textsIn = (node: ReturnType<typeof screen.toJSON> | string): string => {
  if (node === null || typeof node === 'string') return node ?? '';
  if (Array.isArray(node)) return node.map(textsIn).join('');
  // Glyphs of the icon font say nothing.
  return node.props['aria-hidden'] ? '' : (node.children ?? []).map(textsIn).join('|');
};

test.each<[string, FoodRecord, string[]]>([
  [
    'a free food names no portions',
    { zetString: 'FREE', multiplePortionOrFractionOfZetValue: 2 },
    ['Pie', 'Free'],
  ],
  ['no Zets are free, whatever the text says', { zetString: '0', zets: 0 }, ['Pie', 'Free']],
  ['portions', { zetString: '3', multiplePortionOrFractionOfZetValue: 1.5 }, ['1½ x Pie', '3']],
  ['own foods carry a number', { zets: 2.5 }, ['Pie', '2½']],
  [
    'a Bonavit, or its Zets',
    { zetString: '6', isBonavitA: true, vittaraCategory: '3' },
    ['Pie', ' or ', '6'],
  ],
  [
    'words not found',
    { zetString: '1', missingWords: ['low', 'fat'] },
    ['Pie', '1', 'Missing ', 'low', ',', 'fat'],
  ],
])('%s', (_case, food, expected) => {
  show({ name: 'pie', displayName: 'Pie', ...food });
  expect(textsIn(screen.toJSON()).split('|').filter(Boolean)).toEqual(expected);
});

test.each([
  ['1', '1 kivo'],
  ['½', '½ kivo'],
  ['1½', '1½ kivos'],
])('%s is spoken as "%s"', (zetString, spoken) => {
  show({ displayName: 'Pie', zetString });
  expect(screen.getByLabelText(spoken)).toBeTruthy();
});

test('circles follow the category, given as text or number, and the flags; glyphs leave out fibre and calcium', () => {
  const calcium = ',Bonavit Calcium,';
  const fibre = ',Bonavit Fibre,';
  show({
    displayName: 'Pie',
    zetString: '1',
    vittaraCategory: '1',
    isBonavitB: true,
    isF: true,
    isC: true,
    isW: true,
  });
  const labels = screen.root.findAll((node) => node.props['aria-label'] && typeof node.type === 'string');
  expect(labels.map((node) => node.props['aria-label'])).toEqual([',Wholegrain,', calcium, fibre, '1 kivo']);
});

test.each([
  [undefined, screenIds.FOOD_DETAIL, 'Food Detail - pie'],
  [null, screenIds.FOOD_DETAIL, 'Food Detail - pie'],
  ['', screenIds.CUSTOM_FOOD_DETAIL, 'Custom Food Detail - pie'],
])('an own food id of %p opens %s', (customFoodId, expected, recordingScreenName) => {
  const item = { name: 'pie', displayName: 'Pie', customFoodId };
  const { navigation } = show(item);
  fireEvent.press(screen.getByTestId('row'));
  expect(navigation.goToPage).toHaveBeenCalledWith(expected, {
    passProps: expect.objectContaining({
      itemToDisplay: item,
      plannerAreaType: 'search',
      recordingScreenName,
    }),
  });
});

test.each([
  [0, '0'],
  [0.1, '0'],
  [0.666, '⅔'],
  [1.2, '1'],
  [1.333, '1⅓'],
  [2.25, '2¼'],
  ['2', '0'],
  [Number.NaN, '0'],
])('%p portions read "%s"', (portions, expected) => expect(portionsToFraction(portions)).toBe(expected));
