import { updateMealTypes } from '@/common/diary/mealCategoryActions';
import type { ScreenProps } from '@/navigation/localeAndNavigation';
import { captureErrorReport } from '@/platform/reporting/crashReporter';
import { useAppDispatch } from '@/store/hooks';
import { RenameMealCategories, type RenameMealCategoriesProps } from './RenameMealCategories';

export const RenameMealCategoriesContainer = ({
  userMealCategories,
}: ScreenProps & Pick<RenameMealCategoriesProps, 'userMealCategories'>) => {
  const dispatch = useAppDispatch();
  const rename = async (mealCategoryId: number, name: string) => {
    try {
      return await dispatch(updateMealTypes(mealCategoryId, name));
    } catch (errorObject) {
      // The name is saved by then; only the list wasn't read again.
      captureErrorReport({ errorMessage: 'Error loading meal categories', errorObject });
      return true;
    }
  };
  return <RenameMealCategories userMealCategories={userMealCategories} updateMealTypes={rename} />;
};
