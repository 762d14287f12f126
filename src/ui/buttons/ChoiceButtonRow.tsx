import { CapsuleRow, type CapsuleRowLook } from './CapsuleRow';

export const NO_CHOICE = -1;

type ChoiceButtonRowProps = CapsuleRowLook & {
  /** A position in the list of labels. */
  selectedItem?: number;
  onChildSelected: (position: number) => void;
  /** A tap on the chosen capsule takes the choice back. */
  unselectable?: boolean;
};

/** Choices of which one holds. */
export const ChoiceButtonRow = ({
  selectedItem = NO_CHOICE,
  onChildSelected,
  unselectable,
  ...row
}: ChoiceButtonRowProps) => (
  <CapsuleRow
    {...row}
    kind="radio"
    selectedItems={[selectedItem]}
    onPress={(position) => onChildSelected(unselectable && position === selectedItem ? NO_CHOICE : position)}
  />
);
