import { type ComponentType, createElement } from 'react';

// An import would give a copy of the library's exports, which can't be changed for everyone.
const library: typeof import('react-native') = require('react-native');

const LARGEST_SCALE = 1.5;

const capped = (original: ComponentType<{ maxFontSizeMultiplier?: number | null }>) =>
  Object.assign(
    (props: object) => createElement(original, { maxFontSizeMultiplier: LARGEST_SCALE, ...props }),
    {
      // Other libraries ask `TextInput.State` which input has the focus.
      State: (original as { State?: unknown }).State,
    },
  );

const replacements = { Text: capped(library.Text), TextInput: capped(library.TextInput) };

/**
 * Lets every text and input grow with the phone's font size, but only so far, unless it sets a cap of its own.
 * Call it before anything is drawn. React has no default properties any more, hence the replaced exports.
 */
export const capTextScale = (): void => {
  for (const [name, replacement] of Object.entries(replacements)) {
    Object.defineProperty(library, name, { configurable: true, enumerable: true, get: () => replacement });
  }
};
