/*
 * Tries out the harness itself: services that start afresh for a test, a write that lands though
 * its answer is lost, and a screen drawn with its loaded data.
 */
import { screen } from '@testing-library/react-native';
import { getAccount, updateAccount } from '@/auth/account/accountActions';
import { userAccountSelector } from '@/auth/account/accountSelectors';
import { FoodSearchContainer } from '@/food/search/FoodSearchContainer';
import { club, openAppAs } from './harness';

// Both runs write Leeds, yet the second must find Castleford again, which fails if the services
// keep state between tests.
test.each([1, 2])('run %i finds a new club, which takes a write whose answer is lost', async () => {
  const { store } = await openAppAs('group');
  const city = () => userAccountSelector(store.getState())?.city;
  expect([city(), club.calls()]).toEqual(['Castleford', []]);

  // The services carry out the PATCH before the caller gets its network error, so the read
  // afterwards finds Leeds.
  club.answerOnce('PATCH /accounts/', 'lost');
  await expect(store.dispatch(updateAccount({ city: 'Leeds' }))).rejects.toThrow('Network Error');
  await store.dispatch(getAccount(true));
  expect(city()).toBe('Leeds');
});

test('a screen is shown with what it has loaded', async () => {
  const app = await openAppAs('group');
  await app.showScreen(FoodSearchContainer, {});
  expect(screen.getByText(/Jacket potato/)).toBeTruthy();
});
