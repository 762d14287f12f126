import { StyleSheet, Text, View } from 'react-native';
import type { MealCategory } from '@/common/diary/records';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { PageHeaderContainer } from '@/ui/header/PageHeaderContainer';
import { PageHeaderButtonType, PageHeaderType } from '@/ui/header/pageHeaderTypes';
import { KeyboardWrapper } from '@/ui/inputs/KeyboardWrapper';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';
import { EditableMealCategory, type UpdateMealTypes } from './EditableMealCategory';

const { baseStyle } = appTheme;

export type RenameMealCategoriesProps = {
  /** By id, as they were when the screen opened. */
  userMealCategories?: Record<string, MealCategory>;
  updateMealTypes: UpdateMealTypes;
};

export const RenameMealCategories = ({
  userMealCategories = {},
  updateMealTypes,
}: RenameMealCategoriesProps) => {
  const { getMessage } = useLocaleAndNavigation();
  return (
    <View style={baseStyle.pageContainer}>
      <PageHeaderContainer
        type={PageHeaderType.SUB_PAGE}
        text={getMessage('renameMealCategory.mealCategories')}
        leftButtonType={PageHeaderButtonType.BACK}
      />
      <KeyboardWrapper>
        <View style={styles.page}>
          <Text accessibilityRole="header" style={styles.title}>
            {getMessage('renameMealCategory.renameMealCategories')}
          </Text>
          {Object.values(userMealCategories).map((category) => (
            <EditableMealCategory
              key={category.id}
              mealCategory={category}
              updateMealTypes={updateMealTypes}
            />
          ))}
        </View>
      </KeyboardWrapper>
    </View>
  );
};

const styles = StyleSheet.create({
  page: { margin: size(4) },
  title: { ...baseStyle.strong, marginBottom: size(2) },
});
