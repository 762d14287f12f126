import { Text, type TextProps, useWindowDimensions } from 'react-native';
import { getMessage, type PlainMessageKey } from '@/messages/catalogue';

const BREAK_WITHIN_SENTENCE = /([^.\n])\n/g;

/** A message whose lines were broken by hand. Enlarged, they no longer fit, and run on instead. */
export const SetLines = ({ id, style }: { id: PlainMessageKey; style: TextProps['style'] }) => {
  const { fontScale } = useWindowDimensions();
  const text = getMessage(id);
  return <Text style={style}>{fontScale > 1 ? text.replace(BREAK_WITHIN_SENTENCE, '$1 ') : text}</Text>;
};
