import { screen } from '@testing-library/react-native';
import { arrangeWin, goalOf, NEVER_ACTIVE, planActivity, pressAndSettle } from '@tests/activities';
import { club, openAppAs } from '@tests/harness';
import { nextDay, today } from '@/common/diary/dates';
import { updateActiveDate } from '@/common/diary/plannerActions';
import { DayActivities } from './DayActivities';

const show = async (fields: Parameters<typeof planActivity>[1], isWinning = false) => {
  const app = await openAppAs(NEVER_ACTIVE);
  if (isWinning) arrangeWin(app);
  const item = planActivity(app, fields);
  app.store.dispatch(updateActiveDate(item.plannedDate));
  await app.showScreen(DayActivities, {});
  return { ...app, flags: () => app.store.getState().plannerNative };
};
const press = (role: 'checkbox' | 'button') => pressAndSettle(screen.getByRole(role));

test.each([
  ['an ordinary activity', {}, false, undefined],
  ['the first activity', { isNewActivity: true }, false, 'MovessaMoverAward'],
  [
    'the first activity, which wins the goal',
    { isNewActivity: true, activityGoalId: 'g' },
    true,
    'MovessaAward',
  ],
])('ticking %s', async (_name, fields, isWinning, flag) => {
  const { flags } = await show(fields, isWinning);
  await press('checkbox');
  expect(screen.getByRole('checkbox', { checked: true, disabled: isWinning })).toBeOnTheScreen();
  expect(flags().hasAnyCompletedActivityAwards).toBe(flag);
});

test('a tick that is refused is told, and earns nothing', async () => {
  const { flags } = await show({ isNewActivity: true });
  club.answer('PATCH', { status: 500 });
  await press('checkbox');
  expect(screen.getByRole('checkbox')).not.toBeChecked();
  expect([flags().bannerInfo.localeId, flags().hasAnyCompletedActivityAwards]).toEqual([
    'plannerBanner.syncFailed',
    undefined,
  ]);
});

test.each([
  ['tomorrow’s', { plannedDate: nextDay(today()) }, true, ['hv.activity_detail']],
  ['one of a won award', { activityGoalId: 'won' }, true, []],
  ['a video', { activitySource: 1 }, false, ['hv.activity_video_detail']],
])('what is locked and what opens: %s', async (_name, fields, disabled, opened) => {
  club.answer('GET /activity-goals/won', { status: 200, body: goalOf('won', 1) });
  const { navigation } = await show(fields);
  await press('button');
  expect(screen.getByRole('checkbox', { disabled })).toBeOnTheScreen();
  expect(navigation.goToPage.mock.calls.map(([id]) => id)).toEqual(opened);
});

test.each([
  [
    { duration: 'PT1H', activityTypeCategories: 3 },
    'Walking 1 hour',
    ['This activity is muscle strengthening'],
  ],
  [
    { duration: 'PT0H45M', activitySource: 1, activityMetadata: { title: 'Salsa' } },
    'Video: Salsa 45 minutes',
    [],
  ],
  [
    { activityMetadata: { metadataType: 'wearable' } },
    'Walking 30 minutes',
    ['This activity is from your fitness app'],
  ],
])('%j is read out', async (fields, label, marks) => {
  await show(fields);
  expect(screen.getByLabelText(label)).toBeOnTheScreen();
  expect(screen.queryAllByRole('image').map(({ props }) => props['aria-label'])).toEqual(marks);
});
