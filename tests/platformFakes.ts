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
