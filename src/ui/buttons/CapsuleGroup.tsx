import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { CapsuleButton } from './CapsuleButton';

export type CapsuleGroupProps = {
  labels: string[];
  /** Positions in the list of labels. */
  selectedItems: number[];
  /** Gets the whole new list of chosen positions. */
  onChildSelected: (positions: number[]) => void;
  style?: StyleProp<ViewStyle>;
};

/** Choices of which several may hold. */
export const CapsuleGroup = ({ labels, selectedItems, onChildSelected, style }: CapsuleGroupProps) => {
  const toggle = (position: number) =>
    onChildSelected(
      selectedItems.includes(position)
        ? selectedItems.filter((selected) => selected !== position)
        : [...selectedItems, position],
    );
  return (
    <View style={[styles.group, style]}>
      {labels.map((label, position) => (
        <CapsuleButton
          // biome-ignore lint/suspicious/noArrayIndexKey: two labels may read the same, and each keeps its place
          key={position}
          index={position}
          label={label}
          isSelected={selectedItems.includes(position)}
          accessibilityRole="checkbox"
          onPress={toggle}
        />
      ))}
    </View>
  );
};

const styles = StyleSheet.create({ group: { flexDirection: 'row', flexWrap: 'wrap' } });
