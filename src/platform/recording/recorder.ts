import { debugLog } from '../reporting/debugLog';
import type { Recorder } from './recorderType';

const log = debugLog('SessionRecording');

export const recorder: Recorder = {
  setPaused: (isPaused) => log(isPaused ? 'paused' : 'resumed'),
  setMasked: () => undefined,
  report: (event) => log(event),
  startScreen: (name, delay) => log('screen', name, delay),
};
