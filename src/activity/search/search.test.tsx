import { act, fireEvent, screen } from '@testing-library/react-native';
import { club, holdTime, openAppAs, type Reply, settle } from '@tests/harness';
import { getBookmarks } from '@/common/interactions/bookmarkActions';
import { onBack } from '@/navigation/back';
import { isAndroid } from '@/platform/system/platformFlags';
import { deleteCustomActivity } from '../types/activityTypeActions';
import { ActivityBookmarksContainer } from './ActivityBookmarksContainer';
import { ActivitySearchContainer, type ActivitySearchScreenProps } from './ActivitySearchContainer';

jest.mock('@/navigation/back', () => ({ onBack: jest.fn(() => ({ remove: () => {} })) }));

const rows = () => screen.queryAllByTestId('ActivitySearchItem').map(({ props }) => props.accessibilityLabel);
const page = (data: object[]): Reply => ({ body: { data, pagination: { offset: 0, total: data.length } } });

const openSearch = async (props: ActivitySearchScreenProps = {}) => {
  const app = await openAppAs('group');
  await app.showScreen(ActivitySearchContainer, props);
  return app;
};
const submit = (text: string) => {
  fireEvent.changeText(screen.getByTestId('ActivitySearchField'), text);
  fireEvent(screen.getByTestId('ActivitySearchField'), 'submitEditing');
};
const searchFor = async (text: string) => {
  submit(text);
  await settle();
};
const dragToEnd = async () => {
  fireEvent(screen.getByTestId('ActivitySearchScroll'), 'scrollBeginDrag', {
    nativeEvent: { contentOffset: { y: 0 } },
  });
  fireEvent(screen.getByTestId('ActivitySearchScroll'), 'endReached');
  await settle();
};

const logged = (activityTypeId: string, activityTypeTitle: string, more = {}) => ({
  id: activityTypeTitle,
  plannedDate: '2026-01-01',
  status: 1,
  activityTypeId,
  activityTypeTitle,
  ...more,
});
const video = (id: string, title: string) =>
  logged('1', 'Cardio', { activitySource: 1, activityMetadata: { id, title } });

test.each([
  [
    'each type and each video once',
    [
      logged('7', 'Walking'),
      video('81', 'Step'),
      logged('7', 'Walking'),
      video('82', 'Box'),
      video('81', 'Step'),
    ],
    ['Walking', 'Video: Step', 'Video: Box'],
  ],
  ['nothing of a tracker’s', [logged('9', 'Run', { isReadOnly: true })], []],
])('the recent list holds %s', async (_, recent, expected) => {
  club.answer('GET /activities', page(recent));
  await openSearch();
  expect(screen.getByTestId('RecentActivitiesTab')).toBeTruthy();
  expect(rows()).toEqual(expected);
});

const types = [
  { id: '1', title: 'Yoga', isSystem: true },
  { id: '2', title: 'archery' },
];

test.each<[Reply]>([[page([])], ['hangs'], [{ status: 503 }]])(
  'a newcomer gets all types by title, after a retry too, with the favourites answered %j',
  async (favourites) => {
    club.answer('GET /activities', page([]));
    club.answer('GET /favourites', favourites);
    club.answer('GET /activity-types', { status: 500 });
    await openSearch();
    expect(screen.queryByText(/^Get started/)).toBeNull();
    club.answer('GET /activity-types', page(types));
    fireEvent.press(screen.getByText('Try again'));
    await settle();
    expect(screen.getByText(/^Get started/)).toBeTruthy();
    expect(screen.queryByText('Try again')).toBeNull();
    expect(rows()).toEqual(['archery', 'Yoga']);
  },
);

test('the types wait ten seconds at most for what was logged before', async () => {
  const pass = holdTime();
  club.answer('GET /activities', 'hangs');
  club.answer('GET /favourites', page([]));
  club.answer('GET /activity-types', page(types));
  await openSearch();
  expect(rows()).toEqual([]);
  pass(10_000);
  expect(rows()).toEqual(['archery', 'Yoga']);
});

test.each([
  ['walk', 'ActivitiesTab', 'Walking'],
  ['salsa', 'VideosTab', 'Salsa basics'],
  ['zzz', 'ActivitiesTab', 'No search results found'],
])('a search for "%s" opens on %s, and Cancel returns to the tab before', async (text, tab, found) => {
  await openSearch();
  fireEvent.press(screen.getByTestId('BookmarkedActivitiesTab'));
  await searchFor(' ');
  expect(screen.queryByText('Cancel')).toBeNull();
  await searchFor(text);
  expect(screen.getByTestId(tab)).toBeSelected();
  expect(screen.getByText(found)).toBeTruthy();
  fireEvent.press(screen.getByText('Cancel'));
  expect(screen.getByTestId('BookmarkedActivitiesTab')).toBeSelected();
});

test('a video that is bookmarked in a search stands among the bookmarks at once', async () => {
  await openSearch();
  fireEvent.press(screen.getByTestId('BookmarkedActivitiesTab'));
  await searchFor('salsa');
  fireEvent.press(screen.getByTestId('ActivityVideoTileBookmarkButton'));
  await settle();
  fireEvent.press(screen.getByText('Cancel'));
  await settle();
  expect(rows()).toEqual(['Salsa basics']);
});

test('an own type that is deleted from among the results is no longer counted', async () => {
  const app = await openSearch();
  club.answer('GET /activity-types', page([{ id: '900', title: 'Skipping', isSystem: false }]));
  club.answer('DELETE /activity-types/900', { status: 204 });
  await searchFor('skip');
  expect(screen.getByText('Activities (1)')).toBeTruthy();
  await act(() => app.store.dispatch(deleteCustomActivity('900')));
  expect(screen.getByText('Activities (0)')).toBeTruthy();
});

test('a failed search is not taken for an empty one', async () => {
  await openSearch();
  club.answerOnce('GET /activity-types', { status: 500 });
  await searchFor('zzz');
  expect(screen.queryByText('No search results found')).toBeNull();
  expect(screen.getByText('Try again')).toBeTruthy();
});

test.each([
  ['CustomActivitiesTab', true, false],
  ['RecentActivitiesTab', false, true],
])(
  'searched from %s, a type with isSystem %s is the member’s own: %s',
  async (tab, isSystem, isCustomActivity) => {
    const app = await openSearch();
    fireEvent.press(screen.getByTestId(tab));
    await settle();
    club.answer('GET /activity-types', page([{ id: '900', title: 'Skipping', isSystem }]));
    await searchFor('skip');
    fireEvent.press(screen.getByText('Skipping'));
    expect(app.navigation.goToPage).toHaveBeenCalledWith('hv.activity_detail', {
      passProps: expect.objectContaining({
        isCustomActivity,
        recordingScreenName: 'Activity Detail - Skipping',
      }),
    });
  },
);

test('more videos wait for a drag, and each drag brings one page', async () => {
  await openSearch();
  await searchFor('e');
  fireEvent.press(screen.getByTestId('VideosTab'));
  fireEvent(screen.getByTestId('ActivitySearchScroll'), 'endReached');
  await settle();
  expect(club.requests('GET /activity-videos')).toHaveLength(1);
  await dragToEnd();
  expect(club.requests('GET /activity-videos')).toHaveLength(2);
});

test('the arrow reloads the award it came from; Android’s key reads the goals instead', async () => {
  const reloadAwardActivities = jest.fn();
  const app = await openSearch({ fromAward: true, reloadAwardActivities });
  act(() => void jest.mocked(onBack).mock.lastCall?.[0]());
  await settle();
  expect(club.requests('GET /activity-goals')).toHaveLength(isAndroid ? 1 : 0);
  expect(reloadAwardActivities).not.toHaveBeenCalled();
  fireEvent.press(screen.getByTestId('PageHeaderBackButton'));
  expect(reloadAwardActivities).toHaveBeenCalledTimes(1);
  expect(app.navigation.goBack).toHaveBeenCalledTimes(isAndroid ? 2 : 1);
});

test('bookmarked videos come twenty at a time', async () => {
  const app = await openAppAs('group');
  const ids = Array.from({ length: 25 }, (_, index) => String(index + 1));
  const tiles = (some: string[]) => page(some.map((id) => ({ id, title: id, _type: 'ActivityVideoTile' })));
  const held = () => screen.getByTestId('ActivitySearchScroll').props.data;
  club.answer('GET /bookmarks', page(ids.map((id) => ({ id, subjectKind: 9 }))));
  club.answer('GET /search-ids', tiles(ids));
  await app.store.dispatch(getBookmarks());
  await app.showScreen(ActivityBookmarksContainer, { pageType: 1 });
  expect(held()).toHaveLength(20);
  await dragToEnd();
  expect(held()).toHaveLength(25);
  screen.unmount();
  expect(app.store.getState().bookmarks).toEqual({ tileType: null, page: 0 });
});
