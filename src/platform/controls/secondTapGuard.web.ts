import type { ViewProps } from 'react-native';
import { isSecondTap } from './secondTap';

/** Listens to the whole page, as dialogs lie outside the app's root. A mouse's double click is left alone. */
export const guardAgainstSecondTaps = (): ViewProps => {
  let isSwallowed = false;

  window.addEventListener(
    'pointerdown',
    ({ pointerType, clientX, clientY, timeStamp }) => {
      isSwallowed = pointerType === 'touch' && isSecondTap({ x: clientX, y: clientY, time: timeStamp });
    },
    true,
  );
  window.addEventListener(
    'click',
    (event) => {
      // Clicks that a key or the app itself makes count none.
      if (!isSwallowed || event.detail === 0) return;
      event.preventDefault();
      event.stopPropagation();
    },
    true,
  );
  return {};
};
