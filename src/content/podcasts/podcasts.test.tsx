import { fireEvent, screen } from '@testing-library/react-native';
import { club, openAppAs, settle } from '@tests/harness';
import { openAudio } from '@/platform/media/audio';
import { dateLineOf } from './cardTexts';
import { EpisodeContainer } from './episode/EpisodeContainer';
import { formatProgressDuration } from './episode/formatProgressDuration';
import { getEpisodeDetails, getPodcasts } from './podcastActions';

test.each([
  ['2024-03-05T12:00:00', 75, '5 Mar 2024 | 1 hour 15 minutes '],
  ['2024-03-05T12:00:00', 45, '5 Mar 2024 |  45 minutes '],
  ['2024-11-25T12:00:00', 121, '25 Nov 2024 | 2 hours 1 minute '],
  [undefined, 45, undefined],
  ['soon', 45, undefined],
])('released %s and %d minutes long reads "%s"', (date, minutes, line) => {
  expect(dateLineOf(date, minutes)).toBe(line);
});

test.each([
  [0, '00:00:00'],
  [59.9, '00:00:59'],
  [3725.4, '01:02:05'],
  [360_000, '100:00:00'],
])('%d seconds read %s', (seconds, text) => {
  expect(formatProgressDuration(seconds)).toBe(text);
});

test('the slug decides what plays, and a later answer doesn’t cut the sound off', async () => {
  const app = await openAppAs('group');
  await app.store.dispatch(getPodcasts());
  await app.showScreen(EpisodeContainer, { episodeSlug: 'your-first-week?from=mail', id: 7001 });
  await settle();
  fireEvent.press(screen.getByTestId('PlayEpisodeButton'));

  const data = {
    id: 7002,
    slug: 'your-first-week',
    title: 'Renamed',
    podcastUrl: 'https://example.org/b.mp3',
  };
  club.answer('GET /member-podcasts/', { status: 200, body: { data } });
  void app.store.dispatch(getEpisodeDetails(data.slug));
  await settle();
  expect(screen.getByText('Renamed')).toBeTruthy();
  expect(jest.mocked(openAudio).mock.calls.map(([{ url }]) => url)).toEqual([
    expect.stringMatching(/first-week.mp3$/),
  ]);
  expect(screen.getAllByLabelText('Pause')).toHaveLength(2);
});

test('a screen reader moves within the episode, and stops at its ends', async () => {
  const app = await openAppAs('group');
  await app.showScreen(EpisodeContainer, { episodeSlug: 'your-first-week' });
  await settle();
  fireEvent.press(screen.getByTestId('PlayEpisodeButton'));
  for (const [actionName, elapsed] of [
    ['increment', '00:00:03'],
    ['decrement', '00:00:00'],
    ['decrement', '00:00:00'],
  ]) {
    const slider = screen.getByRole('adjustable', { name: 'Position in the episode' });
    fireEvent(slider, 'accessibilityAction', { nativeEvent: { actionName } });
    await settle();
    expect(screen.getByRole('adjustable')).toHaveAccessibilityValue({ text: elapsed });
  }
});

test.each([
  [404, 'We’re sorry, this content isn’t available right now'],
  [500, 'Try again'],
])('an episode answered %d shows "%s" and can’t be played', async (status, text) => {
  const app = await openAppAs('group');
  club.answer('GET /member-podcasts/', { status });
  await app.showScreen(EpisodeContainer, { episodeSlug: 'after-a-gain' });
  await settle();
  expect(screen.getByText(text)).toBeTruthy();
  expect(screen.getByTestId('PlayEpisodeButton')).toBeDisabled();
});
