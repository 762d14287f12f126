import type { TextInputProps } from 'react-native';

/** A browser puts the caret at the end when the text is regrouped: it goes back behind the digit before it. */
export const keepCaret: TextInputProps['onChange'] = ({ target }) => {
  const field = target as unknown as HTMLInputElement;
  const typed = field.value;
  const digits = typed.slice(0, field.selectionStart ?? typed.length).match(/\d/g)?.length ?? 0;
  queueMicrotask(() => {
    if (field.value === typed) return;
    const [before = ''] = new RegExp(`^(\\D*\\d){0,${digits}}`).exec(field.value) ?? [];
    field.setSelectionRange(before.length, before.length);
  });
};
