import { fireEvent, screen } from '@testing-library/react-native';
import { club, holdTime, openAppAs, settle } from '@tests/harness';
import { userProfileSelector } from '@/auth/profile/profileSelectors';
import { wayOutOf } from '@/navigation/leaving';
import { LastCheckScreen } from './LastCheckScreen';

const values = { startDateUTC: '2026-01-05', currentHeight: 165, startWeight: 91, targetWeight: 70 };

test.each([
  ['taken', undefined, 91, 'confirmationScreen.descriptionHeader'],
  ['refused', { status: 400 }, undefined, 'plannerBanner.syncFailed'],
])('an overdue restart can be left; %s, it is not lost', async (_, refusal, startWeight, banner) => {
  const app = await openAppAs('group');
  const pass = holdTime();
  const [close, onBusy] = [jest.fn(), jest.fn()];
  const form = { values, handleSubmit: jest.fn() };
  const open = () => {
    const shown = app.render(<LastCheckScreen form={form as never} close={close} onBusy={onBusy} />);
    pass(600);
    return shown;
  };
  const shown = open();
  const press = () => fireEvent.press(screen.getByTestId('RestartJourneyNextButton'));
  const answer = club.holdOnce('POST /journeys');
  press();
  wayOutOf('')?.();
  expect([close.mock.calls.length, onBusy.mock.lastCall]).toEqual([0, [true]]);

  pass(10_000);
  press();
  wayOutOf('')?.();
  expect([close.mock.calls.length, onBusy.mock.lastCall]).toEqual([1, [false]]);

  shown.unmount();
  const again = open();
  press();
  await settle();
  expect(club.calls('POST /journeys')).toHaveLength(1);
  expect(wayOutOf('')).toBeUndefined();

  again.unmount();
  answer(refusal);
  await settle();
  const { currentJourney } = userProfileSelector(app.store.getState()) ?? {};
  expect(currentJourney?.startWeight === 91 ? 91 : undefined).toBe(startWeight);
  expect(app.store.getState().plannerNative.bannerInfo.localeId).toBe(banner);
});
