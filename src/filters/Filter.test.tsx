import { fireEvent, screen } from '@testing-library/react-native';
import { club, openAppAs, settle } from '@tests/harness';
import type { FilterContentType } from '@/common/search/searchFilterDefinitions';
import { filterForm, filterSearchType } from '@/common/search/searchFormConfig';
import { type SearchQuery, updateSearchQuery } from '@/common/search/searchQuery';
import { getCommunityTags } from '@/community/api/lookUpActions';
import { FilterContainer } from './FilterContainer';

const open = async (filterType: FilterContentType, query: SearchQuery = {}) => {
  const app = await openAppAs('online');
  const type = filterSearchType[filterType];
  app.store.dispatch(updateSearchQuery({ query, type }));
  await app.store.dispatch(getCommunityTags());
  await app.showScreen(FilterContainer, { filterType });
  return { ...app, stored: () => app.store.getState().searchQuery.queries[type] };
};
const press = async (label: string | RegExp) => {
  await fireEvent.press(screen.getByText(label, { includeHiddenElements: true }));
  await settle();
};

test.each([
  ['recipes', 'Cuisine', ['Italian', 'Thai'], { cuisine: 17 }, 10],
  ['recipesPlanner', 'Cooking type', ['Fakeaway'], { cookingType: 16 }, 4],
  ['successStories', 'Motivation', ['Going on holiday'], { stories: 8 }, 4],
  ['features', 'Seasonal', ['Summer'], { seasonal: 32 }, 4],
  ['community', 'Tags', ['Motivation'], { tags: 4 }, 7],
] as const)(
  '%s: %s offers what the market has, and applies a mask',
  async (type, group, ticked, mask, boxes) => {
    const app = await open(type, { query: 'soup' });
    await press(group);
    expect(screen.getAllByRole('checkbox')).toHaveLength(boxes);
    for (const label of ticked) await press(label);
    expect(screen.getByText(`${group} (${ticked.length})`)).toBeTruthy();
    expect(app.stored()).toEqual({ query: 'soup' });

    await press('Apply');
    expect(app.stored()).toMatchObject(mask);
    expect(app.navigation.dismissModal).toHaveBeenCalledTimes(1);
  },
);

test.each([
  ['recipes', {}],
  ['recipesPlanner', { useFoodPreferences: true }],
] as const)('%s: clearing keeps words and order, and searches only when applied', async (type, left) => {
  const kept = { query: 'soup', sort: '-id' };
  const app = await open(type, { ...kept, cuisine: 17, time: 1, useFoodPreferences: true });
  await press('Cuisine (2)');
  await press('Clear all filters');
  expect(screen.queryAllByRole('checkbox', { checked: true })).toHaveLength(Object.keys(left).length);
  expect(club.calls('/recipes')).toEqual([]);
  await press('Apply');
  expect(app.stored()).toEqual({ ...kept, ...left });
});

test('what is ticked but not applied stays out of the next search', async () => {
  const { store } = await open('recipes', { time: 1 });
  await press('Cuisine');
  await press('Thai');
  await screen.unmount();
  expect(store.getState().form[filterForm.recipes]?.values).toEqual({ time: 1 });
});
