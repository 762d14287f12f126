import { Fragment } from 'react';
import { View } from 'react-native';
import { type MealSection, rowKeyOf } from '@/common/diary/mealSections';
import type { PlannedItem } from '@/common/diary/records';
import { EditablePlannedItem } from '../meals/EditablePlannedItem';
import { separatorStyle } from '../meals/PlannerCategory';

type EditableMealSectionsProps = {
  sections: MealSection[];
  /** Row keys. */
  selected: ReadonlySet<string>;
  onToggle: (item: PlannedItem, isTicked: boolean) => void;
};

export const EditableMealSections = ({ sections, selected, onToggle }: EditableMealSectionsProps) => (
  <View>
    {sections.map(({ category, items }) => (
      <Fragment key={category.id}>
        {items.length > 0 && <View style={separatorStyle} />}
        {items.map((item) => (
          <EditablePlannedItem
            key={rowKeyOf(item)}
            item={item}
            isChecked={selected.has(rowKeyOf(item))}
            onToggle={onToggle}
          />
        ))}
      </Fragment>
    ))}
  </View>
);
