/*
 * Shows one filter group as a foldable section, with a header button above its check boxes.
 * Whether it is open is its own state, while the ticks belong to the parent and come in with the
 * choice. Folding a section therefore loses no ticks.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { getMessage } from '@/messages/catalogue';
import { foldingRole } from '@/platform/accessibility/spokenProps';
import { Button } from '@/ui/buttons/Button';
import { Collapsible } from '@/ui/controls/Collapsible';
import { Icon } from '@/ui/icons/Icon';
import { iconNames } from '@/ui/icons/iconNames';
import { testIds } from '@/ui/testIds';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';
import { FilterCheckBoxes, type GroupChoice } from './FilterCheckBoxes';

const { baseStyle, colors } = appTheme;

export const FilterSection = (choice: GroupChoice) => {
  const { groupKey, group, checked } = choice;
  // Starts closed, and knows nothing of other sections, so several can be open at once.
  const [isOpen, setIsOpen] = useState(false);
  // The ticks in this group alone, given to both the visible title and the spoken one: two ticked
  // boxes make COUNT 2, and none makes it 0.
  const count = { COUNT: checked[groupKey].length };
  // The arrow shows sighted users what the expanded state tells a screen reader, so both must
  // follow isOpen. The choice is passed on whole, which gives the boxes the parent's onChange
  // directly.
  return (
    <View style={styles.section}>
      <Button
        isRepeatable
        accessibilityRole={foldingRole}
        testID={`${testIds.MOVESSA_FILTER}-${groupKey}`}
        accessibilityLabel={getMessage(group.titleAccessibility, count)}
        accessibilityState={{ expanded: isOpen }}
        onPress={() => setIsOpen(!isOpen)}
        backgroundStyle={styles.header}
      >
        <Text style={styles.title}>{getMessage(group.title, count)}</Text>
        <Icon
          name={isOpen ? iconNames.ARROW_UP : iconNames.ARROW_DOWN}
          size={size(4)}
          color={colors.brandRed}
        />
      </Button>
      <Collapsible collapsed={!isOpen}>
        <View style={styles.choices}>
          <FilterCheckBoxes {...choice} />
        </View>
      </Collapsible>
    </View>
  );
};

const styles = StyleSheet.create({
  section: { borderBottomWidth: 1, borderBottomColor: colors.lightTone },
  header: { minHeight: size(14), flexDirection: 'row', alignItems: 'center', paddingHorizontal: size(6) },
  title: { ...baseStyle.formal, flex: 1, color: colors.brandRed },
  choices: { gap: size(4), paddingHorizontal: size(6), paddingTop: size(2), paddingBottom: size(4) },
});
