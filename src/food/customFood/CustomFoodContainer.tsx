import type { FoodRecord } from '@/common/diary/records';
import { VittaraCategory } from '@/common/diary/records';
import { requiredWith } from '@/forms/rules/sharedRules';
import type { FormValidationConfig } from '@/forms/rules/types';
import { type BoundFormProps, enhancedFormBinder } from '@/forms/state/enhancedFormBinder';
import { formNames } from '@/forms/tables/formNames';
import { useAppSelector } from '@/store/hooks';
import type { RootState } from '@/store/types';
import { CustomFood } from './CustomFood';
import {
  createOwnFood,
  customFoodFields,
  newFood,
  type OwnFoodValues,
  requestOf,
  updateOwnFood,
  valuesOf,
} from './ownFood';

type CustomFoodContainerProps = {
  isEdit?: boolean;
  itemToEdit?: FoodRecord;
  onAddCustomFoodSuccess?: () => void;
};

const isDirtySelector =
  (name: string) =>
  ({ form }: RootState) => {
    const { values = {}, initial = {} } = form[name] ?? {};
    return Object.values(customFoodFields).some((field) => values[field] !== initial[field]);
  };

const ConnectedCustomFood = (props: CustomFoodContainerProps & BoundFormProps) => {
  const category = useAppSelector(
    ({ form }) => (form[props.form]?.values as OwnFoodValues | undefined)?.vittaraCategory,
  );
  return (
    <CustomFood
      {...props}
      category={category ?? VittaraCategory.ZEROFOOD}
      isDirty={useAppSelector(isDirtySelector(props.form))}
    />
  );
};

const rules: FormValidationConfig = {
  [customFoodFields.NAME]: { validators: [requiredWith('customFood.form.errors.requiredName')] },
  [customFoodFields.PORTION_NAME]: { validators: [requiredWith('customFood.form.errors.requiredWeight')] },
  [customFoodFields.ZETS_QUANTITY]: { validators: [requiredWith('customFood.form.errors.requiredZets')] },
};

const BoundCustomFood = enhancedFormBinder<OwnFoodValues, CustomFoodContainerProps, void>(
  {
    form: formNames.CREATE_CUSTOM_FOOD,
    onSubmit: (values, dispatch, { isEdit, itemToEdit }) =>
      dispatch(
        isEdit
          ? updateOwnFood(String(itemToEdit?.customFoodId), requestOf(values))
          : createOwnFood(requestOf(values)),
      ),
    generalErrorMessage: { locale: 'general.forms.generalErrorMessage' },
    enableReinitialize: true,
  },
  rules,
)(ConnectedCustomFood);

/** Where a member describes a food of their own, or changes it. */
export const CustomFoodContainer = (props: CustomFoodContainerProps) => (
  <BoundCustomFood
    {...props}
    initialValues={props.isEdit && props.itemToEdit ? valuesOf(props.itemToEdit) : newFood}
  />
);
