import { Text, type TextProps } from 'react-native';

export type TextLinkProps = Pick<TextProps, 'children'> & { onPress: () => void };

/** A link within a text. */
export const TextLink = (props: TextLinkProps) => <Text accessibilityRole="link" {...props} />;
