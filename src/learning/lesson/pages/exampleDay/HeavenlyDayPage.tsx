/*
 * Shows the example day for the diet in the store: a drawing and the meal carousel once the
 * recipes are there, and a button below. The container reads the diet, loads the recipes for its
 * slugs and hands both on, while the page renders from its props alone.
 */
import { StyleSheet, View } from 'react-native';
import HeavenlyFoodDay from '@/illustrations/plan-introduction/HeavenlyFoodDay';
import { useAppSelector } from '@/store/hooks';
import { Loaded } from '@/ui/loading/Loaded';
import { type Load, useLoad } from '@/ui/loading/useLoad';
import { testIds } from '@/ui/testIds';
import { size } from '@/ui/theme/size';
import { type Diet, dietTypeSelector, recipeSlugsOf } from '../../../vittaraIntro/diets';
import { getRecipeContentId, type RecipeData } from '../../../vittaraIntro/meals/getRecipeContentId';
import { CurvedContainer } from '../../parts/CurvedContainer';
import { Drawing } from '../../parts/Drawing';
import { getColor } from '../../parts/getColor';
import { NavigationButton } from '../../parts/NavigationButton';
import type { SimplePageProps } from '../../records';
import { HeavenlyDayCarousel } from './HeavenlyDayCarousel';

type Props = SimplePageProps & { diet: Diet; recipes: Load<RecipeData[]> };

/**
 * The button stands outside `Loaded`, so the reader can go on whatever the state of the recipes.
 */
export const HeavenlyDayPage = ({ pageData, next, diet, recipes }: Props) => (
  <View testID={testIds.STEPS_TO_SUCCESS_HEAVENLY_DAY} style={styles.page}>
    <Loaded load={recipes}>
      {(recipeData) => (
        <>
          <Drawing label="stepsToSuccess.a11y.heavenlyDayPage.header" style={styles.header}>
            <HeavenlyFoodDay />
          </Drawing>
          <CurvedContainer curvePositionBottom>
            <HeavenlyDayCarousel diet={diet} recipeData={recipeData} pageData={pageData} />
          </CurvedContainer>
        </>
      )}
    </Loaded>
    <NavigationButton
      text={pageData.buttonText}
      color={getColor(pageData.themeColor).color500}
      onPress={next}
    />
  </View>
);

export const HeavenlyDayPageContainer = ({ pageData, next }: SimplePageProps) => {
  const diet = useAppSelector(dietTypeSelector);
  // The loader reads `diet`, so `diet` is its dependency. The carousel picks its meals by the same
  // diet, and recipes left from another one could lack their slugs.
  const recipes = useLoad(() => getRecipeContentId(recipeSlugsOf(diet)), [diet]);
  return <HeavenlyDayPage pageData={pageData} next={next} diet={diet} recipes={recipes} />;
};

/**
 * Growing to the height on offer gives the button's `auto` top margin the room to push it to the
 * foot.
 */
const styles = StyleSheet.create({ page: { flexGrow: 1 }, header: { marginVertical: size(6) } });
