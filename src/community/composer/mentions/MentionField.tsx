import { useRef } from 'react';
import { StyleSheet, type TextInput } from 'react-native';
import { splitAtMentions } from '@/common/tiles/posts/mentionCodec';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';
import { FieldFrame } from '../FieldFrame';
import { MarkedInput } from './MarkedInput';
import { MentionsPanel, type WritingKind } from './MentionsPanel';
import { type MentionEntryOptions, useMentionEntry } from './useMentionEntry';

const { colors, metrics } = appTheme;

type MentionFieldProps = MentionEntryOptions & {
  kind: WritingKind;
  placeholder: string;
  hasError: boolean;
  testID: string;
  onFocus: () => void;
};

/** A composer's body. It holds its own text, so that a key draws nothing else. */
export const MentionField = ({
  kind,
  placeholder,
  hasError,
  testID,
  onFocus,
  ...options
}: MentionFieldProps) => {
  const input = useRef<TextInput>(null);
  const { text, tappedMentions, placedCaret, suggestedMentions, ...entry } = useMentionEntry(options);
  const focus = () => input.current?.focus();
  return (
    <FieldFrame
      charactersLeft={options.charLimit - text.length}
      isOfComment={kind !== 'Post'}
      hasError={hasError}
      onPress={focus}
      style={styles.frame}
    >
      <MarkedInput
        ref={input}
        pieces={splitAtMentions(text, tappedMentions)}
        maxHeight={size(metrics.isCompactDevice ? 24 : 32)}
        maxLength={options.charLimit}
        accessibilityLabel={placeholder}
        placeholder={placeholder}
        placeholderTextColor={colors.midTone}
        selection={placedCaret === undefined ? undefined : { start: placedCaret, end: placedCaret }}
        testID={testID}
        onChangeText={entry.onChangeText}
        onSelectionChange={({ nativeEvent }) => entry.onCaretMove(nativeEvent.selection.end)}
        onFocus={onFocus}
      />
      {suggestedMentions.length > 0 && (
        <MentionsPanel
          suggestedMentions={suggestedMentions}
          kind={kind}
          onMentionTapped={(member) => {
            focus();
            entry.onMentionTap(member);
          }}
        />
      )}
    </FieldFrame>
  );
};

const styles = StyleSheet.create({ frame: { minHeight: size(metrics.isCompactDevice ? 30 : 46) } });
