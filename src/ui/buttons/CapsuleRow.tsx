import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { CapsuleButton, type CapsuleButtonProps } from './CapsuleButton';

export type CapsuleRowLook = Pick<
  CapsuleButtonProps,
  'selectedStyle' | 'unselectedStyle' | 'selectedTextStyle' | 'unselectedTextStyle' | 'maskInfo'
> & {
  labels: readonly string[];
  /** Laid over a row that wraps; `flexDirection: 'column'` makes a list of full-width capsules. */
  style?: StyleProp<ViewStyle>;
  /** The row's test id; each capsule's is this and its position. */
  testTag?: string;
};

type CapsuleRowProps = CapsuleRowLook & {
  kind: 'radio' | 'checkbox';
  selectedItems: readonly number[];
  onPress: (position: number) => void;
};

/** What the single and the multiple choice have in common. */
export const CapsuleRow = ({ labels, kind, selectedItems, style, testTag, ...capsule }: CapsuleRowProps) => (
  <View
    role={kind === 'radio' ? 'radiogroup' : 'group'}
    testID={testTag}
    style={[StyleSheet.flatten(style)?.flexDirection !== 'column' && styles.row, style]}
  >
    {labels.map((label, position) => (
      <CapsuleButton
        {...capsule}
        // biome-ignore lint/suspicious/noArrayIndexKey: two labels may read the same, and each keeps its place
        key={position}
        index={position}
        label={label}
        isSelected={selectedItems.includes(position)}
        accessibilityRole={kind}
        testID={testTag && `${testTag}${position}`}
        style={styles.capsule}
      />
    ))}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap' },
  capsule: { maxWidth: '100%' },
});
