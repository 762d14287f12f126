/*
 * Draws the category list of a food guide, either for one food group or for the merged Bonavit
 * guide. Opening it requests the guides and highlights, but the render reads them from the store
 * through selectors, so entries that are already stored appear before the requests settle. The
 * guides are flattened into one list, each entry is marked as highlighted or not, and pressing an
 * entry opens its subcategory screen with the group and slugs it came from.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { VittaraCategory } from '@/common/diary/records';
import { screenIds } from '@/config/screenIds';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { PageHeader } from '@/ui/header/PageHeader';
import { PageHeaderButtonType, PageHeaderType } from '@/ui/header/pageHeaderTypes';
import { Loaded } from '@/ui/loading/Loaded';
import { useLoad } from '@/ui/loading/useLoad';
import { RichText } from '@/ui/richText/RichText';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';
import {
  FoodGroupNames,
  FoodGroupTitles,
  type GuideChoice,
  getParentCategoryId,
  groupsOf,
  HighlighterText,
  introductionSlugOf,
} from '../foodGroups';
import { useFoodGuideActions, useFoodGuideOverview } from '../useFoodGuide';
import { BonavitLegend } from './BonavitLegend';
import { CategoryItem } from './CategoryItem';
import { applyHighlights, buildCategoryList, type OverviewCategory } from './categoryList';
import { HighlighterHelperText } from './HighlighterHelperText';

export const FoodGuidesCategoryOverview = ({ foodGroup, mergeBonavits = false }: GuideChoice) => {
  const { getMessage, goToPage } = useLocaleAndNavigation();
  const { fetchParentCategories, fetchHighlights } = useFoodGuideActions();
  const { parentCategoryData, highlightsData } = useFoodGuideOverview(foodGroup, mergeBonavits);
  const introductionSlug = introductionSlugOf({ foodGroup, mergeBonavits });

  const load = useLoad(async () => {
    const groups = groupsOf({ foodGroup, mergeBonavits });
    // The Set drops the introduction's slug where it equals a group's own, so that the same guide
    // isn't requested twice.
    const slugs = new Set([introductionSlug, ...groups.map((group) => FoodGroupNames[group])]);
    const outcomes = await Promise.all([
      ...[...slugs].map((slug) => fetchParentCategories(slug)),
      ...groups.map((group) => fetchHighlights(getParentCategoryId(group))),
    ]);
    // One false makes the whole load resolve to false. The list is drawn from the store either
    // way, so whatever the other requests brought in still shows.
    return outcomes.every(Boolean);
  }, [foodGroup, mergeBonavits]);

  // Both steps cope with data that hasn't arrived: a guide missing from the store adds no entries,
  // and without highlights nothing is marked.
  const categories = applyHighlights(
    buildCategoryList(parentCategoryData, mergeBonavits, foodGroup),
    highlightsData,
  );
  // Merging wins over a group that is passed along with it. The check also narrows `foodGroup`,
  // which lets the title and hint lookups below index by it.
  const isSingle = !mergeBonavits && foodGroup !== undefined;
  // The group is taken from the pressed entry and shadows the prop, because in the merged guide
  // the entries come from several groups and the prop may be undefined.
  const open = ({ foodGroup, name, id, slug, parentSlug }: OverviewCategory) =>
    goToPage(screenIds.FOOD_GUIDES_SUBCATEGORY, {
      passProps: { foodGroup, title: name, id, category: slug, parentCategorySlug: parentSlug },
    });

  // `Loaded` is left out only while a load runs over categories that are already listed. An empty
  // list or a settled load renders it, above whatever entries there are.
  return (
    <View style={appTheme.baseStyle.pageContainer}>
      <PageHeader
        type={PageHeaderType.TAB_PAGE}
        text={isSingle ? FoodGroupTitles[foodGroup] : getMessage('foodGuides.bonavits')}
        leftButtonType={PageHeaderButtonType.BACK}
      />
      <ScrollView tabIndex={0} contentContainerStyle={styles.content}>
        <View style={styles.introduction}>
          <RichText text={parentCategoryData[introductionSlug]?.introduction} addLineBreaks={false} />
        </View>
        {mergeBonavits && <BonavitLegend />}
        <HighlighterHelperText
          textId={isSingle ? HighlighterText[foodGroup] : 'foodGuides.highlightingText.bonavits'}
        />
        {(load.status !== 'loading' || categories.length === 0) && (
          <Loaded load={load} isEmpty={categories.length === 0} empty={getMessage('content.notavailable')} />
        )}
        <CategoryItem data={categories} isZets={foodGroup === VittaraCategory.ZETS} onOpen={open} />
      </ScrollView>
    </View>
  );
};

const styles = StyleSheet.create({
  content: { paddingBottom: size(40) },
  // Room for the usual few lines, so that the hint stays put when they arrive.
  introduction: { minHeight: size(22), justifyContent: 'center', marginVertical: size(4) },
});
