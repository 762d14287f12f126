import { createElement } from 'react';
import type { TextProps } from 'react-native';

// An import would give a copy of the library's exports, which can't be changed for everyone.
const library: typeof import('react-native') = require('react-native');
const { Text } = library;

const LARGEST_SCALE = 1.5;

const CappedText = (props: TextProps) =>
  createElement(Text, { maxFontSizeMultiplier: LARGEST_SCALE, ...props });

/**
 * Lets every text grow with the phone's font size, but only so far, unless it sets a cap of its own. Call
 * it before anything is drawn. React has no default properties any more, hence the replaced export.
 */
export const capTextScale = (): void => {
  Object.defineProperty(library, 'Text', { configurable: true, enumerable: true, get: () => CappedText });
};
