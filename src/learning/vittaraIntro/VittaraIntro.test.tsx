import { act, fireEvent, screen } from '@testing-library/react-native';
import { club, openAppAs, phone, settle } from '@tests/harness';
import type { Member } from '@tests/members';
import { Platform } from 'react-native';
import { dietaryPreferenceFlags } from '@/auth/account/memberTables';
import { getProfile } from '@/auth/profile/profileActions';
import { today } from '@/common/diary/dates';
import { screenIds } from '@/config/screenIds';
import { setEntity } from '@/store/entities/entityActions';
import { VittaraIntroContainer } from './VittaraIntroContainer';

/** Online, and without the award. */
const NEWCOMER = 'first.weigh.in@example.org';

/**
 * The order counts: the diet is written to the service after signing in, then the profile is
 * fetched again, so that the store knows the diet before the screen is drawn. The final settle
 * lets the screen's own requests finish.
 */
const openIntro = async ({ member = NEWCOMER as Member, diet = 0, isStartScreen = false } = {}) => {
  const app = await openAppAs(member);
  Object.assign(club.state.community.profiles[app.memberId] ?? {}, { diet });
  await app.store.dispatch(getProfile(true));
  const updateStartScreen = jest.fn();
  await app.showScreen(VittaraIntroContainer, { isStartScreen, updateStartScreen });
  await settle();
  return { ...app, updateStartScreen };
};

const { vegan, vegetarian, excluderedmeat, excludepork } = dietaryPreferenceFlags;

// Leaving out red meat leads to the vegetarian breakfast, while leaving out only pork keeps the
// classic one.
test.each([
  [vegan, 'Scrambled tofu'],
  [vegetarian, 'Full veggie breakfast'],
  [excluderedmeat, 'Full veggie breakfast'],
  [excludepork, 'Classic big breakfast'],
])('diet %d breakfasts on %s', async (diet, dish) => {
  await openIntro({ diet });
  expect(screen.getByLabelText(`Bookmark ${dish}`)).toBeTruthy();
});

test('the allowance is the member’s own', async () => {
  const app = await openIntro();
  const stored = app.store.getState().entities.plannedDayOverview?.[today()];
  expect(stored).toBeDefined();
  // Changing the stored day while the screen is open must move the upper figure to 20, which shows
  // that it is read from the store and isn't fixed text.
  act(
    () => void app.store.dispatch(setEntity('plannedDayOverview', today(), { totalAvailableZets: 20 }, true)),
  );
  expect(screen.getByText('5-20 Kivos')).toBeTruthy();
});

// Both failures are set up before the screen opens, because it loads this data on opening. The
// range then ends at 15.
test('a recipe that is gone keeps its name and can’t be bookmarked; a missing allowance reads as the usual', async () => {
  club.answer('GET /recipes/tofu-scramble', { status: 404 });
  club.answer('GET /totalbydate', { status: 500 });
  await openIntro({ diet: vegan });
  expect(screen.getByText('Scrambled tofu')).toBeTruthy();
  expect(screen.queryByLabelText('Bookmark Scrambled tofu')).toBeNull();
  expect(screen.getByText('5-15 Kivos')).toBeTruthy();
});

// The bookmarks button needs an online member and a normal opening, so the group member gets only
// the back button, and the start screen shows neither.
test.each([
  [NEWCOMER, false, 1, 1],
  [NEWCOMER, true, 0, 0],
  ['group', false, 0, 1],
] as const)(
  '%s member, start screen %s: %d bookmarks button, %d back button',
  async (member, isStartScreen, bookmarks, back) => {
    const { navigation } = await openIntro({ member, isStartScreen });
    expect(screen.queryAllByText('See your Bookmarks')).toHaveLength(bookmarks);
    expect(screen.queryAllByLabelText('back')).toHaveLength(back);

    // Several steps offer a video under the same text, so only the first button is pressed.
    for (const button of screen.getAllByText('Watch the video').slice(0, 1)) fireEvent.press(button);
    // The video opens as a page on iOS, except from the start screen. There, and on other
    // platforms, it opens as a modal.
    const move = Platform.OS === 'ios' && !isStartScreen ? navigation.goToPage : navigation.showModal;
    expect(move).toHaveBeenCalledWith(screenIds.FULL_SCREEN_VIDEO, expect.anything());
  },
);

test('the award is posted once, and its dialog closes the introduction', async () => {
  const { navigation, updateStartScreen } = await openIntro();
  // Holding the answer back gives the test time to see the button disabled, which is what stops a
  // second press from posting the award again.
  const arrive = club.delayOnce('POST /awards');
  fireEvent.press(screen.getByText('Continue your journey'));
  expect(screen.getByTestId('VtStartJourneyButton')).toBeDisabled();
  arrive();
  await settle();
  expect(club.requests('POST /awards').map(({ body }) => body)).toEqual([{ awardTypeId: 22 }]);
  // The award alone doesn't leave the screen: that waits until the dialog's own button is pressed.
  expect(navigation.goBack).not.toHaveBeenCalled();

  fireEvent.press(screen.getByText('Continue'));
  await settle();
  expect(navigation.goBack).toHaveBeenCalledTimes(1);
  expect(updateStartScreen).toHaveBeenCalledTimes(1);
});

// The member isn't kept on the page by the failure: it goes back once, without the dialog, and the
// error ends up in the reports.
test('an award that fails is reported and not celebrated', async () => {
  const { navigation } = await openIntro();
  club.answer('POST /awards', { status: 500 });
  fireEvent.press(screen.getByText('Continue your journey'));
  await settle();
  expect(screen.queryByText(/Congratulations/)).toBeNull();
  expect(navigation.goBack).toHaveBeenCalledTimes(1);
  expect(JSON.stringify(phone.reports())).toContain('Error adding award');
});
