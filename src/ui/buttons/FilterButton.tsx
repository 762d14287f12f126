import { type StyleProp, StyleSheet, Text, type ViewStyle } from 'react-native';
import { screenIds } from '@/config/screenIds';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import type { PassProps } from '@/navigation/screens';
import { isiPhoneX } from '@/platform/system/platformFlags';
import { iconNames } from '../icons/iconNames';
import type { ScrollOffset } from '../lists/scrollingWidth';
import { testIds } from '../testIds';
import { appTheme } from '../theme/appTheme';
import { size } from '../theme/size';
import { FloatingButton } from './FloatingButton';

const { baseStyle, colors } = appTheme;

type FilterButtonProps = {
  /** Active filters. */
  count: number;
  scrollY: ScrollOffset;
  /** Which list's filters the filter screen shows. */
  filterType?: PassProps<typeof screenIds.FILTER>['filterType'];
  /** The search's form, where a second search of its kind may be open. */
  form?: string;
  containerStyle?: StyleProp<ViewStyle>;
  onButtonPress?: () => void;
};

export const FilterButton = ({
  count,
  scrollY,
  filterType,
  form,
  containerStyle,
  onButtonPress,
}: FilterButtonProps) => {
  const { getMessage, showModal } = useLocaleAndNavigation();
  const hasFilters = count > 0;
  return (
    <FloatingButton
      onPress={
        onButtonPress ??
        (() => filterType && showModal(screenIds.FILTER, { passProps: { filterType, form } }))
      }
      accessibilityLabel={getMessage(count === 1 ? 'search.oneFilter' : 'search.multipleFilters', {
        TOTAL: count,
      })}
      testID={testIds.FILTER_BUTTON}
      scrollY={scrollY}
      icon={iconNames.FILTER}
      iconColor={hasFilters ? colors.brandRed : colors.primaryDark}
      label={getMessage('search.filter')}
      labelColor={colors.darkTone}
      labelWidth={50}
      wide={hasFilters ? 130 : 108}
      narrow={hasFilters ? 68 : 48}
      inset={size(3)}
      extraText={
        hasFilters && (
          <Text aria-hidden maxFontSizeMultiplier={1.5} style={styles.count}>
            {` (${count})`}
          </Text>
        )
      }
      pillStyle={styles.pill}
      containerStyle={[styles.container, containerStyle]}
    />
  );
};

const styles = StyleSheet.create({
  pill: { backgroundColor: colors.primaryLight },
  count: { ...baseStyle.formalOriginal, color: colors.darkTone },
  container: { left: 0, marginLeft: isiPhoneX ? size(8) : size(6), marginBottom: size(14) },
});
