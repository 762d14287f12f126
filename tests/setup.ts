import { fetchFromClub, resetClub, untilIdle } from './club';
import { fakes, resetPhone } from './phone';

jest.mock('@react-native-async-storage/async-storage', () =>
  require('@react-native-async-storage/async-storage/jest/async-storage-mock'),
);
jest.mock('@react-native-community/netinfo', () =>
  require('@react-native-community/netinfo/jest/netinfo-mock.js'),
);
jest.mock('react-native-worklets', () => require('react-native-worklets/src/mock'));
// Nothing has a size here, and the list draws only the rows that fit.
jest.mock('@shopify/flash-list/dist/recyclerview/utils/measureLayout', () => {
  const box = (height: number) => () => ({ x: 0, y: 0, width: 400, height });
  return {
    ...jest.requireActual('@shopify/flash-list/dist/recyclerview/utils/measureLayout'),
    measureParentSize: box(900),
    measureFirstChildLayout: box(900),
    measureItemLayout: box(100),
  };
});
jest.mock(
  'react-native-safe-area-context',
  () => require('react-native-safe-area-context/jest/mock').default,
);
// Native views become plain elements that keep their properties: raise their events with `fireEvent`.
jest.mock('react-native-webview', () => ({ WebView: 'WebView' }));
jest.mock('lottie-react-native', () => ({ __esModule: true, default: 'LottieView' }));
jest.mock('@react-native-community/datetimepicker', () => ({
  __esModule: true,
  default: 'DateTimePicker',
  DateTimePickerAndroid: { open: jest.fn(), dismiss: jest.fn(async () => true) },
}));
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
