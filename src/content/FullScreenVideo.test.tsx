import { fireEvent, screen } from '@testing-library/react-native';
import { club, openAppAs, settle } from '@tests/harness';
import { FullScreenVideo } from './FullScreenVideo';

test('a full-screen video needs no thumbnail and no tap, and can be tried again', async () => {
  const app = await openAppAs('group');
  club.answerOnce('GET /videos/120', 'offline');
  await app.showScreen(FullScreenVideo, { video: { videoId: '120' }, fullScreen: true });
  await fireEvent.press(screen.getByText('Try again'));
  await settle();
  expect(screen.getByTestId('BrightcovePlayer')).toBeTruthy();

  await fireEvent.press(screen.getByLabelText('Close'));
  expect(app.navigation.goBack).toHaveBeenCalledTimes(1);
});
