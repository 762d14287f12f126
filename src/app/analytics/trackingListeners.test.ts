/*
 * Dispatches actions into an opened app's store and compares the data layer events that come out
 * with exact lists. The table's cases share one path: open the app, start collecting, move to the
 * recipes screen, empty the persistent tracking data, then do the deed. Two further tests cover
 * the sign-in and a listener that throws.
 */
import { collectEvents } from '@tests/analytics';
import { openApp, openAppAs, phone } from '@tests/harness';
import { playVideo } from '@/analytics/contentActions';
import { changeLocation } from '@/analytics/pageTracking';
import { setTrackingPersistentData } from '@/analytics/tracking';
import { trackLink, trackVideoEvent } from '@/analytics/trackingActions';
import { UPDATE_ACCOUNT } from '@/auth/account/accountActions';
import { ADD_INTERACTION } from '@/common/interactions/interactions';
import { registerWizardForm, wizardStepMounted } from '@/forms/wizard/wizardFormActionTypes';
import type { AppDispatch } from '@/store/types';

type Deed = (dispatch: AppDispatch) => unknown;

/**
 * The payload is a promise that settles as isTaken says, so one builder serves both accepted and
 * refused interactions. The rejection is swallowed here to let a refused case go on and check that
 * nothing was told.
 */
const interact =
  (interactionType: string, interactionSubjectKind: number, isTaken = true): Deed =>
  (dispatch) =>
    dispatch({
      type: ADD_INTERACTION,
      payload: isTaken ? Promise.resolve() : Promise.reject(new Error('refused')),
      meta: {
        interactionType,
        interactionSubjectKind,
        interactionSubjectId: 'r1',
        interactionSubjectTitle: 'Soup',
      },
    }).catch(() => undefined);

const optOut =
  (pushOptOut: number): Deed =>
  (dispatch) =>
    dispatch({
      type: UPDATE_ACCOUNT,
      payload: Promise.resolve(),
      meta: { api: { data: { pushOptOut }, options: {}, path: '' } },
    });

/**
 * The form has to be registered before its step mounts: the listener looks the step's key up in
 * the store by form name and index, and finds '/weighin/mood' at index 0.
 */
const showStep: Deed = (dispatch) => {
  dispatch(registerWizardForm('weighIn', [{ stepIndex: 0, key: '/weighin/mood' }]));
  dispatch(wizardStepMounted('weighIn', 'weighIn', 0));
};

/**
 * Expected twice for a single update with 13, as the listener for account updates names no phase
 * and so is not held to the resolved one.
 */
const pushRequested = ['pageEvent', { notificationIsRequested: 1 }];

test.each<[string, Deed, unknown[]]>([
  [
    'a like',
    interact('likes', 0),
    [['pageEvent', { category: 'recipe', entityId: 'r1', nameRecipes: 'Soup', like: 1 }]],
  ],
  ['a like of a comment', interact('likes', 3), []],
  [
    'a bookmark',
    interact('bookmarks', 9),
    [['pageEvent', { category: 'movessaVideo', entityId: 'r1', name: 'Soup', bookmark: 1 }]],
  ],
  ['a refused bookmark', interact('bookmarks', 0, false), []],
  ['a wish for push messages', optOut(13), [pushRequested, pushRequested]],
  ['a wish for none', optOut(15), []],
  [
    'a weigh-in step',
    showStep,
    [['pageView', { pathname: '/weighin/mood', pageRoute: '/weighin/mood', pageUrl: '/weighin/mood' }]],
  ],
  [
    'a link',
    (dispatch) => dispatch(trackLink({ a: 1 }, '/x')),
    [['pageEvent', { a: 1, contentGroupName: 'recipes' }]],
  ],
  [
    'a player’s event',
    (dispatch) => dispatch(trackVideoEvent({ category: 'c' }, 'end', '', 'v')),
    [['pageEvent', { category: 'c', contentView: 'c', eventType: 'end', video: 'v' }]],
  ],
  ['a played video', (dispatch) => dispatch(playVideo('v')), [['video', { video: 'v' }]]],
])('%s', async (_name, deed, expected) => {
  const { dispatch } = openApp().store;
  const events = await collectEvents();
  dispatch(changeLocation({ componentId: 'hv.recipes' }));
  // Whole payloads are compared, so an attribute left in the persistent data and added to an event
  // would fail a case. Collecting has already begun, and the empty lists above hold only if this
  // set-up gives no events.
  dispatch(setTrackingPersistentData({}, false));
  // Interactions are told once their promise has resolved, so reading the events without waiting
  // could miss them.
  await deed(dispatch);
  expect(await events()).toEqual(expected);
});

test('a sign-in is told with the account’s id, then the role', async () => {
  // Collecting starts before the app opens, or the events of the sign-in itself would be gone by
  // the time anyone looks.
  const events = await collectEvents();
  const { memberId } = await openAppAs('group');
  expect(await events()).toEqual([
    ['loginGlobal', expect.objectContaining({ category: 'global-app', role: 'group', login: 1, memberId })],
    ['role', expect.objectContaining({ role: 'group', memberId: `m-${memberId}` })],
  ]);
});

test('a listener that throws is reported, and its action goes on', () => {
  const { store } = openApp();
  // Without a payload the listener throws on reading videoId. The dispatch must still return the
  // very same action, and the report must carry the listener's own failure text.
  const broken = { ...playVideo('v'), payload: undefined as never };
  expect(store.dispatch(broken)).toBe(broken);
  expect(phone.reports()).toEqual(['Error tracking user playing a video']);
});
