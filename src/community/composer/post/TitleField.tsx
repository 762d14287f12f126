import { useRef, useState } from 'react';
import type { TextInput } from 'react-native';
import { getMessage } from '@/messages/catalogue';
import { testIds } from '@/ui/testIds';
import { colors } from '@/ui/theme/colors';
import { size } from '@/ui/theme/size';
import { FieldFrame } from '../FieldFrame';
import { MarkedInput } from '../mentions/MarkedInput';

type TitleFieldProps = {
  initial: string;
  charLimit: number;
  hasError: boolean;
  onChange: (title: string) => void;
};

export const TitleField = ({ initial, charLimit, hasError, onChange }: TitleFieldProps) => {
  const input = useRef<TextInput>(null);
  const [title, setTitle] = useState(initial);
  const placeholder = getMessage('createPost.form.input.title.placeholder');
  return (
    <FieldFrame
      charactersLeft={charLimit - title.length}
      hasError={hasError}
      onPress={() => input.current?.focus()}
    >
      <MarkedInput
        ref={input}
        pieces={[title]}
        maxHeight={size(24)}
        maxLength={charLimit}
        accessibilityLabel={placeholder}
        placeholder={placeholder}
        placeholderTextColor={colors.midTone}
        testID={testIds.POST_TITLE_FIELD}
        onChangeText={(typed) => {
          setTitle(typed);
          onChange(typed);
        }}
      />
    </FieldFrame>
  );
};
