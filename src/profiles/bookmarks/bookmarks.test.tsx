import { fireEvent, screen } from '@testing-library/react-native';
import { club, openAppAs, settle } from '@tests/harness';
import { BookmarksContainer } from './BookmarksContainer';

const rows = () => screen.queryAllByRole('link').map(({ props }) => props.accessibilityLabel);

test('a group member opens on the tab asked for, has no community tab, and finds "See all" next time', async () => {
  const app = await openAppAs('group');
  const entry = { id: 'same', _type: 'FeatureTile', title: 'Soup', link: '/features/soup' };
  const bookmarks = [entry, entry, { ...entry, link: '' }, { ...entry, _type: 'Unknown' }];
  club.answer('GET /pages/vittara-bookmarks-page', { status: 200, body: { data: { bookmarks } } });
  const shown = await app.showScreen(BookmarksContainer, { preSelectTab: 1 });
  expect(screen.getByRole('tab', { selected: true })).toHaveTextContent('Vittara');
  expect(screen.getAllByRole('tab')).toHaveLength(6);
  expect(rows()).toEqual(['Food guides', 'Vittara essentials', 'Soup', 'Soup']);

  shown.unmount();
  expect(app.store.getState().bookmarks).toEqual({ tileType: null, page: 0 });
});

test('a page that failed is asked for again, and no more than that page', async () => {
  const app = await openAppAs('online');
  club.state.community.bookmarks[10002] = Array.from({ length: 13 }, (_, index) => ({
    subjectId: String(3001 + index),
    subjectKind: 0,
  }));
  await app.showScreen(BookmarksContainer, { preSelectTab: 4 });
  club.answerOnce('GET /articles', { status: 500 });
  fireEvent.press(screen.getByText('Load more'));
  await settle();
  expect(rows()).toHaveLength(6);
  fireEvent.press(screen.getByText('Try again'));
  await settle();
  expect(app.store.getState().bookmarks.page).toBe(1);
  expect(club.calls('GET /articles')).toHaveLength(3);
  expect(rows().length).toBeGreaterThan(6);
});
