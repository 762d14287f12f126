import { Pressable, type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { getMessage, type PlainMessageKey } from '@/messages/catalogue';
import { CheckBox } from '@/ui/controls/CheckBox';
import type { FieldProps } from '@/ui/inputs/fieldProps';
import { colors } from '@/ui/theme/colors';
import { size } from '@/ui/theme/size';

/** The tree names its texts by key; a community tag brings its own. */
export const filterText = (description: string) =>
  description.startsWith('searchFilter.') ? getMessage(description as PlainMessageKey) : description;

type Props = FieldProps & { description: string; labelStyle?: StyleProp<TextStyle> };

/** A finger may take the whole row; keyboards and screen readers find only the box. */
export const FilterBox = ({ input, description, labelStyle }: Props) => {
  const label = filterText(description);
  const isChecked = input.value === true;
  return (
    <Pressable accessible={false} tabIndex={-1} onPress={() => input.onChange(!isChecked)} style={styles.row}>
      <CheckBox
        label={label}
        labelStyle={labelStyle}
        filterTextAccessibilityLabel={getMessage('filter.filterText', { NAME: label })}
        iconColor={colors.green500}
        isChecked={isChecked}
        onChange={input.onChange}
      />
    </Pressable>
  );
};

const styles = StyleSheet.create({ row: { paddingHorizontal: size(4), paddingVertical: size(2) } });
