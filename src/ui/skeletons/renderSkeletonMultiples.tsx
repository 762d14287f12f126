/*
 * Repeats one bar count times, with keys that stay the same between renders.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';

export const renderSkeletonMultiples = (style: StyleProp<ViewStyle>, count: number) =>
  Array.from({ length: count }, (_, position) => `line_${position}`).map((key) => (
    <View key={key} style={style} />
  ));
