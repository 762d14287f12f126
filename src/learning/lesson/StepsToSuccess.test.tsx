/*
 * Plays the lesson through the app harness against a fake club service: a module is served,
 * buttons are pressed by name, and the screen, the requests and the reports are checked. The cases
 * cover failing and repeated completion, quiz answers and the example day. Answers and profile
 * changes are set up before the screen is shown, because showing it starts the load.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { club, openAppAs, phone, settle } from '@tests/harness';
import { getProfile } from '@/auth/profile/profileActions';
import type { LearningPage } from './records';
import { StepsToSuccessContainer } from './StepsToSuccessContainer';

const MODULE = 'GET /learning-content/modules/';
const EVENT = 'POST /events/18';
const forced = 'forced.lesson@example.org';

/**
 * Settles after the press, so that the work it started is done before the next step looks at the
 * screen.
 */
async function press(name: string) {
  await fireEvent.press(screen.getByRole('button', { name }));
  await settle();
}

/**
 * The pages go into a single chapter, followed by the two closing pages. Called without pages, it
 * leaves the chapter empty and the lesson opens on the module's end page.
 */
const serve = (...pages: LearningPage[]) =>
  club.answer(MODULE, {
    status: 200,
    body: {
      data: {
        id: 12,
        chapters: [{ id: 1, pages }],
        moduleEndPage: { _type: 'LearningContentModuleEndPage', buttonText: 'Nearly there' },
        furtherInformation: { _type: 'LearningContentFurtherInformationPage', buttonText: 'Finish' },
      },
    },
  });

async function open(props = {}) {
  const app = await openAppAs(forced);
  await app.showScreen(StepsToSuccessContainer, props);
  await settle();
  return app;
}

// Each row breaks the last press at a different point: the save itself, a save that succeeds
// without saying `isComplete`, and the event sent after it.
test.each([
  ['the last save is refused', 'PUT /progress', { status: 500 }],
  [
    'the service finds the module incomplete',
    'PUT /progress',
    { status: 200, body: { data: { moduleId: 12 } } },
  ],
  ['the profile isn’t told', EVENT, { status: 500 }],
])('when %s, a forced member may leave, or finish with another press', async (_case, call, answer) => {
  // No component is registered for this type, so the pager falls back to `EmptyPage`, whose button
  // carries the page number.
  serve({ _type: 'NewKindOfPage' });
  const updateStartScreen = jest.fn();
  await open({ isExitingFlowDisabled: true, updateStartScreen });
  await press('Missing page 1 : Next');
  await press('Nearly there');
  expect(screen.queryByRole('button', { name: 'Close' })).toBeNull();

  // Just one call gets this answer, so the second press of Finish below meets the normal response.
  club.answerOnce(call, answer);
  await press('Finish');
  expect(screen.getByText(/something's gone wrong/)).toBeTruthy();
  expect(screen.getByRole('button', { name: 'Close' })).toBeTruthy();
  // The failure is reported once, and the start screen isn't told of a completion that didn't
  // happen.
  expect([phone.reports().length, updateStartScreen.mock.calls.length]).toEqual([1, 0]);

  // The next reading of the clock is a second ahead, as if the member had waited before pressing
  // again.
  jest.spyOn(performance, 'now').mockReturnValueOnce(performance.now() + 1000);
  await press('Finish');
  expect(updateStartScreen).toHaveBeenCalledTimes(1);
});

test('finishing a second time tells nobody', async () => {
  serve();
  const updateStartScreen = jest.fn();
  const app = await openAppAs(forced);
  // Puts the completion event on the service's profile. The forced profile fetch then brings it
  // into the store before the screen opens, so this finish counts as a repeat.
  club.state.community.profiles[app.memberId]?.userEvents?.push({ userEventType: 18 });
  await app.store.dispatch(getProfile(true));
  await app.showScreen(StepsToSuccessContainer, { updateStartScreen, isRejoiningMember: true });
  await settle();
  await press('Nearly there');
  await press('Finish');
  expect([club.requests(EVENT), updateStartScreen.mock.calls]).toEqual([[], []]);
  // A rejoining member leaves through `popToRoot` instead of going back one screen.
  expect(app.navigation.popToRoot).toHaveBeenCalledWith('hv.home');
});

// The answer may come as text or as a boolean. When it is missing, pressing True is still judged
// wrong.
test.each([
  ['False', 'False', 'Right'],
  [true, 'False', 'Wrong'],
  [undefined, 'True', 'Wrong'],
])('with the answer %j, pressing %s is %s', async (correctAnswer, pressed, verdict) => {
  serve({
    _type: 'LearningContentQuizPage',
    questions: [{ correctAnswer, correctAnswerText: 'Right', incorrectAnswerText: 'Wrong' }],
  });
  await open();
  await press(pressed);
  expect(screen.getByText(verdict)).toBeTruthy();
});

// Titles are listed in the order of their bookmarks. The second row swaps the first and third
// recipes and keeps the soup, and the third row has two diets in one string.
test.each([
  ['', ['Classic big breakfast', 'Cajun black bean soup', 'Spicy chicken pasta']],
  ['ExcludeRedMeat', ['Full veggie breakfast', 'Cajun black bean soup', 'Mushroom rigatoni']],
  ['Vegetarian, Vegan', ['Scrambled tofu', 'Roasted yellow pepper soup', 'Mushroom rigatoni']],
])(
  'the example day suits the diet %j, and a recipe that is gone can’t be bookmarked',
  async (diet, titles) => {
    serve({ _type: 'LearningContentHeavenlyDayPage' });
    const app = await openAppAs(forced);
    Object.assign(club.state.community.profiles[app.memberId] ?? {}, { diet });
    await app.store.dispatch(getProfile(true));
    // Only the first recipe request gets the 404, which is why the bookmark at index 0 alone is
    // expected to be disabled.
    club.answerOnce('GET /recipes/', { status: 404 });
    await app.showScreen(StepsToSuccessContainer, {});
    await settle();
    const bookmarks = screen.getAllByLabelText(/^Bookmark /, { includeHiddenElements: true });
    expect(
      bookmarks.map(({ props }) => [props.accessibilityLabel, !!props.accessibilityState?.disabled]),
    ).toEqual(titles.map((title, index) => [`Bookmark ${title}`, index === 0]));
  },
);
