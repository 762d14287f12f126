import { useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { TouchMargin } from '../buttons/TouchMargin';
import { LocaleText } from '../controls/LocaleText';
import { Icon } from '../icons/Icon';
import { iconNames } from '../icons/iconNames';
import { appTheme } from '../theme/appTheme';
import { size } from '../theme/size';
import { useSortPicker } from './useSortPicker';

const { baseStyle, colors } = appTheme;

export type SortOption = { title: string; value: string };

export const postSortOptions: readonly SortOption[] = [
  { title: 'Most recent', value: '-id' },
  { title: 'Oldest', value: 'id' },
  { title: 'Latest activity', value: '-latestActivityDate' },
  { title: 'Most liked', value: '-likesCount' },
];

type SortByProps = {
  options: readonly SortOption[];
  /** The order that the list is in; a virtual list may draw its header anew at any time. */
  initialValue?: string;
  onValueSelected?: (option: SortOption) => void;
};

const TOUCH_MARGIN = size(3);

/** Chooses the order of a list. */
export const SortBy = ({ options, initialValue, onValueSelected }: SortByProps) => {
  const { getMessage } = useLocaleAndNavigation();
  const [current, setCurrent] = useState(
    (options.find(({ value }) => value === initialValue) ?? options[0])?.title ?? '',
  );
  const { choose, spokenList } = useSortPicker({
    name: 'SortBy',
    texts: { title: 'sortBy.title', confirm: 'sortBy.done', cancel: 'sortBy.cancel' },
    options,
    current,
    onChoose: (option) => {
      onValueSelected?.(option);
      setCurrent(option.title);
    },
  });

  return (
    <View style={styles.row}>
      <LocaleText id="sortBy.title" accessibilityRole="header" style={styles.label} />
      <Pressable
        accessibilityRole="spinbutton"
        accessibilityLabel={getMessage('sortBy.title')}
        aria-valuetext={current}
        hitSlop={TOUCH_MARGIN}
        onPress={choose}
        style={({ pressed }) => [styles.choice, pressed && styles.pressed]}
      >
        <TouchMargin hitSlop={TOUCH_MARGIN} />
        <Text style={styles.current}>{current}</Text>
        <Icon name={iconNames.ARROW_DOWN} size={size(4)} color={colors.brandRed} style={styles.arrow} />
      </Pressable>
      {spokenList}
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'flex-end', marginRight: size(4), marginBottom: size(4) },
  label: { ...baseStyle.primaryFootnote, color: colors.primaryDark },
  choice: { flexDirection: 'row', alignItems: 'center' },
  pressed: { opacity: 0.7 },
  current: { ...baseStyle.primaryFootnote, color: colors.brandRed, marginHorizontal: size(2) },
  arrow: { paddingLeft: size(1) },
});
