import { Pressable, StyleSheet, Text } from 'react-native';
import { getMessage } from '@/messages/catalogue';
import { Icon } from '@/ui/icons/Icon';
import { iconNames } from '@/ui/icons/iconNames';
import type { FieldProps } from '@/ui/inputs/fieldProps';
import type { SortOption } from '@/ui/inputs/SortBy';
import { useSortPicker } from '@/ui/inputs/useSortPicker';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';
import { filterStyles } from './filterStyles';

const { baseStyle, colors } = appTheme;

export const SortInput = ({ input, options }: FieldProps<string> & { options: SortOption[] }) => {
  const current = (options.find(({ value }) => value === input.value) ?? options[0])?.title ?? '';
  const { choose, spokenList } = useSortPicker({
    name: 'SortInput',
    texts: { title: 'sortinput.title', confirm: 'sortinput.done', cancel: 'sortinput.cancel' },
    options,
    current,
    onChoose: ({ value }) => input.onChange(value),
  });
  return (
    <>
      <Pressable
        accessibilityRole="spinbutton"
        accessibilityLabel={getMessage('sortinput.current', { CURRENT: current })}
        aria-valuetext={current}
        onPress={choose}
        style={[filterStyles.section, filterStyles.row]}
      >
        <Text style={filterStyles.title}>{getMessage('search.sortBy')}</Text>
        <Text style={styles.current}>{current}</Text>
        <Icon name={iconNames.CHEVRON_LARGE} size={size(4)} color={colors.brand} />
      </Pressable>
      {spokenList}
    </>
  );
};

const styles = StyleSheet.create({ current: { ...baseStyle.primaryOriginalBold, color: colors.brand } });
