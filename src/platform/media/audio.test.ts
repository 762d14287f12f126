import { isAndroid } from '../system/platformFlags';
import { openAudio } from './audio';

jest.unmock('./audio');
jest.mock('expo-audio', () => ({ setAudioModeAsync: async () => {}, createAudioPlayer: () => mockPlayer() }));

type Tell = (status: object) => void;

const players: { tell: Tell; play: jest.Mock; release: jest.Mock }[] = [];
const mockPlayer = () => {
  const player = {
    tell: (() => {}) as Tell,
    addListener: (_event: string, listener: Tell) => {
      player.tell = listener;
      return { remove: () => {} };
    },
    play: jest.fn(),
    release: jest.fn(),
    pause: () => {},
    remove: () => {},
    setActiveForLockScreen: () => {},
    clearLockScreenControls: () => {},
  };
  players.push(player);
  return player;
};

test('an iPhone plays what has loaded, if it is still wanted; after a failure all begins anew', async () => {
  const audio = openAudio({ url: 'https://club.example/a.mp3', title: 'A' }, () => {});
  const plays = () => players.map(({ play }) => play.mock.calls.length);
  const pressPlay = async () => {
    void audio.play();
    await new Promise(setImmediate);
  };
  await pressPlay();
  expect(plays()).toEqual([isAndroid ? 1 : 0]);
  players[0]?.tell({ error: 'The network connection was lost.' });

  await pressPlay();
  expect(players[0]?.release).toHaveBeenCalledTimes(1);
  audio.pause();
  players[1]?.tell({ isLoaded: true });
  await new Promise(setImmediate);
  expect(plays()).toEqual(isAndroid ? [1, 1] : [0, 0]);
  await pressPlay();
  expect(plays()).toEqual(isAndroid ? [1, 2] : [0, 1]);
});
