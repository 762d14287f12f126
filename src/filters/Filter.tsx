import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { filterSortOptionsData } from '@/common/search/filterConfigs';
import { EnhancedField } from '@/forms/fields/EnhancedField';
import { searchFormFields } from '@/forms/tables/searchFormFields';
import { getMessage } from '@/messages/catalogue';
import { TextButton } from '@/ui/buttons/TextButton';
import { PageHeaderContainer } from '@/ui/header/PageHeaderContainer';
import { PageHeaderButtonType, PageHeaderType } from '@/ui/header/pageHeaderTypes';
import { testIds } from '@/ui/testIds';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';
import { FilterList, type FilterListProps } from './FilterList';
import { SortInput } from './SortInput';

type FilterProps = FilterListProps & {
  isSearching: boolean;
  clearFilter: () => void;
  onApply: () => void;
};

export const Filter = ({ isSearching, clearFilter, onApply, ...list }: FilterProps) => {
  const { filterType } = list;
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={appTheme.baseStyle.pageContainer}>
      <PageHeaderContainer
        type={PageHeaderType.MODAL}
        text={getMessage(`filter.${filterType}`)}
        leftButtonType={PageHeaderButtonType.CROSS}
        rightButtonText={getMessage('filter.apply')}
        onRightButtonPress={onApply}
        useNetworkHandling
      />
      <ScrollView contentContainerStyle={{ paddingBottom: bottom + size(4) }}>
        <TextButton
          text={getMessage('filter.clearAll')}
          testID={testIds.CLEAR_FILTERS_BUTTON}
          onPress={clearFilter}
          style={styles.clear}
          textStyle={styles.clearText}
        />
        <EnhancedField
          name={searchFormFields.SORT}
          component={SortInput}
          options={filterSortOptionsData(getMessage, filterType, isSearching)}
        />
        <FilterList {...list} />
      </ScrollView>
    </View>
  );
};

const styles = StyleSheet.create({
  clear: { alignSelf: 'flex-end', margin: size(4) },
  clearText: { color: appTheme.colors.brand },
});
