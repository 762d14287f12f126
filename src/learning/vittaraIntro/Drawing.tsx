import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { getMessage, type PlainMessageKey } from '@/messages/catalogue';

type DrawingProps = { label: PlainMessageKey; children: ReactNode; style?: StyleProp<ViewStyle> };

/** Lettering that is drawn, and so needs its words said. */
export const Drawing = ({ label, children, style }: DrawingProps) => (
  <View accessible role="img" aria-label={getMessage(label)} style={style}>
    {children}
  </View>
);
