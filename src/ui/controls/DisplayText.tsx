import { Text, type TextProps } from 'react-native';

/** Lettering that is large already: at a larger text size its words would break or run into its picture. */
export const DisplayText = (props: TextProps) => <Text maxFontSizeMultiplier={1} {...props} />;
