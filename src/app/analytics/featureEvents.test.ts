/*
 * Opens the app against a simulated service, performs member actions and compares the analytics
 * events that come out, in order and number. The first table pairs a deed with its expected
 * events, and small helpers build those deeds from actions and prepared answers. The second test
 * prepares weights by hand and checks the sums and awards told after a weigh-in. Both set
 * everything up before they begin to collect, so that the events of the set-up stay out of the
 * comparison.
 */
import { collectEvents } from '@tests/analytics';
import { club, openAppAs, phone } from '@tests/harness';
import { notificationModalOpened } from '@/account/notifications/notificationActions';
import { addActivity } from '@/activity/activities/appActivityActions';
import { getActivityTypes } from '@/activity/types/activityTypeActions';
import { downloadPdf } from '@/analytics/contentActions';
import { changeLocation } from '@/analytics/pageTracking';
import { pageLoadComplete, setTrackingPersistentData } from '@/analytics/tracking';
import { commonTrackEvent, trackDomEvent } from '@/analytics/trackingActions';
import { updateAccount } from '@/auth/account/accountActions';
import { getFoods } from '@/common/diary/foodSearchActions';
import { getRecipes } from '@/common/search/recipeSearchActions';
import { createCommunityPost } from '@/community/api/postActions';
import { getFoodByBarcode } from '@/food/scanner/getFoodByBarcode';
import { completePackageUpload } from '@/food/uploader/packageUploaderActions';
import { DESTROY_WIZARD_FORM, wizardStepMounted } from '@/forms/wizard/wizardFormActionTypes';
import { getWeekProgram } from '@/learning/weekProgram/weekProgramActions';
import { createAction } from '@/store/actions';
import { setEntity } from '@/store/entities/entityActions';
import { LOCATION_CHANGE } from '@/store/slices/routeHistory';
import type { AppDispatch } from '@/store/types';
import * as weighIn from '@/weighin/weighInActions';
import { weighInTypes } from '@/weighin/weighInSlice';

/**
 * May return a promise or a plain value; the test awaits either.
 */
type Deed = (dispatch: AppDispatch) => unknown;

/** Each action in turn; a refusal is for the events to tell. */
const doing =
  (...actions: unknown[]): Deed =>
  async (dispatch) => {
    // Waiting for each action before the next keeps the events in the order of the list.
    // allSettled swallows a rejection, so one refused action doesn't keep the following ones from
    // running, as in the row with two amended target weights.
    for (const action of actions) await Promise.allSettled([dispatch(action as never)]);
  };
/**
 * The answer is set when the deed runs, not when the table is read. Rows that want different
 * answers to the same call therefore don't get in each other's way while the table is built.
 */
const answered =
  (call: string, answer: Parameters<typeof club.answer>[1], deed: Deed): Deed =>
  (dispatch) => {
    club.answer(call, answer);
    return deed(dispatch);
  };
/**
 * Shorthand for a service that answers with status 500; most rows using it expect an empty list.
 */
const refused = (call: string, deed: Deed) => answered(call, { status: 500 }, deed);

/**
 * The codes travel as one JSON string, which the listener parses again when it has to tell an
 * unknown barcode.
 */
const scan = (...codes: string[]) => doing(getFoodByBarcode({ barcodes: JSON.stringify(codes) }));
/**
 * Shared by two rows, one answered with 204 and one refused, so that the answer is all that
 * differs.
 */
const finishUpload = doing(completePackageUpload('u1'));
const inWeighIn = { category: 'weigh-in', contentGroupName: 'weigh-in' };
const scanner = { category: 'barcode-scanner' };
/**
 * Goes to the home page by the bare action. In the programme's row week 1 is asked for before
 * pageLoadComplete and leaves no event, while week 2 comes after it and is told.
 */
const home = createAction(LOCATION_CHANGE, { pathname: '/', search: '' });
/**
 * The home row calls this with an empty string, since the page view tells the path '/' as ''.
 */
const pathOf = (path: string) => ({ pathname: path, pageRoute: path, pageUrl: path });

// Each row holds a name, a deed and the full list of events as pairs of name and data. The list is
// exact: where two searches run and one event is listed, the second search, a further page, must
// stay silent. An empty list demands that nothing is sent at all. The row on push messages expects
// the same event twice, once for the request and once for its success.
test.each<[string, Deed, unknown[]]>([
  [
    'a food search counts its first page, once',
    doing(getFoods({ query: 'chicken', limit: 2 }), getFoods({ query: 'chicken', limit: 2 }, true)),
    [['searchQueryFood', { category: 'search', query: 'chicken', numResults: 2 }]],
  ],
  [
    'a food search without results',
    doing(getFoods({ query: 'xylophone' })),
    [['searchQueryFood', { category: 'search', query: 'xylophone', numResults: 0 }]],
  ],
  [
    'an activity search counts its first page; the list of all is none',
    doing(
      getActivityTypes({ query: '' }),
      getActivityTypes({ query: 'walk' }, 2),
      getActivityTypes({ query: 'walk' }, 2, true),
    ),
    [['searchQueryActivity', { category: 'search', query: 'walk', numResults: 2 }]],
  ],
  [
    'an activity that is refused, and one that is added',
    doing(
      ...['PT0M', 'PT5M'].map((duration) =>
        addActivity({ activityTypeId: 401, duration, activityComplete: 0, date: '2026-01-05' }),
      ),
    ),
    [['activityAdded', { category: 'activity', activityName: 'Walking' }]],
  ],
  ['a refused food search', refused('GET /search/food', doing(getFoods({ query: 'egg' }))), []],
  [
    'a recipe search counts all its results',
    answered(
      'GET /recipes/search',
      { status: 200, body: { data: [], pagination: { total: 31 } } },
      doing(getRecipes({ query: 'soup' })),
    ),
    [['searchQueryRecipe', { category: 'search', query: 'soup', numResults: 31 }]],
  ],
  [
    'recipes without a text are a search, their next page is none',
    doing(getRecipes({}), getRecipes({}, true)),
    [['searchQueryRecipe', { category: 'search', numResults: expect.any(Number) }]],
  ],
  ['a refused recipe search', refused('GET /recipes/search', doing(getRecipes({ query: 'soup' }))), []],
  [
    'a known barcode, its name cut',
    answered(
      'GET /search/food',
      {
        status: 200,
        body: { data: [{ id: 1, portionId: 1, displayName: 'a'.repeat(150) }] },
      },
      scan('5012345678900'),
    ),
    [['barcodeScannerSuccess', { ...scanner, numResults: 1, itemScanned: 'a'.repeat(100) }]],
  ],
  [
    'an unknown barcode, as it was read most often',
    scan('4000000000006', '4000000000006', '4000000000013'),
    [['barcodeScannerNoResults', { ...scanner, numResults: 0, barcodes: '4000000000006' }]],
  ],
  [
    'a failed lookup',
    refused('GET /search/food', scan('5012345678900')),
    [['barcodeScannerNoResults', { ...scanner, barcodes: '5012345678900' }]],
  ],
  [
    'a package’s photos',
    answered('POST /packageupload/complete', { status: 204 }, finishUpload),
    [['packageUploadComplete', { category: 'package-upload' }]],
  ],
  ['refused photos', refused('POST /packageupload/complete', finishUpload), []],
  [
    'a mood, then the end of the weigh-in',
    doing(weighIn.saveMood(2), weighIn.changeCommitmentAction(1), weighIn.shareWeighIn()),
    [
      ['pageEvent', { ...inWeighIn, mood: 'disapointed' }],
      ['pageEvent', { ...inWeighIn, miniTarget: 1, personalMessage: 'FALSE' }],
    ],
  ],
  [
    'a refused weight',
    refused('POST /weigh-ins/weight', doing(weighIn.saveWeightValue(80, false, 1, false))),
    [],
  ],
  [
    'amended weights, but for one that is refused',
    doing(weighIn.amendStartWeight(120), weighIn.amendTargetWeight(20), weighIn.amendTargetWeight(80)),
    [
      ['pageEvent', { category: 'weigh-in', startWeightAmended: 1 }],
      ['pageEvent', { category: 'weigh-in', targetWeightAmended: 1 }],
    ],
  ],
  [
    'a skipped weigh-in, once its wizard is gone',
    doing(
      { type: DESTROY_WIZARD_FORM, meta: { wizardName: 'weighIn' } },
      { type: weighInTypes.SKIP_WEIGH_IN },
    ),
    [['pageEvent', { ...inWeighIn, pathname: '/recipes', weighInSkipped: 1 }]],
  ],
  [
    'a post in a group',
    answered(
      'POST /posts',
      { status: 200, body: { data: { id: 7, title: 'Hello', containerId: 3 } } },
      doing(createCommunityPost({ title: 'Hello', text: 'All', containerId: 3 })),
    ),
    [
      [
        'postCommunity',
        {
          postCommunity: 1,
          category: 'halvora-group',
          post: 1,
          postId: 7,
          nameHalvoraGroup: 'Hello',
          title: 'Hello',
        },
      ],
    ],
  ],
  [
    'a wish for push messages, when it is sent and when it is taken',
    doing(updateAccount({ pushOptOut: 13 })),
    Array(2).fill(['pageEvent', { notificationIsRequested: 1 }]),
  ],
  [
    'opened notifications',
    doing(notificationModalOpened()),
    [['notificationsViewed', { category: 'global-app' }]],
  ],
  [
    'a quick-start step',
    doing(wizardStepMounted('start', 'start', 0)),
    [['pageEvent', { forcedFeedOverlayer: 'TRUE' }]],
  ],
  [
    'a week’s programme, only on the loaded home page',
    doing(home, getWeekProgram(1), pageLoadComplete({ pathname: '/', search: '' }), getWeekProgram(2)),
    [
      ['pageView', expect.objectContaining({ ...pathOf(''), referrer: '/recipes' })],
      ['pageEvent', expect.objectContaining({ category: 'homepage', visitsToWeekContent: 2, weekNumber: 2 })],
    ],
  ],
  [
    'a control’s event, a common one and a download',
    doing(trackDomEvent({ a: 1 }, 'click', 'a', ''), commonTrackEvent({}, { b: 2 }), downloadPdf()),
    [
      ['pageEvent', { a: 1, category: 'recipes' }],
      ['pageEvent', { b: 2 }],
      ['downloadPdf', { downloadPdf: 1 }],
    ],
  ],
])('%s', async (_name, deed, expected) => {
  const { dispatch } = (await openAppAs('week.half.done@example.org')).store;
  // Loaded ahead of the deed, so that the loading itself adds nothing to the events compared.
  await dispatch(weighIn.getCurrentWeighIn());
  // Several rows lean on this page: the skipped weigh-in expects the pathname '/recipes', the
  // control's event the category 'recipes', and the view of the home page has '/recipes' as its
  // referrer.
  dispatch(changeLocation({ componentId: 'hv.recipes' }));
  dispatch(setTrackingPersistentData({}, false));
  // Collecting starts here, after the page change above, which would otherwise head each list.
  const events = await collectEvents();
  await deed(dispatch);
  // toEqual treats a key that is undefined like one that is absent. That is why the failed barcode
  // lookup can be listed without numResults.
  expect(await events()).toEqual(expected);
  // A listener that fails is reported and doesn't make the dispatch throw. Without this check a
  // row that expects no events would pass even if its listener had broken.
  expect(phone.reports().filter((report) => report?.startsWith('Error tracking'))).toEqual([]);
});

// Each row gives the awards in the answer, the name of the second event and what it adds. No
// awards are told as 'none'. The award with type id 8 changes the event's name to targetAchieved
// and leaves the award text empty. A weight loss of 3 is told as '3 kgs' in an ordinary pageEvent.
test.each([
  [[], 'pageEvent', { award: 'none', targetAchieved: 'FALSE' }],
  [[{ id: 'a', type: { id: 8 } }], 'targetAchieved', { award: '', targetAchieved: 'TRUE' }],
  [
    [{ id: 'a', type: { id: 255 }, weightLossAward: { weightLoss: 3 } }],
    'pageEvent',
    { award: '3 kgs', targetAchieved: 'FALSE' },
  ],
])('a saved weight tells its sums, then its awards %j', async (awards, name, won) => {
  const { store, memberId } = await openAppAs('online');
  // Both weigh-ins bear the same time. The first of them, 96, is the one that the sums below
  // expect as currentWeight.
  const weighIns = [96, 98].map((weight) => ({
    id: String(weight),
    weight,
    weighingDateUTC: '2026-01-05T09:00:00Z',
  }));
  // The same two weigh-ins are given to the list and to the profile, so the sums come out alike
  // whichever of them is read.
  club.answer('GET /weigh-ins', { status: 200, body: { data: weighIns } });
  await store.dispatch(weighIn.getUserWeighIns());
  // The start weight of 100 is what the loss since the start is measured from.
  const profile = { weighIns, weighInWeek: 3, currentJourney: { startWeight: 100 } };
  store.dispatch(setEntity('profile', memberId, profile as never, true));
  store.dispatch(setTrackingPersistentData({}, false));
  const events = await collectEvents();
  // Dispatched by hand with a promise that is already resolved, so the awards come straight from
  // the row and no saving call has to be answered. Awaiting the dispatch lets the resolved phase
  // arrive before the events are read.
  await store.dispatch({
    type: weighInTypes.POST_SAVE_WEIGHT,
    payload: Promise.resolve({ data: { id: 'w', weight: 95, awards } as never }),
  });
  // With 95 as the new weight, the loss since the start is 100 - 95 = 5, or 5.00 per cent of 100.
  // Since the previous weigh-in it is 96 - 95 = 1, and 1 / 96 gives 1.04 per cent. The percentages
  // are strings with two decimals. numOfWeighIns stays at 2, as the weight just saved isn't
  // counted.
  const sums = {
    ...inWeighIn,
    currentWeight: 96,
    weighInCurrentWeight: 95,
    weightLossSinceStart: 5,
    weightLossPreviousWeek: 1,
    numOfWeighIns: 2,
    currentWeighInWeek: 3,
    weightTotalPercentageLoss: '5.00',
    weightDifferenceInPercentageBetweenWeighIns: '1.04',
  };
  // The sums go first and alone; the award event then repeats all of them with its own two keys
  // added.
  expect(await events()).toEqual([
    ['pageEvent', sums],
    [name, { ...sums, ...won }],
  ]);
});
