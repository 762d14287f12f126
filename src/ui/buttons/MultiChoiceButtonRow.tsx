import { CapsuleRow, type CapsuleRowLook } from './CapsuleRow';

type MultiChoiceButtonRowProps = CapsuleRowLook & {
  /** Positions in the list of labels. */
  selectedItems: readonly number[];
  /** Gets the whole new list of chosen positions. */
  onChildSelected: (positions: number[]) => void;
};

/** Choices of which several may hold. */
export const MultiChoiceButtonRow = ({
  selectedItems,
  onChildSelected,
  ...row
}: MultiChoiceButtonRowProps) => (
  <CapsuleRow
    {...row}
    kind="checkbox"
    selectedItems={selectedItems}
    onPress={(position) =>
      onChildSelected(
        selectedItems.includes(position)
          ? selectedItems.filter((selected) => selected !== position)
          : [...selectedItems, position],
      )
    }
  />
);
