import { memo } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { VittaraCategory } from '@/common/diary/records';
import { getMessage } from '@/messages/catalogue';
import { RichText } from '@/ui/richText/RichText';
import { testIds } from '@/ui/testIds';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';
import { type FoodGroup, FoodGuideColors, getParentCategoryId } from '../foodGroups';
import type { DecoratedItem, DecoratedSubCategory } from '../foodGuideSelectors';
import { FoodItemList, type SelectItem } from './FoodItemList';
import { FoodItem, FoodZetsItem } from './foodRows';

const { baseStyle, colors } = appTheme;

const SubCategoryTitle = ({ title, count }: { title: string; count: number }) => (
  <Text accessibilityRole="header" style={styles.title}>
    {title}
    <Text style={baseStyle.body}>{`  (${count})`}</Text>
  </Text>
);

const HighlightedTotals = ({ count, color }: { count: number; color: string }) => {
  // White can't be read on the yellow of healthy fats.
  const isOnDark = count > 0 && color !== FoodGuideColors[VittaraCategory.BONAVIT_C];
  return (
    <View style={styles.totals}>
      {count > 0 && <View style={[styles.badge, { backgroundColor: color }]} />}
      <Text style={[baseStyle.primaryFootnote, isOnDark && styles.light]}>
        {getMessage('foodGuides.highlighted', { COUNT: count })}
      </Text>
    </View>
  );
};

type Place = { foodGroup: FoodGroup; categoryId: number; subCategoryItemSelected: SelectItem };
type FoodRowProps = Place & { item: DecoratedItem; subCategoryId: number; testID: string };

const FoodRow = memo(
  function FoodRow({
    item,
    foodGroup,
    categoryId,
    subCategoryId,
    subCategoryItemSelected,
    testID,
  }: FoodRowProps) {
    const color = FoodGuideColors[foodGroup];
    const parentCategoryId = getParentCategoryId(foodGroup);
    return (
      <FoodItemList
        borderColor={color}
        highlighted={item.highlighted}
        itemData={{ parentCategoryId, categoryId, subCategoryId, itemId: Number(item.id) }}
        subCategoryItemSelected={subCategoryItemSelected}
      >
        {foodGroup === VittaraCategory.ZETS ? (
          <FoodZetsItem item={item} zetsColor={color} />
        ) : (
          <FoodItem item={item} testID={testID} />
        )}
      </FoodItemList>
    );
  },
  // One highlight makes all items anew; only the row whose data differs is drawn again.
  (before, after) => JSON.stringify(before) === JSON.stringify(after),
);

type SubCategoryListProps = Place & { subCategoryData: DecoratedSubCategory; index: number };

export const SubCategoryList = ({ subCategoryData, index, ...place }: SubCategoryListProps) => {
  const { id, name, items, highlightCount, disclaimer } = subCategoryData;
  return (
    <View style={styles.block}>
      <View style={styles.rows}>
        <View style={styles.heading}>
          <SubCategoryTitle title={name} count={items.length} />
          <HighlightedTotals count={highlightCount} color={FoodGuideColors[place.foodGroup]} />
        </View>
        {items.map((item, position) => (
          <FoodRow
            key={item.id}
            {...place}
            item={item}
            subCategoryId={Number(id)}
            testID={`${testIds.FOOD_GUIDES_SUB_CATEGORY_LIST_ITEM}${index + 1}${position + 1}`}
          />
        ))}
      </View>
      {!!disclaimer && <RichText text={disclaimer} />}
    </View>
  );
};

const styles = StyleSheet.create({
  block: { gap: size(2), paddingTop: size(2), paddingBottom: size(4) },
  rows: { marginHorizontal: size(4) },
  heading: { flexDirection: 'row', alignItems: 'center', gap: size(2), marginBottom: size(2) },
  title: { ...baseStyle.primaryHeaderTiemposMedium, flex: 1, color: colors.brandRed },
  totals: { paddingHorizontal: size(3) },
  badge: { ...StyleSheet.absoluteFill, transform: [{ skewX: '-25deg' }] },
  light: { color: colors.primaryLight },
});
