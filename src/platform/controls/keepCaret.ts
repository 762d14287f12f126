import type { TextInputProps } from 'react-native';

/** For a field that groups digits while they are typed. Phones leave the caret where it was. */
export const keepCaret: TextInputProps['onChange'] = undefined;
