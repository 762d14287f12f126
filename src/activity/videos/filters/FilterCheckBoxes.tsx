/*
 * Turns a filter group into check boxes, ticked according to the checked values the parent holds.
 * A press doesn't change anything here: it hands the parent a function that toggles one value.
 */
import { getMessage } from '@/messages/catalogue';
import { CheckBox, type CheckBoxProps } from '@/ui/controls/CheckBox';
import { colors } from '@/ui/theme/colors';
import { type CheckedFilters, type FilterGroup, type FilterGroupKey, toggleFilter } from '../videoFilters';

export type GroupChoice = {
  groupKey: FilterGroupKey;
  group: FilterGroup;
  checked: CheckedFilters;
  /**
   * Takes a function of the last state, not a new state, so quick presses build on one another. A
   * React state setter fits as it is.
   */
  onChange: (change: (checked: CheckedFilters) => CheckedFilters) => void;
};

type Props = GroupChoice & Pick<CheckBoxProps, 'isLeftAlign' | 'containerStyle' | 'labelStyle'>;

/** A group's boxes; the parent lays them out. */
export const FilterCheckBoxes = ({ groupKey, group, checked, onChange, ...look }: Props) =>
  group.filters.map(({ displayName, value }) => (
    <CheckBox
      {...look}
      key={value}
      label={getMessage(displayName)}
      iconColor={colors.green500}
      testID={`${groupKey}-${value}`}
      isChecked={checked[groupKey].includes(value)}
      onChange={() => onChange((last) => toggleFilter(last, groupKey, value))}
    />
  ));
