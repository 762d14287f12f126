import { fireEvent, screen } from '@testing-library/react-native';
import { club, holdTime, openAppAs, settle, type TestApp } from '@tests/harness';
import type { Member } from '@tests/members';
import { getProfile } from '@/auth/profile/profileActions';
import { getCurrentJourneySelector } from '@/auth/profile/profileSelectors';
import { unitConversions } from '@/config/unitConversions';
import { showPicker } from '@/ui/inputs/dataPicker';
import { SlimmerOfTheMonth } from '@/weighin/records';
import { getUserFullWeighInHistory, getUserWeighInById, saveWeightValue } from '@/weighin/weighInActions';
import { progressWeighInsSelector } from '../chart/series';
import { formatWeighIns } from '../chart/slots';
import { AddCommitmentContainer } from './AddCommitmentContainer';
import { AmendStartWeightContainer } from './AmendStartWeightContainer';
import { AmendTargetWeightContainer } from './AmendTargetWeightContainer';
import { AmendWeighInContainer } from './AmendWeighInContainer';

jest.mock('@/ui/inputs/dataPicker');
jest.mock('@/navigation/moves');

const saveButton = () => screen.getByTestId('PageHeaderNextButton');

const pick = async (...value: string[]) => {
  jest.mocked(showPicker).mockResolvedValueOnce({ type: 'confirm', value });
  await fireEvent.press(screen.queryByTestId('WeightPicker') ?? screen.getByLabelText(/edit/i));
  await settle();
};

const save = async () => {
  await fireEvent.press(saveButton());
  await settle();
};

const open = async (member: Member) => {
  const app = await openAppAs(member);
  await app.store.dispatch(getProfile(true));
  const profile = club.state.community.profiles[String(app.memberId)];
  if (!profile) throw new Error('No profile');
  return { ...app, profile, currentJourney: getCurrentJourneySelector(app.store.getState()) };
};

test.each([
  ['the same weight', ['14', '7.0'], /may affect your awards/, false],
  ['a surprising loss', ['13', '7.0'], /lost/, true],
  ['an impossible gain', ['20', '0.0'], /gained/, false],
  ['a weight out of range', ['59', '0.0'], /gained/, false],
])('picking %s for a weigh-in stores nothing', async (name, picked, text, canSave) => {
  const { store, profile, showScreen } = await open('group');
  const first = profile.weighIns.at(-1) ?? { id: '', weight: 0 };
  first.weight = 92.0793;
  await store.dispatch(getUserWeighInById(first.id));
  await showScreen(AmendWeighInContainer, {});
  await pick(...picked);
  expect(screen.getAllByText(text)).not.toEqual([]);
  expect(screen.queryByRole('alert') === null).toBe(name === 'the same weight');
  expect([!saveButton().props.accessibilityState.disabled, first.weight]).toEqual([canSave, 92.0793]);
});

const chartedWeights = ({ store }: TestApp) =>
  formatWeighIns(undefined, progressWeighInsSelector(store.getState()))?.map(({ weight }) => weight) ?? [];

test('an amended weigh-in is told and charted as updated, though the weights can’t be read anew', async () => {
  const app = await open('group');
  const { store, profile, showScreen } = app;
  const first = profile.weighIns.at(-1);
  await store.dispatch(getUserFullWeighInHistory());
  await store.dispatch(getUserWeighInById(first?.id ?? ''));
  await showScreen(AmendWeighInContainer, {});
  await pick('13', '7.0');
  club.answer('GET /profiles/', { status: 500 });
  await save();
  expect(screen.getByText('Weigh-in weight updated')).toBeTruthy();
  expect(unitConversions.kilogramsToPounds(first?.weight ?? 0)).toBe(189);
  expect(chartedWeights(app)[0]).toBe(first?.weight);
});

test('this week’s weight is charted, though the weights can’t be read anew', async () => {
  const app = await open('online');
  await app.store.dispatch(getUserFullWeighInHistory());
  expect(chartedWeights(app).at(-1)).toBeNull();
  club.answer('GET /profiles/', { status: 500 });
  const weight = (app.currentJourney?.currentWeight ?? 0) - 0.5;
  await app.store.dispatch(saveWeightValue(weight, false, SlimmerOfTheMonth.NONE, false));
  expect(chartedWeights(app).at(-1)).toBe(weight);
});

test('a check that is never answered can be made again, and then the weight can be saved', async () => {
  const { store, profile, showScreen } = await open('group');
  await store.dispatch(getUserWeighInById(profile.weighIns.at(-1)?.id ?? ''));
  const pass = holdTime();
  await showScreen(AmendWeighInContainer, {});
  club.answerOnce('PATCH /weigh-ins/', 'hangs');
  await pick('13', '7.0');
  pass(10_000);
  expect(saveButton()).toBeDisabled();
  fireEvent.press(screen.getByText('Try again'));
  await settle();
  expect(saveButton()).toBeEnabled();
});

test.each([
  ['start', AmendStartWeightContainer, ['13', '9.5'], 191.5],
  ['target', AmendTargetWeightContainer, ['9', '0.5'], 126.5],
])('the %s weight is saved as picked', async (name, Screen, picked, pounds) => {
  const { profile, currentJourney, showScreen } = await open('first.weigh.in@example.org');
  const closeMenu = jest.fn();
  await showScreen(Screen, { currentJourney, editable: true, closeMenu });
  expect(saveButton()).toBeDisabled();
  await pick(...picked);
  await save();
  const saved = profile.currentJourney?.[name === 'start' ? 'startWeight' : 'targetWeight'];
  expect([unitConversions.kilogramsToPounds(saved ?? 0), closeMenu.mock.calls.length]).toEqual([pounds, 1]);
});

test('a refused target is told and kept', async () => {
  const { currentJourney, showScreen } = await open('online');
  const closeMenu = jest.fn();
  await showScreen(AmendTargetWeightContainer, { currentJourney, closeMenu });
  club.answerOnce('POST /journeys/', {
    status: 400,
    body: { error: { message: 'Please ask your consultant' } },
  });
  await pick('85', '.5');
  await save();
  expect(screen.getByText('Please ask your consultant')).toBeTruthy();
  expect([screen.getByText('85.5'), closeMenu.mock.calls]).toEqual([expect.anything(), []]);
});

test.each([
  [['3', '½'], [3.5], true],
  [['0', '0'], [], false],
])('a commitment of %j pounds is saved as %j', async (picked, pounds, isFinished) => {
  const { profile, showScreen, navigation } = await open('week.half.done@example.org');
  await showScreen(AddCommitmentContainer, {});
  await pick(...picked);
  await save();
  expect(profile.commitments.map(({ weight }) => unitConversions.kilogramsToPounds(weight))).toEqual(pounds);
  expect(profile.weighIns[0]?.isFinished).toBe(isFinished);
  expect(navigation.dismissModal).toHaveBeenCalledTimes(1);
});
