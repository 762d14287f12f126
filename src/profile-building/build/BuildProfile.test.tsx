import { fireEvent, screen } from '@testing-library/react-native';
import { club, openAppAs, settle } from '@tests/harness';
import { hasCompletedProfileSelector } from '@/auth/account/accountSelectors';
import { isVegan } from '@/auth/profile/profileSelectors';
import { BuildProfileContainer } from './BuildProfileContainer';
import { PROGRESS_ZERO_STATE } from './values';

test('without a start weight the profile is finished at once, and no unchecked target goes with it', async () => {
  const app = await openAppAs('newGroup');
  const profileProgressData = {
    ...PROGRESS_ZERO_STATE,
    ...{ previousMember: 1, weighInDay: '4', dateJoinedGroupUTC: '2026-03-05T12:00:00.000Z', diet: 'Vegan' },
    ...{ cookingAbility: 1, medical: 'None', activityLevel: 1, userName: 'niall.c', joiningMotivation: 1 },
    targetWeight: 30,
  };
  await app.showScreen(BuildProfileContainer, { profileProgressData, isGroupMember: true });
  fireEvent.press(screen.getByText('Get set for success'));
  await settle();
  expect(club.requests('POST /profiles/').map(({ body }) => body)).toMatchObject([
    { targetWeight: null, consultantLedGroupProfile: { weightAtStartOfGroup: null } },
  ]);
  expect(hasCompletedProfileSelector(app.store.getState())).toBe(true);
  expect(isVegan(app.store.getState())).toBe(true);
});
