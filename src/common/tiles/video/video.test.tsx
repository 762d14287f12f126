import { fireEvent, screen } from '@testing-library/react-native';
import { club, openAppAs, phone, settle } from '@tests/harness';
import { VideoBlock } from './VideoBlock';
import { startViewing } from './viewing';

const beacons = () => club.state.video.beacons;
const show = async () => {
  const app = await openAppAs('group');
  return async () => {
    await app.render(
      <VideoBlock video={{ videoId: '120' }} videoThumbnail={{ src: 'https://club.test/a' }} />,
    );
    await settle();
  };
};
const tap = async () => {
  await fireEvent.press(screen.getByLabelText('Activity video'));
  await settle();
};
const player = () => screen.queryByTestId('BrightcovePlayer');

test.each([
  ['to its end', [0, 4.9, 5, 5.5, 10, 15, 20.2], 23.4, ['0..5', '5..10', '10..15', '15..20', '18..23']],
  ['with a seek back', [15, 17, 10], 20.5, ['10..15', '5..10', '15..20']],
  ['of unknown length', [3.2], 0, ['0..3']],
])('a video played %s reports its stretches', async (_, positions, duration, ranges) => {
  await openAppAs('group');
  // What another video has reported doesn't count.
  startViewing('7').onPosition({ position: 5, duration });
  const viewing = startViewing('123');
  for (const position of positions) viewing.onPosition({ position, duration });
  viewing.onEnd({ position: duration, duration });
  await settle();
  expect(beacons().flatMap(({ video, range }) => (video === '123' ? range : []))).toEqual(ranges);
});

test('a tap before the record has come plays the sixth source when it does', async () => {
  const draw = await show();
  const arrive = club.delayOnce('GET /videos/120');
  await draw();
  await tap();
  expect(player()).toBeNull();

  await arrive();
  await settle();
  expect(player()).toHaveProp('source', expect.stringContaining('/recordings/warm-up.mp4'));
  expect(beacons().map(Object.entries)).toEqual([
    [
      ['event', 'video_view'],
      ['domain', 'videocloud'],
      ['account', '1000'],
      ['video', '120'],
      ['player', 'halvora-app'],
      ['session', expect.stringMatching(/^120[1-9]\d{5}$/)],
      ['device_os', expect.stringMatching(/^(ios|android)$/)],
      ['video_duration', '15'],
    ],
  ]);
});

test.each([
  { status: 500, body: {} },
  { status: 200, body: { sources: Array(5).fill({ src: 'https://club.test/a.m3u8' }) } },
])('after the answer $status without a stream, a tap asks again', async (answer) => {
  const draw = await show();
  club.answerOnce('GET /videos/120', answer);
  await draw();
  expect(JSON.stringify(phone.reports())).not.toContain('pk=');

  await tap();
  expect(player()).not.toBeNull();
  expect(beacons()).toHaveLength(1);
});
