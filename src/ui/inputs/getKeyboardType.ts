import type { KeyboardTypeOptions } from 'react-native';

const keyboards: Record<string, KeyboardTypeOptions | undefined> = {
  email: 'email-address',
  telephone: 'phone-pad',
};

export const getKeyboardType = (fieldKind?: string): KeyboardTypeOptions =>
  keyboards[fieldKind ?? ''] ?? 'default';
