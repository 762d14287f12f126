/*
 * Exercises the awards from the single tile up to the preview, with the store and a simulated
 * service behind them. `club.answerOnce` replaces one answer of that service, and must be set
 * before the request goes out. Several thunks return nothing to wait for, which is why `settle`
 * stands between an action and its checks.
 */
import { fireEvent, screen, within } from '@testing-library/react-native';
import { club, openAppAs, renderInScreen, settle } from '@tests/harness';
import { PrivacyType } from '@/auth/profile/privacy';
import { getPrivacySettings, getProfile } from '@/auth/profile/profileActions';
import { SHOW_BANNER } from '@/ui/banner/bannerActions';
import { Award } from './Award';
import { AwardsPreviewContainer } from './AwardsPreviewContainer';
import {
  checkIfStridonAwardAwarded,
  getAllAwards,
  getAwards,
  getLearningContentAwards,
  postAward,
  updateAwardTab,
} from './awardActions';
import { AwardMap, AwardType, getAssetData } from './awardCatalogue';
import { getAwardColor } from './awardPictures';
import { awardsSelector } from './awardSelectors';
import { getModuleProgress, setProgress } from './learningContentActions';
import { PrivacyToggleContainer } from './privacy/PrivacyToggleContainer';
import { isLearningAward } from './records';

/**
 * Gathers the labels of the images in the order of the tree. Runs of spaces are collapsed, since
 * the star's label leaves gaps where a part is empty.
 */
const spoken = (place: Pick<typeof screen, 'queryAllByRole'> = screen) =>
  place.queryAllByRole('image').map(({ props }) => props.accessibilityLabel.replace(/ +/g, ' '));

test.each([
  [3, 0, 'pink', '½ stone'],
  [2.9, 0, 'yellow', '½ stone'],
  [6.35029, 0, 'blue', '1 stone'],
  [9.525, 0, 'orange', '1 and ½ stone'],
  [25.4, 0, 'yellow', '4 stone'],
  [28.6, 0, 'pink', '4 and ½ stone'],
  [2.99, 1, 'yellow', '3 kilogram'],
  [4.25, 1, 'pink', '4 and ½ kilogram'],
  [27, 1, 'pink', '27 kilogram'],
] as const)('%d kg lost in unit %i is a %s star for %s', async (weightLoss, unitOfMeasure, color, amount) => {
  const weightLossAward = { weightLoss, unitOfMeasure };
  await renderInScreen(<Award data={{ type: { id: 255, weightLossAward } }} />);
  expect([getAwardColor(weightLossAward), ...spoken()]).toEqual([
    color,
    `Award for reaching ${amount} milestone`,
  ]);
});

// In turn: an id of 0, a type of 0 that hides the usable id 8, an unknown type that falls back to
// the award's id, a known type that wins over it, and a learning award without a name.
test.each([
  [{ id: 0 }, []],
  [{ id: 8, type: { id: 0 } }, []],
  [{ id: 16, type: { id: 6 } }, ['Award for navigation know-how']],
  [{ id: 16, type: { id: 2 } }, ['Award']],
  [{ _type: 'LearningContentAward', svg: { src: '' } }, ['Award']],
] as const)('the tile of %j says %j', async (data, labels) => {
  await renderInScreen(<Award data={data} />);
  expect(spoken()).toEqual(labels);
});

test.each([
  ['the target, listed among the weights', 8, { type: 0, locale: 'target', svgSrc: './target.svg' }],
  ['a star', 255, { type: 1 }],
  ['an id without an award', 6, null],
])('the catalogue’s entry of %s', (_, id, entry) => expect(getAssetData(id)).toEqual(entry));

test('tabs list by group, and awards for learning stay with the member who earned them', async () => {
  const { store } = await openAppAs('group');
  // Both promises cover the club's lists only. The learning awards arrive on their own, so the
  // test has to settle before it reads them.
  await Promise.all([store.dispatch(getAllAwards()), store.dispatch(getAwards('10002'))]);
  await settle();
  // Sets the tab first, because the selector reads it from the store. The set drops repeats, as a
  // member can hold several awards of one type.
  const listed = (type: AwardType | null, userId?: string) => {
    store.dispatch(updateAwardTab(type));
    const awards = awardsSelector(store.getState(), { userId });
    return [...new Set(awards.map((award) => (isLearningAward(award) ? award.name : award.type.id)))];
  };
  expect(listed(AwardType.WEIGHT)).toEqual([255, 21]);
  expect(listed(AwardType.NORMAL)).toEqual([22, 2, 1, 'Vittara essentials']);
  expect(listed(AwardType.NORMAL, '10002')).toEqual([22, 2, 1]);
  expect(listed(null).at(-1)).toBe('Vittara essentials');

  // A failed search takes the earlier learning awards off the list, while the club's awards stay.
  club.answerOnce('GET /learning-content-awards', { status: 500 });
  store.dispatch(getLearningContentAwards());
  await settle();
  expect(listed(AwardType.NORMAL)).toEqual([22, 2, 1]);
});

test('a module earns its award with its last chapter, and a claimed award is held once', async () => {
  const { store } = await openAppAs('forced.lesson@example.org');
  // Each argument is one chapter of module 12, numbered from 0: `(true, false)` leaves chapter 1
  // open.
  const awardsAfter = async (...done: boolean[]) => {
    const chapters = done.map((isComplete, chapterId) => ({ chapterId, isComplete }));
    await store.dispatch(setProgress({ moduleId: 12, chapters }));
    expect((await store.dispatch(getModuleProgress(12))).data?.chapters).toEqual(chapters);
    await store.dispatch(postAward(AwardMap.VITTARA_AWARD));
    await store.dispatch(getAllAwards());
    await settle();
    return awardsSelector(store.getState()).length;
  };
  // The runs follow one another on the same store. The second claims the Vittara award again, yet
  // the total grows by just one, for the module now complete.
  expect([await awardsAfter(true, false), await awardsAfter(true, true)]).toEqual([2, 3]);
  await expect(store.dispatch(postAward(AwardMap.TARGET))).rejects.toThrow();
});

// Null is the flag's untouched starting value, so 200 and 500 show that an unclear answer changes
// nothing.
test.each([
  [204, true],
  [404, false],
  [200, null],
  [500, null],
])('the Stridon check answered %i leaves %s', async (status, flag) => {
  const { store } = await openAppAs('group');
  club.answerOnce('HEAD /profiles/10001/awards', { status });
  store.dispatch(checkIfStridonAwardAwarded());
  await settle();
  expect(store.getState().plannerNative.hasStridonAward).toBe(flag);
});

// Of the four awards the preview draws three. 21 is first and stands in the middle, 16 is on the
// right, and the left holds 8 on the home screen or the next award on the profile; 22 is left out.
test.each([
  ['home', { isHomeScreen: true }, 'hitting target', false],
  ['the profile', {}, 'Working towards', true],
])('the preview on %s has the first award in the middle', async (_, place, left, hasButton) => {
  const app = await openAppAs('online');
  const data = [21, 8, 16, 22].map((id) => ({ id: `a${id}`, type: { id } }));
  club.answerOnce('GET /profiles/10002/awards', { status: 200, body: { data } });
  // The next award comes from the profile, so that has to be in the store before the preview is
  // drawn.
  await app.store.dispatch(getProfile(true));
  await app.render(<AwardsPreviewContainer userId={app.memberId} isOwnUserProfile {...place} />);
  await settle();
  expect(spoken(within(screen.getByTestId('Awards')))).toEqual(
    [left, '10%', 'navigation'].map((text) => expect.stringContaining(text)),
  );
  expect(screen.queryByText('View all') !== null).toBe(hasButton);
});

// Undefined keeps the service's normal answer, and the switch stays on private. After a 500 it is
// back at public.
test.each([
  [undefined, 'Private'],
  [500, 'Public'],
])('a privacy switch answered %s ends as %s', async (status, shown) => {
  const app = await openAppAs('group');
  await app.store.dispatch(getPrivacySettings());
  if (status) club.answerOnce('PATCH /profiles/10001/privacy-settings', { status });
  await app.render(<PrivacyToggleContainer privacyType={PrivacyType.AWARDS} switchTitle="Awards" />);
  await fireEvent.press(screen.getByLabelText('Awards, Currently set to public'));
  await settle();
  expect(screen.getByText(shown, { includeHiddenElements: true })).toBeTruthy();
  // The banner is expected after the failure and must not appear after a success.
  expect(app.actions.some(({ type }) => type === SHOW_BANNER)).toBe(Boolean(status));
});
