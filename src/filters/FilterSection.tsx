import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import type { FilterContentType, FilterGroup } from '@/common/search/searchFilterDefinitions';
import { CompositeInput } from '@/forms/fields/CompositeInput';
import { EnhancedField } from '@/forms/fields/EnhancedField';
import { compositeInputFormatters } from '@/forms/tables/compositeInputs';
import { getMessage } from '@/messages/catalogue';
import { foldingRole } from '@/platform/accessibility/spokenProps';
import { Button } from '@/ui/buttons/Button';
import { Collapsible } from '@/ui/controls/Collapsible';
import { Icon } from '@/ui/icons/Icon';
import { iconNames } from '@/ui/icons/iconNames';
import { colors } from '@/ui/theme/colors';
import { size } from '@/ui/theme/size';
import { FilterBox, filterText } from './FilterBox';
import { filterStyles } from './filterStyles';
import { isFilterIncluded } from './isFilterIncluded';

type Props = {
  data: FilterGroup;
  count: number;
  filterType: FilterContentType;
  /** It is open, and stays so. */
  disabled: boolean;
};

export const FilterSection = ({ data: { name, key, filters = [] }, count, filterType, disabled }: Props) => {
  const [isActive, setIsActive] = useState(disabled);
  const groupName = filterText(name);
  const accessibilityLabel = getMessage('filter.sectionFilters', { NAME: groupName, COUNT: count });
  const title = <Text style={filterStyles.title}>{count > 0 ? `${groupName} (${count})` : groupName}</Text>;
  return (
    <View style={filterStyles.section}>
      {disabled ? (
        <View
          accessible
          accessibilityRole="header"
          accessibilityLabel={accessibilityLabel}
          style={filterStyles.row}
        >
          {title}
        </View>
      ) : (
        <Button
          isRepeatable
          accessibilityRole={foldingRole}
          accessibilityLabel={accessibilityLabel}
          accessibilityState={{ expanded: isActive }}
          onPress={() => setIsActive(!isActive)}
          backgroundStyle={filterStyles.row}
        >
          {title}
          <Icon
            name={isActive ? iconNames.ARROW_UP : iconNames.ARROW_DOWN}
            size={size(4)}
            color={colors.brand}
          />
        </Button>
      )}
      <Collapsible collapsed={!isActive}>
        <View style={styles.boxes}>
          <CompositeInput
            name={key}
            formatter={compositeInputFormatters.CHECKBOXES_TO_BITWISE}
            composeOn="CHANGE"
          >
            {filters
              .filter((filter) => isFilterIncluded(filter, filterType, key))
              .map(({ value, description }) => (
                <EnhancedField
                  key={value}
                  name={String(value)}
                  component={FilterBox}
                  description={description}
                />
              ))}
          </CompositeInput>
        </View>
      </Collapsible>
    </View>
  );
};

const styles = StyleSheet.create({ boxes: { paddingBottom: size(2) } });
