import { fireEvent, render, screen } from '@testing-library/react-native';
import { Platform } from 'react-native';
import { lockToPortrait, unlockOrientation } from '../display/orientation';
import { VideoPlayer } from './VideoPlayer';

jest.unmock('./VideoPlayer');
jest.mock('../display/orientation');
jest.mock('expo', () => ({ useEventListener: () => {} }));
jest.mock('expo-video', () => ({
  useVideoPlayer: () => ({ play: () => {} }),
  VideoView: 'VideoView',
}));

test.each([
  ['is left', () => fireEvent(screen.getByTestId('video'), 'fullscreenExit')],
  ['loses its video', () => screen.unmount()],
])('the app stands upright again when full screen %s', (_how, end) => {
  jest.clearAllMocks();
  render(<VideoPlayer source="https://club.example/video" testID="video" />);
  fireEvent(screen.getByTestId('video'), 'fullscreenEnter');
  expect(unlockOrientation).toHaveBeenCalledTimes(Platform.OS === 'ios' ? 1 : 0);
  expect(lockToPortrait).not.toHaveBeenCalled();
  end();
  expect(lockToPortrait).toHaveBeenCalledTimes(1);
});
