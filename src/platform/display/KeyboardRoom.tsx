import type { ReactNode } from 'react';

/** Screens see to the keyboard themselves. */
export const KeyboardRoom = ({ children }: { children: ReactNode }) => children;
