import { club, openAppAs, settle } from '@tests/harness';
import { getJourneyStartWeightSelector } from '@/auth/profile/profileSelectors';
import { getUserJourneys, restartJourney, startGroupJourney, startOnlineJourney } from './journeyActions';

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

const groupStart = {
  startDateUTC: new Date().toISOString(),
  currentHeight: 170,
  startWeight: 100,
  targetWeight: 80,
};

test.each([
  ['a group journey', startGroupJourney(groupStart), true],
  ['a group journey', startGroupJourney(groupStart), false],
  ['an online journey', startOnlineJourney({ currentWeight: 100, targetWeight: 80 }), true],
])(
  '%s whose start got no answer has begun: if not at once, the next try shows it',
  async (_, start, canLook) => {
    const { store } = await openAppAs('no.journey@example.org');
    club.answerOnce('POST /journeys', 'lost');
    if (!canLook) club.answer('GET /profiles', 'offline');
    const status = canLook ? 'fulfilled' : 'rejected';
    expect(await Promise.allSettled([store.dispatch(start)])).toMatchObject([{ status }]);
    club.heal();
    if (!canLook) await expect(store.dispatch(start)).rejects.toMatchObject({ response: { status: 409 } });
    expect(getJourneyStartWeightSelector(store.getState())).toBe(100);
  },
);
