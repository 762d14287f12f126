/*
 * Shows one category of the food guide with its description, tips, nutrient key and lists of food.
 * The load asks for the categories and the highlights, but its result only steers the loading
 * view; what is drawn comes from `useFoodGuideSubcategory`. A choice made in a list comes back to
 * one handler here, which adds or removes the highlight and hands back the promise of the outcome.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import type { EntityId } from '@/store/entities/entityActions';
import { PageHeader } from '@/ui/header/PageHeader';
import { PageHeaderButtonType, PageHeaderType } from '@/ui/header/pageHeaderTypes';
import { Loaded } from '@/ui/loading/Loaded';
import { useLoad } from '@/ui/loading/useLoad';
import { RichText } from '@/ui/richText/RichText';
import { testIds } from '@/ui/testIds';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';
import { type FoodGroup, FoodGroupNames, FoodGuideColors, getParentCategoryId } from '../foodGroups';
import { useFoodGuideActions, useFoodGuideSubcategory } from '../useFoodGuide';
import type { SelectItem } from './FoodItemList';
import { FoodTips } from './FoodTips';
import { NutrientKey } from './NutrientKey';
import { SubCategoryList } from './SubCategoryList';

type FoodGuidesSubcategoryProps = {
  /**
   * Finds the data to show, together with the food group; the request for categories goes by slugs
   * instead.
   */
  id: EntityId;
  foodGroup: FoodGroup;
  title: string;
  /** The category's slug. */
  category: string;
  parentCategorySlug?: string;
};

export const FoodGuidesSubcategory = ({
  id,
  foodGroup,
  title,
  category,
  parentCategorySlug,
}: FoodGuidesSubcategoryProps) => {
  const { fetchCategories, fetchHighlights, addHighlight, removeHighlight } = useFoodGuideActions();
  const { categoryData } = useFoodGuideSubcategory(id, foodGroup);
  // Without a parent slug the food group's own name takes its place in the request.
  const groupSlug = parentCategorySlug ?? FoodGroupNames[foodGroup];

  // Both requests run side by side, and a change of slug or food group asks again. The result is
  // true only if both outcomes are truthy, so [true, false] gives false, while a rejection of
  // either rejects the whole load.
  const load = useLoad(async () => {
    // The highlights are asked for only where the overview couldn't get them.
    const outcomes = await Promise.all([
      fetchCategories(groupSlug, category),
      fetchHighlights(getParentCategoryId(foodGroup)),
    ]);
    return outcomes.every(Boolean);
  }, [groupSlug, category, foodGroup]);

  // `isHighlighted` is the state that is wanted, not the present one. The promise must be
  // returned, because the row that was tapped waits for it to learn whether the choice was saved.
  // Adding takes the whole path to the item; removing needs only the parent category and the item.
  const handleSubCategoryItemSelection: SelectItem = ({ itemData, isHighlighted }) => {
    const { parentCategoryId, categoryId, subCategoryId, itemId } = itemData;
    return isHighlighted
      ? addHighlight(parentCategoryId, categoryId, subCategoryId, itemId)
      : removeHighlight(parentCategoryId, itemId);
  };

  // With data at hand a running load draws nothing of its own, so the content doesn't jump. Once
  // the load has ended, `Loaded` is drawn above the content, also when older data is still shown
  // after a failure.
  return (
    <View style={appTheme.baseStyle.pageContainer}>
      <PageHeader type={PageHeaderType.TAB_PAGE} text={title} leftButtonType={PageHeaderButtonType.BACK} />
      <ScrollView
        tabIndex={0}
        testID={testIds.FOOD_GUIDES_SUB_CATEGORY_PAGE}
        contentContainerStyle={styles.content}
      >
        {(load.status !== 'loading' || !categoryData) && <Loaded load={load} />}
        {categoryData && (
          <>
            {!!categoryData.description && (
              <RichText text={categoryData.description} containerStyle={styles.description} />
            )}
            {!!categoryData.tips?.length && (
              <FoodTips tips={categoryData.tips} borderColor={FoodGuideColors[foodGroup]} />
            )}
            <NutrientKey data={categoryData.subCategories} />
            {categoryData.subCategories.map((subCategory, index) => (
              <SubCategoryList
                key={subCategory.id}
                index={index}
                foodGroup={foodGroup}
                categoryId={Number(categoryData.id)}
                subCategoryData={subCategory}
                subCategoryItemSelected={handleSubCategoryItemSelection}
              />
            ))}
          </>
        )}
      </ScrollView>
    </View>
  );
};

const styles = StyleSheet.create({
  content: { paddingTop: size(6), paddingBottom: size(25) },
  description: { marginBottom: size(4) },
});
