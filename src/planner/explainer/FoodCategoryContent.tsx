import { StyleSheet, Text, View } from 'react-native';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { modalDimensions } from '@/ui/dialogs/modalDimensions';
import { Icon } from '@/ui/icons/Icon';
import { type IconName, iconNames } from '@/ui/icons/iconNames';
import { appTheme } from '@/ui/theme/appTheme';
import { circle } from '@/ui/theme/circle';
import { size } from '@/ui/theme/size';

const { baseStyle, colors } = appTheme;

export const CategoryLocaleKeys = {
  BONAVITS: 'bonavits',
  KIVOS: 'kivos',
  ACTIVITY: 'activity',
  ZEROFOODS: 'zerofoods',
} as const;
export type CategoryLocaleKey = (typeof CategoryLocaleKeys)[keyof typeof CategoryLocaleKeys];

export type FoodCategoryContentProps = {
  iconProps: { name: IconName; size: number };
  /** Of the disc behind the icon. */
  color: string;
  localeId: CategoryLocaleKey;
  categoryAllowanceUsed: string | number;
  categoryAllowanceAvailable: string | number;
};

const bonavitKinds = [
  { kind: 'calcium', icon: iconNames.BONAVIT_CALCIUM, color: colors.blue400 },
  { kind: 'fibre', icon: iconNames.BONAVIT_FIBRE, color: colors.orange400 },
  { kind: 'healthyFats', icon: iconNames.BONAVIT_HEALTHY_FATS, color: colors.banana400 },
] as const;

/** Explains one of the plan's food categories, or activity. */
export const FoodCategoryContent = ({
  iconProps,
  color,
  localeId,
  categoryAllowanceUsed,
  categoryAllowanceAvailable,
}: FoodCategoryContentProps) => {
  const { getMessage } = useLocaleAndNavigation();
  const hasAllowance = localeId === 'bonavits' || localeId === 'kivos';
  return (
    <View style={styles.card}>
      <View aria-hidden style={[styles.disc, { backgroundColor: color }]}>
        <Icon {...iconProps} color={colors.primaryLight} />
      </View>
      <Text accessibilityRole="header" style={styles.title}>
        {getMessage(`foodCategoryContent.${localeId}.title`)}
      </Text>
      {hasAllowance && (
        <Text style={styles.allowance}>
          {getMessage(`foodCategoryContent.${localeId}.allowance`, {
            USED: categoryAllowanceUsed,
            ALLOWED: categoryAllowanceAvailable,
          })}
        </Text>
      )}
      <Text style={styles.description}>{getMessage(`foodCategoryContent.${localeId}.description`)}</Text>
      {localeId === 'bonavits' &&
        bonavitKinds.map((bonavit) => (
          <View key={bonavit.kind} style={styles.section}>
            <View style={styles.heading}>
              <View aria-hidden style={[styles.smallDisc, { backgroundColor: bonavit.color }]}>
                <Icon name={bonavit.icon} size={24} color={colors.primaryLight} />
              </View>
              <Text accessibilityRole="header" style={styles.headingText}>
                {getMessage(`foodCategoryContent.bonavits.foodCategories.${bonavit.kind}.heading`)}
              </Text>
            </View>
            <Text style={baseStyle.body}>
              {getMessage(`foodCategoryContent.bonavits.foodCategories.${bonavit.kind}.description`)}
            </Text>
          </View>
        ))}
    </View>
  );
};

const styles = StyleSheet.create({
  card: { padding: modalDimensions.MODAL_GUTTER },
  disc: { ...circle(56), alignSelf: 'center' },
  title: { ...baseStyle.strong, marginTop: size(3), textAlign: 'center' },
  allowance: { ...baseStyle.body, textAlign: 'center' },
  description: { ...baseStyle.body, marginTop: size(4) },
  section: { marginTop: size(5), gap: size(2) },
  heading: { flexDirection: 'row', alignItems: 'center', gap: size(3) },
  smallDisc: circle(36),
  headingText: { ...baseStyle.smallTitles, flexShrink: 1 },
});
