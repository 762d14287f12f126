import type { Insets } from 'react-native';

export type TouchMarginProps = { hitSlop?: number | Insets | null };

/** Phones widen the touch area of a control themselves, by its `hitSlop`. */
export const TouchMargin = (_props: TouchMarginProps) => null;
