import { useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { useScreenReaderEnabled } from '@/platform/accessibility/useScreenReaderEnabled';
import { captureErrorReport } from '@/platform/reporting/crashReporter';
import { isAndroid } from '@/platform/system/platformFlags';
import { TouchMargin } from '../buttons/TouchMargin';
import { LocaleText } from '../controls/LocaleText';
import { TransparentModal } from '../dialogs/TransparentModal';
import { Icon } from '../icons/Icon';
import { iconNames } from '../icons/iconNames';
import { appTheme } from '../theme/appTheme';
import { size } from '../theme/size';
import { ClearableDropdownModal } from './ClearableDropdownModal';
import { showPicker } from './dataPicker';

const { baseStyle, colors } = appTheme;

export type SortOption = { title: string; value: string };

export const postSortOptions: readonly SortOption[] = [
  { title: 'Most recent', value: '-id' },
  { title: 'Oldest', value: 'id' },
  { title: 'Latest activity', value: '-latestActivityDate' },
  { title: 'Most liked', value: '-likesCount' },
];

export type SortByProps = { options: readonly SortOption[]; onValueSelected?: (option: SortOption) => void };

const TOUCH_MARGIN = size(3);

/** Chooses the order of a list. */
export const SortBy = ({ options, onValueSelected }: SortByProps) => {
  const { getMessage } = useLocaleAndNavigation();
  const [current, setCurrent] = useState(options[0]?.title ?? '');
  const hasScreenReader = useScreenReaderEnabled();
  const [isListShown, setIsListShown] = useState(false);

  const titles = options.map(({ title }) => title);
  const select = (title: string) => {
    const option = options.find((candidate) => candidate.title === title);
    if (option) {
      onValueSelected?.(option);
      setCurrent(title);
    }
    setIsListShown(false);
  };
  const choose = async () => {
    if (isAndroid && hasScreenReader) {
      setIsListShown(true);
      return;
    }
    try {
      const { type, value } = await showPicker({
        title: getMessage('sortBy.title'),
        confirmButtonTitle: getMessage('sortBy.done'),
        cancelButtonTitle: getMessage('sortBy.cancel'),
        data: [titles],
        selected: [current],
      });
      if (type === 'confirm' && value[0] !== undefined) select(value[0]);
    } catch (errorObject) {
      captureErrorReport({ errorMessage: 'Error with SortBy', errorObject });
    }
  };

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
      <TransparentModal visible={isListShown} enableWhiteBackground>
        <ClearableDropdownModal
          title={getMessage('sortBy.title')}
          pickerData={titles}
          itemSelected={select}
        />
      </TransparentModal>
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'flex-end', marginRight: size(4), marginBottom: size(4) },
  label: { ...baseStyle.primaryFootnote, color: colors.primaryDark },
  choice: { flexDirection: 'row' },
  pressed: { opacity: 0.7 },
  current: { ...baseStyle.primaryFootnote, color: colors.brandRed, marginHorizontal: size(2) },
  arrow: { paddingTop: 2, paddingLeft: size(1) },
});
