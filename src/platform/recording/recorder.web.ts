import type { Recorder } from './recorderType';

const mark = (element: unknown, name: string, isSet: boolean) => {
  if (element instanceof Element) element.toggleAttribute(name, isSet);
};

/** Recorders in a browser read the page, so the marks stand there. */
export const recorder: Recorder = {
  setPaused: (isPaused) => mark(document.documentElement, 'data-recording-paused', isPaused),
  setMasked: (view, isMasked) => {
    mark(view, 'data-recording-masked', isMasked);
    mark(view, 'data-recording-visible', !isMasked);
  },
  report: () => undefined,
  startScreen: () => undefined,
};
