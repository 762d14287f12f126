import './platformFakes';
import { fetchFromClub, resetClub, untilIdle } from './club';
import { fakes, resetPhone } from './phone';

jest.mock('@react-native-async-storage/async-storage', () =>
  require('@react-native-async-storage/async-storage/jest/async-storage-mock'),
);
jest.mock('@react-native-community/netinfo', () =>
  require('@react-native-community/netinfo/jest/netinfo-mock.js'),
);
jest.mock('react-native-worklets', () => require('react-native-worklets/src/mock'));
jest.mock(
  'react-native-safe-area-context',
  () => require('react-native-safe-area-context/jest/mock').default,
);
jest.mock('expo-constants', () => {
  const build = require('../app.config.js');
  const { expo } = require('../app.json');
  return { __esModule: true, default: { expoConfig: build({ config: expo }) } };
});

for (const [path, create] of Object.entries(fakes)) jest.doMock(`@/platform/${path}`, create);

beforeEach(async () => {
  resetPhone();
  resetClub();
  globalThis.fetch = fetchFromClub as typeof fetch;
  await require('@react-native-async-storage/async-storage').clear();
});

afterEach(async () => {
  jest.useRealTimers();
  // What one test has left under way must not arrive in the next.
  await untilIdle();
});
