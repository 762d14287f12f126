import { act, waitFor } from '@testing-library/react-native';
import { collectEvents } from '@tests/analytics';
import { club, openAppAs, settle } from '@tests/harness';
import * as links from '@/navigation/links/openURL';
import { onPushOpened, takeLaunchPush } from '@/platform/push/push';
import { NotificationListenerContainer } from './NotificationListenerContainer';
import { NotificationsContainer } from './NotificationsContainer';
import { getNotifications, markAllNotificationsRead, markNotificationsRead } from './notificationActions';
import { getNotificationContent } from './notificationContent';
import { NotificationTypes as Types } from './notificationTypes';
import { openNotification } from './openNotification';

const record = { id: '1', isRead: false, createdDateUTC: '2026-03-02T09:00:00Z' };
const soup = { id: 7, kind: 4, title: 'Soup' };
const inMinutes = (minutes: number) => new Date(Date.now() + minutes * 60_000 + 5000).toISOString();
const due = { weighInDate: '2026-03-02T00:00:00Z', isWeighInAllowed: true };

test.each<[string, object, string | RegExp | null, string?]>([
  [Types.WEIGH_IN_TODAY, due, /^Today is/, 'modal hv.weigh_in'],
  [Types.MISSED_WEIGH_IN, { ...due, isWeighInAllowed: false }, /^You missed/, 'dismiss hv.home'],
  [
    Types.WEIGH_IN_COMMENT_REPLY_CREATED,
    { subject: soup },
    'jo replied to your comment on Soup',
    'modal hv.community_detail',
  ],
  [
    Types.COMMENT_CREATED,
    { subject: { ...soup, containerId: 5 }, message: 'Hi' },
    'Hi',
    'web /my-halvora-group/5/7',
  ],
  [Types.POST_LIKED, { subject: soup }, /^$/, 'modal hv.community_detail'],
  [Types.GROUP_START, { startTimeUTC: inMinutes(119) }, /starts at \d+:\d\d[ap]m/, 'web /my-halvora-group'],
  [Types.GROUP_START, { startTimeUTC: inMinutes(180) }, /^Reminder/, 'web /my-halvora-group'],
  [Types.ZETS_ALLOWANCE_CHANGE, {}, /allowance/, 'push hv.steps_to_success'],
  [Types.VITTARA_NOTIFICATION, {}, /^Refresh/, 'push hv.bookmarks'],
  [Types.NEW_WEEK, {}, /new week/, undefined],
  [Types.POST_LIKED, { subject: { ...soup, kind: 0 } }, null, undefined],
  [Types.MENTION_POST_NOTIFICATION, {}, null, undefined],
  [Types.JOIN_HALL_OF_FAME, {}, null, undefined],
])('%s with %j says %s and leads to %s', (_type, fields, copy, target) => {
  let went: string | undefined;
  const going =
    (how: string) =>
    (page?: string | null, ..._rest: unknown[]) => {
      went = `${how} ${page?.replace(/^.*(?=\/my-)/, '')}`;
    };
  const opened = jest.spyOn(links, 'openURL').mockImplementation(going('web'));
  const content = getNotificationContent({
    ...record,
    _type,
    commentAuthorUser: { userName: 'jo' },
    ...fields,
  });
  const moves = { goToPage: going('push'), showModal: going('modal'), dismissModal: going('dismiss') };
  if (content)
    openNotification({ ...moves, isTabPage: (page) => page === 'hv.home', notificationId: '1' }, content);
  opened.mockRestore();

  expect(content?.copy ?? null).toEqual(copy && expect.stringMatching(copy));
  expect(went).toBe(target);
});

const idOf = (type: string) => club.state.message.notifications.find(({ _type }) => _type === type)?.id ?? '';

test('a refused marking takes back only what it changed', async () => {
  const { store } = await openAppAs('online');
  await store.dispatch(getNotifications());
  const [read, unread, other] = [
    Types.GROUP_START,
    Types.WEIGH_IN_TODAY,
    Types.MENTION_REPLY_NOTIFICATION,
  ].map(idOf) as [string, string, string];
  club.answerOnce('PATCH /notifications/', { status: 500 });
  const markings = [[read, unread], other].map((ids) => store.dispatch(markNotificationsRead(ids)));
  expect(store.getState().notifications.totalUnread).toBe(2);
  await Promise.all(markings);
  const { notifications, entities } = store.getState();
  expect(notifications.totalUnread).toBe(3);
  expect([read, unread, other].map((id) => entities.notification?.[id]?.isRead)).toEqual([true, false, true]);
});

test.each([
  ['one', 3, () => markNotificationsRead(idOf(Types.WEIGH_IN_TODAY))],
  ['all', 0, markAllNotificationsRead],
])('a list that was asked for before %s was marked as read doesn’t undo it', async (_, left, mark) => {
  const { store } = await openAppAs('online');
  await store.dispatch(getNotifications());
  const arrive = club.delayOnce('GET /notifications');
  const reading = store.dispatch(getNotifications());
  await settle();
  await store.dispatch(mark());
  arrive();
  await reading;
  const { notifications, entities } = store.getState();
  expect([notifications.totalUnread, entities.notification?.[idOf(Types.WEIGH_IN_TODAY)]?.isRead]).toEqual([
    left,
    true,
  ]);
});

test('one that is marked while older ones are loaded is counted once, also when their answer knows of it', async () => {
  const { store } = await openAppAs('online');
  await store.dispatch(getNotifications());
  const answer = club.holdOnce('GET /notifications');
  const loadingMore = store.dispatch(getNotifications(true));
  await store.dispatch(markNotificationsRead(idOf(Types.WEIGH_IN_TODAY)));
  answer();
  await loadingMore;
  expect(store.getState().notifications.totalUnread).toBe(3);
});

test('opening the list is tracked, and forgets what a blocked member did', async () => {
  const app = await openAppAs('online');
  const events = await collectEvents();
  await app.store.dispatch(getNotifications());
  const id = idOf(Types.MENTION_REPLY_NOTIFICATION);
  expect(app.store.getState().entities.notification).toHaveProperty(id);
  const actorId = club.state.message.notifications.find((held) => held.id === id)?.actorId ?? '';
  club.state.community.blockedMembers[app.memberId] = [actorId];
  await app.showScreen(NotificationsContainer, {});
  expect(app.store.getState().entities.notification).not.toHaveProperty(id);
  expect(JSON.stringify(await events())).toContain('notificationsViewed');
});

test('a push without an id does nothing; the launch’s waits for the weigh-in date, and leaves the list whole', async () => {
  const app = await openAppAs('online');
  jest.mocked(takeLaunchPush).mockResolvedValueOnce({ notificationId: idOf(Types.WEIGH_IN_TODAY) });
  const shown = app.render(<NotificationListenerContainer weighInData={{}} />);
  jest.mocked(onPushOpened).mock.calls[0]?.[0]({ conversation: 'chat' });
  await act(() => new Promise((resolve) => setTimeout(resolve, 250)));
  await settle();
  expect(club.requests('PATCH /notifications/')).toEqual([]);

  shown.rerender(<NotificationListenerContainer weighInData={due} />);
  await waitFor(() =>
    expect(app.navigation.showModal).toHaveBeenCalledWith('hv.weigh_in', expect.anything()),
  );
  await settle();
  expect(app.store.getState().notifications.totalUnread).toBe(3);
  expect(app.store.getState().collections.notifications?.refs).toHaveLength(10);
});
