import { openAppAs, settle } from '@tests/harness';
import { getJourneyStartWeightSelector } from '@/auth/profile/profileSelectors';
import { getUserJourneys, restartJourney, startOnlineJourney } from './journeyActions';

test('a journey is started once; after that only a restart replaces it', async () => {
  const { store } = await openAppAs('no.journey@example.org');
  const start = () => store.dispatch(startOnlineJourney({ currentWeight: 100, targetWeight: 80 }));
  await start();
  expect(getJourneyStartWeightSelector(store.getState())).toBe(100);
  await expect(start()).rejects.toMatchObject({ response: { status: 409 } });

  await store.dispatch(
    restartJourney({ startDateUTC: '2024-03-04', currentHeight: 180, startWeight: 95, targetWeight: null }),
  );
  await settle();
  expect((await store.dispatch(getUserJourneys())).result.data).toMatchObject([{ startWeight: 95 }]);
});
