import { holdTime, openAppAs, settle } from '@tests/harness';
import { Splashscreen } from './Splashscreen';

jest.mock('@/ui/theme/loadFonts', () => ({ loadFonts: () => new Promise(() => {}) }));

test('fonts that never come keep nobody from the first screen for more than ten seconds', async () => {
  const app = await openAppAs('group');
  const pass = holdTime();
  await app.showScreen(Splashscreen, {});
  await settle();
  expect(app.navigation.goToTabBarScreen).not.toHaveBeenCalled();
  await pass(10_000);
  await settle();
  expect(app.navigation.goToTabBarScreen).toHaveBeenCalled();
});
