import { Text, type TextProps } from 'react-native';

/**
 * Shrinks a display text, at most to half, where its lines don't hold it. Android reckons with the width of its
 * sides' padding, too, and would lose the last word: script letters, which lean out, stand between hard spaces.
 */
export const FittedText = (props: TextProps) => (
  <Text adjustsFontSizeToFit minimumFontScale={0.5} maxFontSizeMultiplier={1} {...props} />
);
