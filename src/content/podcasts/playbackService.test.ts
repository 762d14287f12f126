import { type RemoteEvent, raiseRemoteEvent, registerPlaybackService } from '@/platform/media/remoteControls';
import { openTrack } from '@/platform/media/tracks';
import { playbackService } from './playbackService';

registerPlaybackService(() => playbackService);

const open = (title: string) => openTrack({ url: `https://example.org/${title}.mp3`, title }, () => {});

test.each<[RemoteEvent, number, number]>([
  ['jumpForward', 20, 35],
  ['jumpForward', 50, 60],
  ['jumpBackward', 20, 5],
  ['jumpBackward', 5, 0],
])('%s at second %i of a minute lands on %i', (event, from, to) => {
  const track = open('one');
  track.play();
  raiseRemoteEvent('seek', from);
  raiseRemoteEvent(event);
  expect(track.status().position).toBe(to);
  track.close();
});

test('the controls mean the track played last, and none once it is closed', () => {
  const [lower, upper] = [open('lower'), open('upper')];
  const playing = () => [lower, upper].map((track) => track.status().isPlaying);
  lower.play();
  upper.play();
  raiseRemoteEvent('pause');
  expect(playing()).toEqual([false, false]);
  raiseRemoteEvent('play');
  expect(playing()).toEqual([false, true]);

  raiseRemoteEvent('pause');
  upper.close();
  raiseRemoteEvent('play');
  expect(playing()).toEqual([false, false]);
});
