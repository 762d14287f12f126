import { updateMealTypes } from '@/common/diary/mealCategoryActions';
import type { ScreenProps } from '@/navigation/localeAndNavigation';
import { useAppDispatch } from '@/store/hooks';
import { RenameMealCategories, type RenameMealCategoriesProps } from './RenameMealCategories';

export const RenameMealCategoriesContainer = ({
  userMealCategories,
}: ScreenProps & Pick<RenameMealCategoriesProps, 'userMealCategories'>) => {
  const dispatch = useAppDispatch();
  return (
    <RenameMealCategories
      userMealCategories={userMealCategories}
      updateMealTypes={(mealCategoryId, name) => dispatch(updateMealTypes(mealCategoryId, name))}
    />
  );
};
