/*
 * Runs the weekly weigh-in as a member would meet it: a test opens the app as a member, adjusts
 * that member's record in the club's state, shows the screen and presses Next. Form values are
 * written through the store instead of being typed, and results are read from the screen, the
 * requests the club received and the record itself. Records are changed before the screen is shown
 * where a test needs a given start, because what the week already holds decides which step opens.
 * Fake timers run throughout, so a test that waits has to move the clock. The last two tests leave
 * the wizard out and check the slimmer months alone.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { collectEvents } from '@tests/analytics';
import { club, openAppAs, renderInScreen, settle } from '@tests/harness';
import { Animated, View } from 'react-native';
import { userProfileSelector } from '@/auth/profile/profileSelectors';
import { enhancedFormBinder } from '@/forms/state/enhancedFormBinder';
import { changeField } from '@/forms/state/formState';
import { weighInEmotions } from '../weighInEmotions';
import { claimableMonths, SlimmerAwards } from './enterWeight/SlimmerAwards';
import { PregnantWeighInContainer, WeighInContainer } from './WeighInContainer';

const COMPLETE = 'Your weekly weigh-in is complete.';
const MOOD = 'How do you feel about your weight change?';
const GOALS = 'How much weight would you love to lose next week?';

/**
 * Hands out the records from the club's state themselves, not copies, so a test can change
 * `latest` or `journey` in place. The first weigh-in in the list counts as the latest. A member
 * without a journey or a weigh-in is refused here, before a test can trip over undefined.
 */
const open = async (member: Parameters<typeof openAppAs>[0], Screen = WeighInContainer) => {
  const app = await openAppAs(member);
  const profile = club.state.community.profiles[app.memberId];
  const [latest] = profile?.weighIns ?? [];
  if (!profile?.currentJourney || !latest) throw new Error('The member has no journey');
  return {
    ...app,
    profile,
    journey: profile.currentJourney,
    latest,
    show: () => app.showScreen(Screen, {}),
    // The dispatch runs inside `act` so that React has rendered the change, and `settle` then
    // gives what the change set off a chance to finish before the test looks.
    set: async (form: string, field: string, value: unknown) => {
      act(() => void app.store.dispatch(changeField(form, field, value)));
      await settle();
    },
  };
};

const nextButton = () => screen.getByTestId('PageHeaderNextButton');
/**
 * The clock moves on 700 ms before the press, so timers from the previous change or press that
 * fall due within that time have already run.
 */
const next = async () => {
  await act(() => jest.advanceTimersByTimeAsync(700));
  fireEvent.press(nextButton());
  await settle();
};

// With `advanceTimers` the fake clock also follows real time, so a wait such as `findByText` gets
// on without the test moving the clock.
beforeEach(() => jest.useFakeTimers({ advanceTimers: true }));
afterEach(() => jest.useRealTimers());

// Each row is laid over the week, and the text belongs to the step that must open. Awards are
// emptied first and the row merged afterwards, so only the second row has one. Its weightLoss of
// -1 is a gain, hence the words about challenging weeks.
test.each([
  ['a weight', {}, MOOD],
  [
    'a weight and an award',
    { awards: [{ id: '1', type: { id: 110 } }], weightLoss: -1 },
    'We all have challenging weeks.',
  ],
  ['a mood', { emotion: 0, bucket: 'same' }, 'Holding steady'],
  ['a commitment', { emotion: 0, commitment: 1 }, GOALS],
  ['everything', { emotion: 0, commitment: 0, isFinished: true }, COMPLETE],
])('a week that has %s goes on from there', async (_case, saved, text) => {
  const { latest, show } = await open('week.half.done@example.org');
  Object.assign(latest, { awards: [] }, saved);
  await show();
  expect(await screen.findByText(text)).toBeTruthy();
});

// The change is added to the journey's current weight. 6 kg brings a warning but may be sent,
// while 30 kg is refused and keeps Next disabled.
test.each([
  [-0.5, /lost 0.5 kgs/, true],
  [0, /maintained/, true],
  [6, /looks incorrect/, true],
  [30, /typing error/, false],
])('a change of %d kg reads %s; Next is enabled: %s', async (change, text, isEnabled) => {
  const { journey, set, show } = await open('online');
  await show();
  // Before a weight is chosen there is nothing to send.
  expect(nextButton()).toBeDisabled();
  await set('enterWeight', 'currentWeight', journey.currentWeight + change);
  expect(screen.getByText(text)).toBeTruthy();
  expect(nextButton().props.accessibilityState.disabled).toBe(!isEnabled);
});

test('a verdict that doesn’t come is asked for again, and Next waits for it', async () => {
  const { journey, set, show } = await open('online');
  await show();
  // Only one request hangs, so the one sent by Try again gets the ordinary answer.
  club.answerOnce('GET /weigh-ins/weight', 'hangs');
  await set('enterWeight', 'currentWeight', journey.currentWeight + 30);
  expect(screen.queryByText('Try again')).toBeNull();
  // Try again is offered once ten seconds have gone by without an answer. Until a verdict is
  // there, Next stays disabled.
  act(() => jest.advanceTimersByTime(10_000));
  expect(nextButton()).toBeDisabled();
  fireEvent.press(screen.getByText('Try again'));
  await settle();
  expect(screen.queryByText('Try again')).toBeNull();
  expect(screen.getByText(/typing error/)).toBeTruthy();
  // Now it is the verdict itself that holds Next back, since a change of 30 kg is refused.
  expect(nextButton()).toBeDisabled();
});

// The second value is how long the clock must move before the wizard goes on: ten seconds for a
// read that hangs, nothing for one that fails at once.
test.each([
  ['hangs', 10_000],
  [{ status: 500 }, 0],
] as const)(
  'a saved weight and mood lead on, though what is read after them answers %j',
  async (answer, patience) => {
    const { journey, set, show } = await open('online');
    await show();
    for (const [form, field, value, onward] of [
      ['enterWeight', 'currentWeight', journey.currentWeight + 0.5, MOOD],
      ['mood', 'mood', weighInEmotions[1], 'See my support'],
    ] as const) {
      await set(form, field, value);
      // Only reading the profile is spoilt; the POST that saves the step still succeeds. `heal`
      // ends this before the next step is filled in.
      club.answer('GET /profiles/', answer);
      await next();
      await act(() => jest.advanceTimersByTimeAsync(patience));
      expect(screen.getByText(onward)).toBeTruthy();
      club.heal();
    }
    // One POST for each step shows that a failed read afterwards doesn't make the wizard save the
    // same thing twice.
    expect(club.calls('POST').map((call) => call.split('/').pop())).toEqual(['weight', 'mood']);
  },
);

// The number is how many goals requests are expected over both presses of Done. A goals request
// that succeeded isn't repeated, so there are two only when the goals call is the one that fails.
test.each([
  ['POST /commitment', 1],
  ['POST /goals', 2],
  ['POST /share', 1],
])('when %s fails the week is not complete, and Done can be pressed again', async (call, goalRequests) => {
  const { latest, set, show } = await open('week.half.done@example.org');
  Object.assign(latest, { emotion: 1, commitment: 1 });
  await show();
  await set('goals', 'commitment', 0);
  // The first goal is left empty on purpose and must not reach the record.
  await set('goals', 'goals', [{ text: '' }, { text: 'Walk daily', achieved: false }]);
  club.answerOnce(call, 'offline');
  await next();
  expect(screen.getByText(/something went wrong/)).toBeTruthy();
  expect(screen.queryByText(COMPLETE)).toBeNull();

  await next();
  expect(screen.getByText(COMPLETE)).toBeTruthy();
  // `toMatchObject` also compares the length of arrays, so this fails if the empty goal was saved
  // along with the other.
  expect(latest).toMatchObject({ isFinished: true, commitment: 0, goals: [{ text: 'Walk daily' }] });
  expect(club.requests('POST /goals')).toHaveLength(goalRequests);
});

test('where no commitment is written as 0, it is still asked for', async () => {
  const { latest, show } = await open('week.half.done@example.org');
  // The week isn't marked as finished, so a commitment of 0 can't be taken as an answer. With
  // `isFinished: true` the same 0 does belong to a complete week, as in the first table above.
  Object.assign(latest, { awards: [], emotion: 0, bucket: 'same', commitment: 0 });
  await show();
  await next();
  expect(screen.getByText('Tell us how much')).toBeTruthy();
  // Nothing has been chosen on the commitment step, so this press must neither finish the week nor
  // send anything.
  await next();
  expect(screen.queryByText(COMPLETE)).toBeNull();
  expect(club.calls('POST')).toEqual([]);
});

test('a week that was finished elsewhere meanwhile is complete', async () => {
  const { latest, set, show } = await open('week.half.done@example.org');
  latest.awards = [];
  await show();
  await set('mood', 'mood', weighInEmotions[1]);
  // The record changes after the screen has loaded it, so the app can learn of it only from what
  // happens once Next is pressed.
  Object.assign(latest, { emotion: 0, commitment: 1, isFinished: true });
  await next();
  expect(screen.getByText(COMPLETE)).toBeTruthy();
});

test('a wizard that was left keeps its weight and its step, but not into the next week', async () => {
  const { journey, profile, set, show } = await open('online');
  // Unmounting ends the screen but not the store, so whatever is still there afterwards was kept
  // in the store or read again.
  const reopen = async () => {
    screen.unmount();
    await show();
    await settle();
  };
  await show();
  await set('enterWeight', 'currentWeight', journey.currentWeight + 6);
  await reopen();
  expect(screen.getByText(/looks incorrect/)).toBeTruthy();
  await next();
  await reopen();
  expect(screen.getByText(MOOD)).toBeTruthy();

  // With the newest weigh-in gone another one becomes the latest. The kept step belongs to the old
  // one, so the wizard has to begin with the weight again.
  profile.weighIns.shift();
  await reopen();
  expect(screen.getByText('Enter your weight')).toBeTruthy();
});

test('a mood that was chosen but not sent is not offered for the next week', async () => {
  const { latest, set, show } = await open('week.half.done@example.org');
  latest.awards = [];
  await show();
  await set('mood', 'mood', weighInEmotions[1]);
  expect(nextButton()).toBeEnabled();
  screen.unmount();
  // A new id turns the same record into another week, while the form still holds the mood chosen
  // for the old one. Next being disabled proves that the mood was dropped.
  latest.id = '987654';
  await show();
  expect(await screen.findByText(MOOD)).toBeTruthy();
  expect(nextButton()).toBeDisabled();
});

test('support is at hand though its advice fails to come', async () => {
  const { latest, navigation, show } = await open('week.half.done@example.org');
  Object.assign(latest, { awards: [], emotion: 0, bucket: 'same' });
  // Every read of the advice fails here, and the button must still lead to the consultant.
  club.answer('GET /personalized-support-responses/', { status: 500 });
  await show();
  fireEvent.press(await screen.findByText('See my support'));
  expect(navigation.goToPage).toHaveBeenCalledWith('hv.virtual_consultant', expect.anything());
});

test('a pregnant member confirms her weight, and nothing else is asked or awarded', async () => {
  const { journey, set, show, store } = await open('pregnant.member@example.org', PregnantWeighInContainer);
  const situation = () => userProfileSelector(store.getState())?.weighInSituation;
  // A missing date becomes an empty string, which sorts before any date, so the comparison at the
  // end fails if the new date doesn't arrive. The dates are compared as text, which works while
  // both are written year first.
  const nextDay = () => situation()?.nextPossibleWeighInDate ?? '';
  await show();
  const usedDay = nextDay();
  expect(screen.queryByText(/Slimmer of the Week/)).toBeNull();
  await set('enterWeight', 'currentWeight', journey.currentWeight - 4);
  await next();
  expect(screen.getByLabelText('Step 2 of 2')).toBeTruthy();
  await next();
  expect(screen.getByText(COMPLETE)).toBeTruthy();
  // A mood of null and an empty list show that the weight was saved without the rest of an
  // ordinary week.
  expect(store.getState().weighIn.savedWeighIn).toMatchObject({ awards: [], emotion: null });
  expect(situation()?.isCurrentWeighInFinished).toBe(true);
  expect(nextDay() > usedDay).toBe(true);
});

test('reaching the target is celebrated, and told to analytics with its page', async () => {
  const { journey, set, show } = await open('online');
  // Collecting starts before the screen is shown, so the page view of the weight step is the first
  // event expected.
  const events = await collectEvents();
  // The target lies 1 kg below the present weight. Entering exactly the target therefore reaches
  // it and also gives the weightLossPreviousWeek of 1 expected below.
  journey.targetWeight = journey.currentWeight - 1;
  await show();
  await set('enterWeight', 'currentWeight', journey.targetWeight);
  // On a slow machine the celebration would be over before anybody looked.
  const timing = jest.spyOn(Animated, 'timing').mockReturnValue({ start() {}, stop() {}, reset() {} });
  await next();
  // An animation made from the spy never finishes, so the celebration stays on show even after the
  // real `timing` is back.
  timing.mockRestore();
  expect(screen.getByTestId('ReachedTarget')).toBeTruthy();
  // The whole list is compared, so the order counts and an extra event would fail the test.
  expect(await events()).toEqual([
    ['pageView', expect.objectContaining({ pathname: '/weighin/enter-weight' })],
    [
      'pageEvent',
      expect.objectContaining({ weighInCurrentWeight: journey.targetWeight, weightLossPreviousWeek: 1 }),
    ],
    ['targetAchieved', expect.objectContaining({ targetAchieved: 'TRUE' })],
    ['pageView', expect.objectContaining({ pathname: '/weighin/award' })],
  ]);
});

// The two days lie on either side of the limit: on the 7th last month may still be claimed, on the
// 8th no longer. January also checks that last month can fall in the previous year.
test.each([
  [7, ['December', 'January']],
  [8, ['January']],
])('on %d January a member can be slimmer of %j', (day, months) => {
  expect(claimableMonths(new Date(2027, 0, day)).map(({ name }) => name)).toEqual(months);
});

test.each([
  ['left open', false],
  ['left, and opened again', true],
])('the slimmer of January is still January’s in February when the weigh-in was %s', (_how, isReopened) => {
  // Months count from 0 here, so this is 31 January at 22:00, and the later date is 1 February at
  // 8:00, when January may still be claimed as last month.
  jest.setSystemTime(new Date(2027, 0, 31, 22));
  // The form has to survive its own unmounting, or the reopened case would have no tick left to
  // look at.
  const Form = enhancedFormBinder({ form: 'enterWeight', destroyOnUnmount: false })(SlimmerAwards);
  const { rerender } = renderInScreen(<Form />);
  const january = () => screen.getByRole('checkbox', { name: 'Slimmer of the month, January' });
  const expand = () => fireEvent.press(screen.getByText(/^Did you achieve/));
  expand();
  fireEvent.press(january());
  act(() => jest.runOnlyPendingTimers());
  // Rendering an empty view in its place unmounts the form, as leaving the screen does.
  if (isReopened) rerender(<View />);
  jest.setSystemTime(new Date(2027, 1, 1, 8));
  rerender(<Form />);
  // Whether the panel is open is known only to the component, so after unmounting it is closed
  // again.
  if (isReopened) expand();
  expect(january()).toBeChecked();
});
