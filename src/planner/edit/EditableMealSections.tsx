import { Fragment } from 'react';
import { View } from 'react-native';
import { EditablePlannedItem } from '../meals/EditablePlannedItem';
import { type MealSection, rowKeyOf } from '../meals/mealSections';
import { separatorStyle } from '../meals/PlannerCategory';
import type { PlannedItem } from '../records';

export type EditableMealSectionsProps = {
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
