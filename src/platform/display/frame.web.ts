import { Dimensions, type MeasureInWindowOnSuccessCallback, UIManager } from 'react-native';
import type { FrameLook } from './frame';
import { frameFor, type Size } from './frameFor';

const CORNER = 24;

let isTurned = false;

/** Makes the UI library measure the window again, and tell everyone who follows its size. */
const remeasure = () => (window.visualViewport ?? window).dispatchEvent(new Event('resize'));

export const turnFrame = (toLandscape: boolean): void => {
  if (isTurned === toLandscape) return;
  isTurned = toLandscape;
  remeasure();
};

/** Not the visual viewport, which a phone's keyboard can make wider than tall. */
const windowSize = (): Size => {
  const { clientWidth: width, clientHeight: height } = document.documentElement;
  return { width, height };
};

/** The body is the frame, as modals are put there; `contain` keeps what is fixed inside it. */
const rulesFor = (frame: Size, window: Size, { backdrop, shadow }: FrameLook): string => {
  const left = Math.round((window.width - frame.width) / 2);
  const top = Math.round((window.height - frame.height) / 2);
  const corners = `border-radius: ${top > 0 && left > 0 ? CORNER : 0}px;`;
  return `
html { overflow: hidden; background: ${backdrop}; }
html body { position: absolute; left: ${left}px; top: ${top}px; width: ${frame.width}px; height: ${frame.height}px;
  contain: paint; overflow: clip; box-shadow: 0 12px 48px ${shadow}; ${corners} }
dialog::backdrop { inset: ${top}px ${left}px; ${corners} }`;
};

const measureFromFrame = () => {
  const manager = UIManager as unknown as {
    measureInWindow: (node: unknown, callback: MeasureInWindowOnSuccessCallback) => void;
  };
  const { measureInWindow } = manager;
  manager.measureInWindow = (node, callback) =>
    measureInWindow(node, (x, y, width, height) => {
      const { left, top } = document.body.getBoundingClientRect();
      callback(x - left, y - top, width, height);
    });
};

/**
 * In a window wider than tall the app stands in a centred frame, which `Dimensions` and `measureInWindow` then
 * take for the window. A touch's `pageX` and `pageY` still count from the real one. Call it before anything
 * is measured.
 */
export const showInFrame = (look: FrameLook): void => {
  const atStart = windowSize();
  const sheet = document.head.appendChild(document.createElement('style'));
  const fit = () => {
    const whole = windowSize();
    const frame = frameFor(whole, atStart, isTurned);
    const isFramed = frame.width < whole.width || frame.height < whole.height;
    sheet.textContent = isFramed ? rulesFor(frame, whole, look) : '';
    // A browser's `Dimensions` can't be set. As its first listener we mend the record that the others get.
    if (isFramed) Object.assign(Dimensions.get('window'), frame);
  };
  fit();
  Dimensions.addEventListener('change', fit);
  measureFromFrame();
};
