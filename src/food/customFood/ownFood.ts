import { type CustomFoodFields, createCustomFood, editCustomFood } from '@/common/diary/customFoodActions';
import { asCustomFood, getCustomFoods } from '@/common/diary/foodListActions';
import { customFoodsQuery } from '@/common/diary/foodListQueries';
import type { FoodRecord } from '@/common/diary/records';
import { VittaraCategory, type VittaraCategoryCode } from '@/common/diary/records';
import { kindOf } from '@/gateway/GatewayError';
import { doneOrOverdue } from '@/platform/patience';
import { captureErrorReport } from '@/platform/reporting/crashReporter';
import { setEntity } from '@/store/entities/entityActions';
import { entityTypes } from '@/store/entities/entityTypes';
import type { AppThunk } from '@/store/types';
import { tellSuccess } from '@/ui/banner/bannerActions';

export const customFoodFields = {
  NAME: 'name',
  VITTARA_CATEGORY: 'vittaraCategory',
  PORTION_NAME: 'portionName',
  ZETS_QUANTITY: 'Zets',
} as const;

/** What the form holds. */
export type OwnFoodValues = {
  name: string;
  vittaraCategory: VittaraCategoryCode;
  portionName: string;
  /** "" until one is chosen; "0" is a value. */
  Zets: string;
};

const categoryNames: Record<VittaraCategoryCode, string> = {
  [VittaraCategory.ZEROFOOD]: 'Zerofood',
  [VittaraCategory.BONAVIT_A]: 'BonavitA',
  [VittaraCategory.BONAVIT_B]: 'BonavitB',
  [VittaraCategory.ZETS]: 'Zets',
  [VittaraCategory.BONAVIT_C]: 'BonavitC',
};

export const newFood: OwnFoodValues = {
  name: '',
  vittaraCategory: VittaraCategory.ZEROFOOD,
  portionName: '',
  Zets: '',
};

export const valuesOf = (food: FoodRecord): OwnFoodValues => {
  const vittaraCategory = Number(food.vittaraCategory) as VittaraCategoryCode;
  const name = food.rawName ?? food.displayName ?? '';
  if (vittaraCategory === VittaraCategory.ZEROFOOD) return { ...newFood, name };
  return {
    name,
    vittaraCategory,
    portionName: food.portionName ?? '',
    Zets: food.zets === undefined ? '' : String(food.zets),
  };
};

/** A Zerofood has neither portion nor Zets, whatever the hidden fields still hold. */
export const requestOf = ({ name, vittaraCategory, portionName, Zets }: OwnFoodValues): CustomFoodFields => {
  const isZerofood = vittaraCategory === VittaraCategory.ZEROFOOD;
  return {
    name,
    vittaraCategory: categoryNames[vittaraCategory],
    portionName: isZerofood ? 0 : portionName,
    zets: isZerofood ? 0 : Zets,
  };
};

/** Keeps a new food with the service and shows it in the member's list. */
export const createOwnFood =
  (food: CustomFoodFields): AppThunk<Promise<void>> =>
  async (dispatch) => {
    try {
      await dispatch(createCustomFood(food));
    } catch (errorObject) {
      const { message } = errorObject as Error;
      captureErrorReport({ errorMessage: `saving custom food failed, ${message} `, errorObject });
      // The service may have taken it all the same; it then answers a second try with 409.
      if (kindOf(errorObject) === 'noNetwork') void dispatch(getCustomFoods(customFoodsQuery, false, true));
      throw errorObject;
    }
    dispatch(tellSuccess('plannerBanner.customFoodCreated', food.name));
    await doneOrOverdue(dispatch(getCustomFoods(customFoodsQuery, false, true)));
  };

export const updateOwnFood =
  (customFoodId: string, food: CustomFoodFields): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const { data } = await dispatch(editCustomFood(customFoodId, food));
    const { name, portionName, zets, vittaraCategory } = data;
    const saved = asCustomFood({
      id: customFoodId,
      name,
      rawName: name,
      portionName,
      zets,
      vittaraCategory,
    });
    dispatch(setEntity(entityTypes.CUSTOM_FOOD, customFoodId, saved, true));
    dispatch(tellSuccess('plannerBanner.customFoodEdited', name));
  };
