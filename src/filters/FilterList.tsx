import { StyleSheet, View } from 'react-native';
import {
  type FilterContentType,
  type FilterGroup,
  FOOD_PREFERENCES_KEY,
} from '@/common/search/searchFilterDefinitions';
import { EnhancedField } from '@/forms/fields/EnhancedField';
import type { FormValues } from '@/forms/rules/types';
import { LocaleText } from '@/ui/controls/LocaleText';
import { countBits, type Mask } from '@/ui/numbers/bitwiseFilterHelpers';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';
import { FilterBox } from './FilterBox';
import { FilterSection } from './FilterSection';
import { filterStyles } from './filterStyles';
import { isFilterIncluded } from './isFilterIncluded';

export type FilterListProps = {
  sections: FilterGroup[];
  formValues: FormValues;
  filterType: FilterContentType;
};

const FoodPreferences = ({
  group: { key, filters = [] },
  filterType,
}: {
  group: FilterGroup;
  filterType: FilterContentType;
}) => (
  <View style={[filterStyles.section, styles.preferences]}>
    {filters
      .filter((filter) => isFilterIncluded(filter, filterType, key))
      .map(({ description }) => (
        <EnhancedField
          key={description}
          name={key}
          component={FilterBox}
          description={description}
          labelStyle={styles.label}
        />
      ))}
    <LocaleText id="search.foodPreferencesDescription" style={styles.footnote} />
  </View>
);

export const FilterList = ({ sections, formValues, filterType }: FilterListProps) =>
  sections.map((group) =>
    group.key === FOOD_PREFERENCES_KEY ? (
      <FoodPreferences key={group.key} group={group} filterType={filterType} />
    ) : (
      <FilterSection
        key={group.key}
        data={group}
        count={countBits(formValues[group.key] as Mask)}
        filterType={filterType}
        disabled={sections.length === 1}
      />
    ),
  );

const styles = StyleSheet.create({
  preferences: { paddingTop: size(2), paddingBottom: size(4) },
  label: { ...appTheme.baseStyle.formal, color: appTheme.colors.brand },
  footnote: { ...appTheme.baseStyle.primaryFootnoteLight, marginHorizontal: size(4) },
});
