import { screen } from '@testing-library/react-native';
import { openAppAs } from '@tests/harness';
import { getNotificationContent } from '@/account/notifications/notificationContent';
import { NotificationTypes } from '@/account/notifications/notificationTypes';
import { isAwardExpired } from '@/activity/goals/awardWeeks';
import { hasLapsedLessThan4Weeks } from '@/profile-building/rejoin/values';
import { lastWeighInFigures } from '@/profiles/head/lastWeighInFigures';
import { totalWeighInWeeks } from '@/progress/chart/series';
import { setEntity } from '@/store/entities/entityActions';
import { DateTime } from '@/ui/controls/DateTime';
import { isDuringCurrentConnection } from '@/wearables/day/currentConnection';
import { DayStepsContainer } from '@/wearables/day/DayStepsContainer';
import { isSameWorkout } from '@/wearables/sync/sameWorkout';
import { setWearableDetails } from '@/wearables/wearableDeviceActions';
import { ConfirmationContainer } from '@/weighin/journey/Confirmation';

/** Midnight in a British summer, with which the 17th begins, as a service may write it. */
const TIME = '2026-06-16T23:00:00';
const HOUR = 3_600_000;
const now = Date.UTC(2026, 5, 17, 1);

const weighIn = { id: 1, weekNumber: 1, weight: 80, emotion: 0, weighingDateUTC: TIME };
const journey = { id: 1, startDateUTC: '2026-06-15T00:00:00' };
const goal = {
  ...{ id: 1, activityGoalType: 2, status: 0, goalDetails: { name: '', measures: {} } },
  ...{ startDateUTC: TIME, endDateUTC: '2026-06-01', createdDateUTC: TIME },
};
const device = { id: 1, deviceName: 'Fitbit', wearablesActiveSinceDateUTC: TIME, lastSyncedDateUTC: TIME };
const workout = { source: 'Fitbit', activityTypeId: 1, startDateTime: TIME };

test.each<[string, () => unknown, unknown]>([
  ['a weigh-in', () => lastWeighInFigures([weighIn], 81)?.week, 'Jun\n17'],
  ['a journey’s first Monday', () => totalWeighInWeeks({ currentJourney: journey, weighInDay: 1 }, now), 1],
  ['an award', () => isAwardExpired(goal, now), false],
  ['a membership’s end', () => hasLapsedLessThan4Weeks(TIME, now + (28 * 24 - 3) * HOUR), true],
  ['a tracker’s first day', () => isDuringCurrentConnection('2026-06-16', device, '2026-06-17'), false],
  ['a workout', () => isSameWorkout(workout, { ...workout, startDateTime: `${TIME}Z` }), true],
])('%s without a zone is in UTC', (_what, read, expected) => {
  expect(read()).toBe(expected);
});

test('so is what a screen shows', async () => {
  const { store, memberId, render } = await openAppAs('group');
  jest.useFakeTimers({ now, doNotFake: ['setImmediate', 'nextTick', 'queueMicrotask'] });
  const weighInSituation = {
    isCurrentWeighInFinished: null,
    isWeighInAllowed: false,
    dateOfNextWeighInDay: TIME,
  };
  store.dispatch(setEntity('profile', memberId, { weighInSituation }, true));
  store.dispatch(setWearableDetails(device));
  render(
    <>
      <DateTime fromNow value={TIME} />
      <DayStepsContainer />
      <ConfirmationContainer place={{ page: 0, amount: 1 }} handleNext={jest.fn()} />
    </>,
  );
  screen.getByText('2 hours ago');
  screen.getByText('00:00 on 17/06/2026');
  screen.getByText(/Wednesday/);
});

test('only a meeting’s start is the time where the member is', () => {
  const start = { id: '1', isRead: false, createdDateUTC: TIME, startTimeUTC: '2026-06-17T19:30:00' };
  expect(getNotificationContent({ ...start, _type: NotificationTypes.GROUP_START })?.copy).toMatch('7:30pm');
});
