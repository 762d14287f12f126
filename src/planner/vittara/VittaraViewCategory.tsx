import { StyleSheet, Text, View } from 'react-native';
import type { PlannedFood } from '@/common/diary/records';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';
import type { VittaraViewFlag } from './buildItemsByCategory';
import { VittaraViewItems } from './VittaraViewItems';

const { baseStyle, colors } = appTheme;

const vittaraCategoryStringType = {
  '0': 'zerofood',
  '5': 'speedZerofood',
  '1': 'bxA',
  '2': 'bxB',
  '4': 'bxC',
  '3': 'zets',
} as const;

type VittaraViewCategoryProps = {
  vittaraCategory: VittaraViewFlag;
  items?: PlannedFood[];
  showHeaderText?: boolean;
};

export const VittaraViewCategory = ({
  vittaraCategory,
  items = [],
  showHeaderText = true,
}: VittaraViewCategoryProps) => {
  const { getMessage } = useLocaleAndNavigation();
  const name = vittaraCategoryStringType[vittaraCategory];
  return (
    <View style={styles.category}>
      {showHeaderText && (
        <Text accessibilityRole="header" style={styles.title}>
          {getMessage(`vittaraView.categoryTitle.${name}`)}
        </Text>
      )}
      {items.length === 0 && (
        <Text style={baseStyle.primaryOriginalItalic}>
          {getMessage(`vittaraView.categoryZeroState.${name}`)}
        </Text>
      )}
      {items.length > 0 && (
        <View role="list" style={styles.items}>
          {items.map((item) => (
            <VittaraViewItems key={item.id} item={item} vittaraCategory={vittaraCategory} />
          ))}
        </View>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  category: { paddingHorizontal: size(4), paddingVertical: size(3), gap: size(1) },
  items: { gap: size(1) },
  title: { ...baseStyle.smallTitles, color: colors.black },
});
