import type { Ref } from 'react';
import { Text, type TextProps } from 'react-native';
import type { MessageKey, MessageParams } from '@/messages/catalogue';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';

export type LocaleTextProps = Omit<TextProps, 'id' | 'children'> & {
  id: MessageKey;
  params?: MessageParams;
  textRef?: Ref<Text>;
};

/** A message of the catalogue as a text of its own. */
export const LocaleText = ({ id, params, textRef, ...text }: LocaleTextProps) => {
  const { getMessage } = useLocaleAndNavigation();
  return (
    <Text accessible {...text} ref={textRef}>
      {getMessage(id, params)}
    </Text>
  );
};
