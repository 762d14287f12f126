import { StyleSheet, View } from 'react-native';
import { VittaraCategory, type VittaraCategoryCode } from '@/common/diary/records';
import type { PlainMessageKey } from '@/messages/catalogue';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { CapsuleButton } from '@/ui/buttons/CapsuleButton';
import { Icon } from '@/ui/icons/Icon';
import { type IconName, iconNames } from '@/ui/icons/iconNames';
import type { FieldProps } from '@/ui/inputs/fieldProps';
import { testIds } from '@/ui/testIds';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';

const { colors, metrics } = appTheme;

type Category = { code: VittaraCategoryCode; label: PlainMessageKey; icon: IconName; testID: string };

const categories: Category[] = [
  {
    code: VittaraCategory.ZEROFOOD,
    label: 'customFood.capsuleButtons.Free',
    icon: iconNames.ZEROFOOD,
    testID: testIds.ZEROFOOD_BUTTON,
  },
  {
    code: VittaraCategory.BONAVIT_A,
    label: 'customFood.capsuleButtons.Bxa',
    icon: iconNames.BONAVIT_CALCIUM,
    testID: testIds.BXA_BUTTON,
  },
  {
    code: VittaraCategory.BONAVIT_B,
    label: 'customFood.capsuleButtons.Bxb',
    icon: iconNames.BONAVIT_FIBRE,
    testID: testIds.BXB_BUTTON,
  },
  {
    code: VittaraCategory.BONAVIT_C,
    label: 'customFood.capsuleButtons.Bxc',
    icon: iconNames.BONAVIT_HEALTHY_FATS,
    testID: testIds.BXC_BUTTON,
  },
  {
    code: VittaraCategory.ZETS,
    label: 'customFood.capsuleButtons.Zets',
    icon: iconNames.ZETS_ALLOWANCE,
    testID: testIds.ZETS_BUTTON,
  },
];

/** How a food counts on the plan: always exactly one of them. */
export const CustomFoodCapsules = ({ input }: FieldProps<VittaraCategoryCode>) => {
  const { getMessage } = useLocaleAndNavigation();
  return (
    <View accessibilityRole="radiogroup" style={styles.capsules}>
      {categories.map(({ code, label, icon, testID }) => {
        const isSelected = input.value === code;
        const color = isSelected ? colors.primaryLight : colors.primaryDark;
        return (
          <CapsuleButton
            key={code}
            label={getMessage(label)}
            isSelected={isSelected}
            icon={<Icon name={icon} size={metrics.iconSize} color={color} />}
            accessibilityRole="radio"
            testID={testID}
            onPress={() => input.onChange(code)}
          />
        );
      })}
    </View>
  );
};

const styles = StyleSheet.create({
  capsules: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', marginHorizontal: size(3) },
});
