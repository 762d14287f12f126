import { act, fireEvent, screen } from '@testing-library/react-native';
import { club, openAppAs, settle } from '@tests/harness';
import { setEntity } from '@/store/entities/entityActions';
import { MovessaCoolDownListContainer } from './coolDowns/MovessaCoolDownListContainer';
import { describeVideo } from './describeVideo';
import { MovessaVideoDetailContainer } from './detail/MovessaVideoDetailContainer';
import { MovessaVideoFilters } from './filters/MovessaVideoFilters';
import { MovessaHubContainer } from './hub/MovessaHubContainer';
import { wayBack } from './planned/wayBack';
import { MovessaVideoSearchContainer } from './search/MovessaVideoSearchContainer';
import { ActivityVideoTile } from './tiles/ActivityVideoTile';
import { NO_FILTERS } from './videoFilters';

test.each([
  [{ segmentDuration: 2, activityType: 3 }, '10 minutes', 'Cardio'],
  [{ segmentDuration: '10', activityType: 17 }, '10 or 30 minutes', 'Cardio'],
  [{ segmentDuration: 7, activityType: 16 }, '5, 10 or 15 minutes', 'Cool-down videos'],
  [{ segmentDuration: 15, activityType: 32 }, 'No time specified', undefined],
  [{}, 'No time specified', undefined],
])('%j reads as %s, %s', (flags, time, category) => {
  expect(describeVideo(flags)).toMatchObject({ time, category });
});

test.each([
  [
    { movessaLevel: 6, activityType: 8, segmentDuration: 1, longDescription: 'Hips.' },
    'Activity tile 1 of 12, 5 minutes, Bronze, Silver. Dance category. Salsa. Hips.',
  ],
  [{}, 'Activity tile 1 of 12, No time specified, . Salsa.'],
])('a tile of %j is spoken as one', async (fields, label) => {
  const app = await openAppAs('group');
  const data = { id: '1', title: 'Salsa', ...fields };
  app.render(<ActivityVideoTile data={data} tileNumber={0} totalLength={12} onPress={jest.fn()} />);
  await settle();
  expect(screen.getByLabelText(label)).toBeTruthy();
});

const [planner, search, hub] = ['hv.planner', 'hv.activity_search', 'hv.movessa_hub'];
test.each([
  // earned an award, navigateBack, pageToPopTo, the stack below, where the member lands (none: one back)
  [false, false, planner, [planner, search, 'detail'], search],
  [true, false, planner, [planner, search, 'detail'], planner],
  [false, true, planner, [planner, search], undefined],
  [true, true, planner, [planner, search], planner],
  [false, false, hub, [hub, 'detail'], hub],
  [true, false, hub, [hub, 'detail'], hub],
  [true, false, undefined, [planner, search], planner],
  [false, false, undefined, [planner, search], undefined],
  [true, false, 'hv.movessa_video_search', ['hv.home', 'detail'], undefined],
])('the way back after an add: %s, %s, %s', (hasEarnedAward, navigateBack, pageToPopTo, below, target) => {
  expect(wayBack({ hasEarnedAward, navigateBack, pageToPopTo }, below)).toBe(target);
});

test('the hub is tried again after a failure, skips what is for the web, and is read once', async () => {
  const app = await openAppAs('group');
  club.answerOnce('GET /pages/movessa-essentials', { status: 500 });
  const first = await app.showScreen(MovessaHubContainer, {});
  fireEvent.press(screen.getByText('Try again'));
  await settle();
  expect(screen.getByText('Make it a habit')).toBeTruthy();
  expect(screen.queryByText('A chart for the fridge')).toBeNull();
  fireEvent.press(screen.getByTestId('ActivityVideoTile-0'));
  expect(app.navigation.goToPage).toHaveBeenCalledWith('hv.movessa_video_detail', {
    passProps: expect.objectContaining({
      pageToPopTo: hub,
      recordingScreenName: 'Movessa Video - Salsa basics',
    }),
  });

  first.unmount();
  await app.showScreen(MovessaHubContainer, {});
  expect(club.requests('GET /pages/movessa-essentials')).toHaveLength(2);
});

test('the filters keep a bit that has no box, and hand nothing back offline', async () => {
  const app = await openAppAs('group');
  const saveFilters = jest.fn();
  const selectedFilters = { activityType: 16, segmentDuration: 5, movessaLevel: 0 };
  await app.showScreen(MovessaVideoFilters, { selectedFilters, saveFilters });
  app.setConnected(false);
  fireEvent.press(screen.getByText('Apply'));
  expect(saveFilters).not.toHaveBeenCalled();

  screen.unmount();
  app.setConnected(true);
  await app.showScreen(MovessaVideoFilters, { selectedFilters, saveFilters });
  fireEvent.press(screen.getByText('Apply'));
  expect(saveFilters).toHaveBeenCalledWith(selectedFilters, 3);
});

test('a late answer for earlier filters does not replace the list', async () => {
  const app = await openAppAs('group');
  const arrive = club.delayOnce('GET /activity-videos');
  app.render(<MovessaVideoSearchContainer />);
  fireEvent.press(screen.getByTestId('FilterButton'));
  const [, options] = app.navigation.showModal.mock.calls[0] as unknown[];
  const { saveFilters } = (options as { passProps: { saveFilters: (masks: object) => void } }).passProps;
  act(() => saveFilters({ ...NO_FILTERS, activityType: 4, segmentDuration: 2, movessaLevel: 1 }));
  await screen.findByText('0 results');
  arrive();
  await settle();
  expect(screen.getByText('0 results')).toBeTruthy();
  expect(screen.getByTestId('ActivityVideoSearchZeroState')).toBeTruthy();
});

test('cool-downs come oldest first, and are shown without levels or a cool-down of their own', async () => {
  const app = await openAppAs('group');
  await app.showScreen(MovessaCoolDownListContainer, {});
  fireEvent.press(screen.getByLabelText(/^Activity tile 1 of 5/));
  const [, options] = app.navigation.goToPage.mock.calls[0] as unknown[];
  const { passProps } = options as { passProps: { id: string } };
  expect(passProps).toMatchObject({ recordingScreenName: 'Movessa Cool Down Video - Whole body cool-down' });

  await app.showScreen(MovessaVideoDetailContainer, passProps);
  expect(screen.getByText('Cool-down video')).toBeTruthy();
  expect(screen.queryByText(/award level|Ready for a cool-down/)).toBeNull();
});

test.each(['1', 'constructor'])('the unknown video "%s" says so, and can’t be added', async (id) => {
  const app = await openAppAs('group');
  app.store.dispatch(setEntity('movessaVideo', '2', { id: '2' }));
  await app.showScreen(MovessaVideoDetailContainer, { id });
  expect(screen.getByText('Try again')).toBeTruthy();
  expect(screen.getByTestId('AddToPlannerInteraction')).toBeDisabled();
});
