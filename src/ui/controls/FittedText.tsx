import { Text, type TextProps } from 'react-native';

/** Shrinks a display text, at most to half, where its lines don't hold it. */
export const FittedText = (props: TextProps) => (
  <Text adjustsFontSizeToFit minimumFontScale={0.5} maxFontSizeMultiplier={1} {...props} />
);
