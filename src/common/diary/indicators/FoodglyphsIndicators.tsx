import { memo } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { Icon } from '@/ui/icons/Icon';
import { iconNames } from '@/ui/icons/iconNames';
import { appTheme } from '@/ui/theme/appTheme';

const glyphs = [
  { flag: 'isP', icon: iconNames.PROTEIN, label: 'food.protein' },
  { flag: 'isS', icon: iconNames.SPEED, label: 'food.pacefood' },
  { flag: 'isF', icon: iconNames.FIBRE, label: 'food.fibre' },
  { flag: 'isC', icon: iconNames.CALCIUM, label: 'food.calcium' },
  { flag: 'isW', icon: iconNames.WHOLEGRAIN, label: 'food.wholegrain' },
] as const;

type FoodglyphsIndicatorsProps = Partial<Record<(typeof glyphs)[number]['flag'], boolean>> & {
  iconStyle?: StyleProp<ViewStyle>;
  withAccessibilityLabels?: boolean;
};

/** Stands in every row of long lists, so it draws again only for new flags. */
export const FoodglyphsIndicators = memo(
  ({ iconStyle, withAccessibilityLabels = false, ...flags }: FoodglyphsIndicatorsProps) => {
    const { getMessage } = useLocaleAndNavigation();
    const shown = glyphs.filter(({ flag }) => flags[flag]);
    if (shown.length === 0) return null;
    return (
      <View style={styles.row}>
        {shown.map(({ flag, icon, label }) => {
          const glyph = (
            <Icon
              key={flag}
              name={icon}
              size={appTheme.metrics.iconSize}
              color={appTheme.colors.brandRed}
              style={iconStyle}
            />
          );
          if (!withAccessibilityLabels) return glyph;
          return (
            <View key={flag} accessible role="img" aria-label={getMessage(label)}>
              {glyph}
            </View>
          );
        })}
      </View>
    );
  },
);

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center' } });
