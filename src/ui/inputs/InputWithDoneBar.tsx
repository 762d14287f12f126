import type { Ref } from 'react';
import { TextInput, type TextInputProps } from 'react-native';

export type InputWithDoneBarProps = Omit<TextInputProps, 'inputAccessoryViewID'> & { ref?: Ref<TextInput> };

/** A text input that, on iOS, has a "Done" bar above its keyboard: some keyboards there have no key to close them. */
export const InputWithDoneBar = (props: InputWithDoneBarProps) => <TextInput {...props} />;
