import { collectEvents } from '@tests/analytics';
import { openApp, phone } from '@tests/harness';
import { setConsent } from '@/platform/consent/consent';
import { getTrackingStatus } from '@/platform/consent/tracking';
import { dataLayerCustomEvent, dataLayerTimingEvent, trackEvent } from './dataLayer';
import { getCategoryBasedOnPath } from './dataLayerConstants';
import { changeLocation } from './pageTracking';
import { setTrackingPageData, setTrackingPersistentData } from './tracking';

test.each([
  ['authorized', true, 1],
  ['unavailable', true, 1],
  ['authorized', false, 0],
  ['denied', true, 0],
  ['not-determined', true, 0],
  ['restricted', true, 0],
  ['failing', true, 0],
] as const)(
  'with the phone %s and consent %s, %i events leave, also later',
  async (status, consent, count) => {
    const events = await collectEvents();
    await setConsent(consent);
    jest.mocked(getTrackingStatus).mockImplementationOnce(async () => {
      if (status === 'failing') throw new Error('no answer');
      return status;
    });
    dataLayerCustomEvent({ a: 1 });
    await events();
    await setConsent(true);
    expect([(await events()).length, phone.reports()]).toEqual([count, []]);
  },
);

test('the caller wins over the page, the page over the persistent data, and nothing of an event stays', async () => {
  const { store } = openApp();
  const events = await collectEvents();
  store.dispatch(changeLocation({ componentId: 'hv.home' }));
  store.dispatch(setTrackingPersistentData({ a: 'kept', b: 'kept', c: 'kept' }, false));
  store.dispatch(setTrackingPageData({ b: 'page', c: 'page' }));
  store.dispatch(trackEvent('first', { c: 'own', d: 'own' }));
  store.dispatch(changeLocation({ componentId: 'hv.more' }));
  dataLayerCustomEvent({}, store.getState(), false);
  expect(await events()).toEqual([
    ['first', { a: 'kept', b: 'page', c: 'own', d: 'own' }],
    ['pageEvent', { a: 'kept', b: 'kept', c: 'kept' }],
  ]);
});

test('only a whole number is a timing', async () => {
  const events = await collectEvents();
  const results = [12.5, Number.NaN, 0].map((value) => dataLayerTimingEvent('start', 'home', value));
  expect([results, await events()]).toEqual([
    [false, false, true],
    [['timingEvent', { timingCategory: 'start', timingVar: 'home', timingValue: 0, timingLabel: '' }]],
  ]);
});

test.each([
  ['/edit-weigh-in', 'edit-weigh-in'],
  ['/success-stories/x', 'success'],
  ['/search/Recipes', 'recipes'],
  ['/success', null],
  ['', null],
])('the category of "%s" is %s', (path, category) => expect(getCategoryBasedOnPath(path)).toBe(category));
