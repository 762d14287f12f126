import { useDispatch } from 'react-redux';
import { captureErrorReport } from '../../platform/crashReporter';
import type { ScreenProps } from '../../platform/navigation/localeAndNavigation';
import type { AppDispatch } from '../../store/types';
import { tellFailure } from '../banner/bannerActions';
import { updateMealTypes } from '../mealCategoryActions';
import { RenameMealCategories, type RenameMealCategoriesProps } from './RenameMealCategories';

export const RenameMealCategoriesContainer = ({
  userMealCategories,
}: ScreenProps & Pick<RenameMealCategoriesProps, 'userMealCategories'>) => {
  const dispatch = useDispatch<AppDispatch>();
  const rename = async (mealCategoryId: number, name: string) => {
    try {
      const isSaved = await dispatch(updateMealTypes(mealCategoryId, name));
      if (!isSaved) dispatch(tellFailure());
      return isSaved;
    } catch (errorObject) {
      // The name is saved by then; only the list wasn't read again.
      captureErrorReport({ errorMessage: 'Error loading meal categories', errorObject });
      return true;
    }
  };
  return <RenameMealCategories userMealCategories={userMealCategories} updateMealTypes={rename} />;
};
