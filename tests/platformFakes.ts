// Packages that can't even be loaded without their native half. Views become plain elements that keep their
// properties, so a test raises their events with `fireEvent`.
jest.mock('@/platform/media/VideoPlayer', () => ({ VideoPlayer: 'VideoPlayer' }));
jest.mock('react-native-webview', () => ({ WebView: 'WebView' }));
jest.mock('lottie-react-native', () => ({ __esModule: true, default: 'LottieView' }));
jest.mock('@react-native-community/datetimepicker', () => ({
  __esModule: true,
  default: 'DateTimePicker',
  DateTimePickerAndroid: { open: jest.fn(), dismiss: jest.fn(async () => true) },
}));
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
