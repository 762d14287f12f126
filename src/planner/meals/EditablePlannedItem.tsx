/*
 * Draws one row of an edit list: a checkbox with the content of the planned item beside it. The
 * row doesn't remember its own tick; isChecked comes in and a change goes out through onToggle
 * together with the item, so the parent owns the selection. The memo spares a render only while
 * the parent passes the same item and onToggle as before.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { type ItemFields, quantityOf } from '@/common/diary/plannedItemTexts';
import type { PlannedItem } from '@/common/diary/records';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { CheckBox } from '@/ui/controls/CheckBox';
import { testIds } from '@/ui/testIds';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';
import { PlannedItemContent } from './PlannedItemContent';

type EditablePlannedItemProps = {
  item: PlannedItem;
  isChecked: boolean;
  onToggle: (item: PlannedItem, isChecked: boolean) => void;
};

/** A planned food or recipe to be ticked for deletion. */
export const EditablePlannedItem = memo(({ item, isChecked, onToggle }: EditablePlannedItemProps) => {
  const { getMessage } = useLocaleAndNavigation();
  const fields: ItemFields = item;
  // An empty displayName falls through to name, and if both are missing the text is empty.
  const NAME = fields.displayName || fields.name || '';
  const QUANTITY = quantityOf(fields);
  // The checkbox speaks for the whole row, because the content beside it drops its own name label
  // when isEditable is set. A flag that is unset passes empty text, so its placeholder is still
  // filled.
  const label = QUANTITY
    ? getMessage('food.editQuantityAccessibility', {
        QUANTITY,
        NAME,
        ISP: fields.isP ? getMessage('food.protein') : '',
        ISW: fields.isW ? getMessage('food.wholegrain') : '',
        ISS: fields.isS ? getMessage('food.pacefood') : '',
      })
    : NAME;
  return (
    <View testID={`${testIds.MEAL_CATEGORY}${item.mealCategoryId}`} style={styles.row}>
      <CheckBox
        isChecked={isChecked}
        onChange={(isTicked) => onToggle(item, isTicked)}
        iconColor={appTheme.colors.vittaraColors.green}
        checkboxStyle={styles.box}
        testID={testIds.EDIT_ITEM_CHECKBOX}
        filterTextAccessibilityLabel={label}
      />
      <PlannedItemContent item={item} isEditable />
    </View>
  );
});

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: size(3),
    minHeight: size(13),
    paddingHorizontal: size(4),
    paddingVertical: size(2),
  },
  box: { width: 32, height: 32 },
});
