import type { FeatureScreens, PropsOf } from '@/navigation/screens';
import { CustomFoodContainer } from './customFood/CustomFoodContainer';
import { CustomFoodDetailContainer } from './detail/CustomFoodDetail';
import { FoodDetail } from './detail/FoodDetail';
import { PlannedCustomFoodDetail, PlannedFoodDetail } from './detail/PlannedFoodDetail';
import { PlannedRecipeDetail } from './detail/PlannedRecipeDetail';
import { RecipeDetail } from './detail/RecipeDetail';
import { NutritionInformation } from './estimator/NutritionInformation';
import { EnergyList, WeightList } from './estimator/UnitLists';
import { ZerofoodInfo } from './estimator/ZerofoodInfo';
import { ZerofoodList } from './estimator/ZerofoodList';
import { ZetsEstimateContainer } from './estimator/ZetsEstimateContainer';
import { ZetsEstimateResultsContainer } from './estimator/ZetsEstimateResultsContainer';
import { BarcodeScannerContainer } from './scanner/BarcodeScannerContainer';
import { BarcodeScannerResults } from './scanner/BarcodeScannerResults';
import { BarcodeZeroResults } from './scanner/BarcodeZeroResults';
import { FoodSearchContainer } from './search/FoodSearchContainer';
import { PackageUploaderContainer } from './uploader/PackageUploaderContainer';

declare module '@/navigation/screens' {
  interface Screens {
    FOOD_SEARCH: PropsOf<typeof FoodSearchContainer>;
    FOOD_DETAIL: PropsOf<typeof FoodDetail>;
    PLANNED_FOOD_DETAIL: PropsOf<typeof PlannedFoodDetail>;
    CUSTOM_FOOD_DETAIL: PropsOf<typeof CustomFoodDetailContainer>;
    PLANNED_CUSTOM_FOOD_DETAIL: PropsOf<typeof PlannedCustomFoodDetail>;
    RECIPE_DETAIL: PropsOf<typeof RecipeDetail>;
    PLANNED_RECIPE_DETAIL: PropsOf<typeof PlannedRecipeDetail>;
    CUSTOM_FOOD: PropsOf<typeof CustomFoodContainer>;
    ZETS_ESTIMATE: PropsOf<typeof ZetsEstimateContainer>;
    ZETS_ESTIMATE_RESULTS: PropsOf<typeof ZetsEstimateResultsContainer>;
    WEIGHT_LIST: PropsOf<typeof WeightList>;
    ENERGY_LIST: PropsOf<typeof EnergyList>;
    NUTRITION_INFO: PropsOf<typeof NutritionInformation>;
    ZEROFOOD_LIST: PropsOf<typeof ZerofoodList>;
    ZEROFOOD_INFO: PropsOf<typeof ZerofoodInfo>;
    BARCODE_SCANNER: PropsOf<typeof BarcodeScannerContainer>;
    BARCODE_ZERO_RESULTS: PropsOf<typeof BarcodeZeroResults>;
    BARCODE_SCANNER_RESULTS: PropsOf<typeof BarcodeScannerResults>;
    PACKAGE_UPLOADER: PropsOf<typeof PackageUploaderContainer>;
  }
}

export const screens: FeatureScreens<'food'> = {
  FOOD_SEARCH: FoodSearchContainer,
  FOOD_DETAIL: FoodDetail,
  PLANNED_FOOD_DETAIL: PlannedFoodDetail,
  CUSTOM_FOOD_DETAIL: CustomFoodDetailContainer,
  PLANNED_CUSTOM_FOOD_DETAIL: PlannedCustomFoodDetail,
  RECIPE_DETAIL: RecipeDetail,
  PLANNED_RECIPE_DETAIL: PlannedRecipeDetail,
  CUSTOM_FOOD: CustomFoodContainer,
  ZETS_ESTIMATE: ZetsEstimateContainer,
  ZETS_ESTIMATE_RESULTS: ZetsEstimateResultsContainer,
  WEIGHT_LIST: WeightList,
  ENERGY_LIST: EnergyList,
  NUTRITION_INFO: NutritionInformation,
  ZEROFOOD_LIST: ZerofoodList,
  ZEROFOOD_INFO: ZerofoodInfo,
  BARCODE_SCANNER: BarcodeScannerContainer,
  BARCODE_ZERO_RESULTS: BarcodeZeroResults,
  BARCODE_SCANNER_RESULTS: BarcodeScannerResults,
  PACKAGE_UPLOADER: PackageUploaderContainer,
};
