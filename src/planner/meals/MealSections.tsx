/*
 * Turns a list of meal sections into titled blocks with a row for each planned item. An add is
 * reported with its category, a removal with the item and the date of its section.
 */
import { View } from 'react-native';
import { type MealSection, rowKeyOf } from '@/common/diary/mealSections';
import { type MealCategory, type PlannedItem, PlannerAreaTypes } from '@/common/diary/records';
import { PlannedItemRow } from './PlannedItemRow';
import { PlannerCategory } from './PlannerCategory';

type MealSectionsProps = {
  /**
   * Category ids must not repeat within the list, since they serve as React keys.
   */
  sections: MealSection[];
  onAdd: (category: MealCategory) => void;
  onRemove: (item: PlannedItem, date: string) => unknown;
};

/**
 * With three sections, indexes 0 and 1 get a separator and the last, 2, gets none.
 */
export const MealSections = ({ sections, onAdd, onRemove }: MealSectionsProps) => (
  <View>
    {sections.map(({ date, category, items }, index) => (
      <PlannerCategory
        key={category.id}
        content={category.name}
        onPress={() => onAdd(category)}
        showSeparator={index < sections.length - 1}
      >
        {items.map((item) => (
          <PlannedItemRow
            key={rowKeyOf(item)}
            item={item}
            date={date}
            plannerAreaType={PlannerAreaTypes.SUMMARY}
            onRemove={onRemove}
          />
        ))}
      </PlannerCategory>
    ))}
  </View>
);
