import { type ColorValue, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { size } from '../theme/size';
import { DotItem, type DotItemProps } from './DotItem';

export type DotsProps = Pick<DotItemProps, 'scrollX' | 'snapTo' | 'animationWidth'> & {
  data: readonly { title: string; color?: ColorValue }[];
  /** Told to a screen reader. */
  selectedIndex?: number;
  customStyle?: DotItemProps['customStyle'] & { container?: StyleProp<ViewStyle> };
};

/** A dot for each card. The row hangs below its parent, on whatever lies behind that. */
export const Dots = ({ data, selectedIndex, ...dot }: DotsProps) => (
  <View style={[dotsStyles.container, dot.customStyle?.container]}>
    {data.map(({ title, color }, index) => (
      <DotItem
        {...dot}
        key={title}
        index={index}
        title={title}
        color={color}
        isSelected={selectedIndex === undefined ? undefined : index === selectedIndex}
      />
    ))}
  </View>
);

const dotsStyles = StyleSheet.create({
  container: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: -size(12),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
  },
});
