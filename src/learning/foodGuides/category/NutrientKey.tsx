/*
 * Draws a key of icons and names for the nutritional properties of the food in the given
 * subcategories.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { LocaleText } from '@/ui/controls/LocaleText';
import { Icon } from '@/ui/icons/Icon';
import type { IconName } from '@/ui/icons/iconNames';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';
import type { DecoratedSubCategory } from '../foodGuideSelectors';
import {
  nutritionalPropertiesIcons,
  nutritionalPropertiesText,
  propertiesOf,
} from '../nutritionalProperties';

const { baseStyle, colors, metrics } = appTheme;

/**
 * The icon has a fixed size, and the text passed as a child fills the rest of the row.
 */
const IconWithText = ({ icon, children }: { icon: IconName; children: ReactNode }) => (
  <View style={styles.entry}>
    <Icon name={icon} size={size(6)} color={colors.brandRed} />
    {children}
  </View>
);

/**
 * The items of all subcategories are put in one list first, so there is one key for them together.
 * The property is the React key, so `propertiesOf` must give each one once. The box is drawn even
 * if it gives none.
 */
export const NutrientKey = ({ data }: { data: DecoratedSubCategory[] }) => (
  <View style={styles.box}>
    {propertiesOf(data.flatMap(({ items }) => items)).map((property) => (
      <IconWithText key={property} icon={nutritionalPropertiesIcons[property]}>
        <LocaleText id={nutritionalPropertiesText[property]} style={styles.text} />
      </IconWithText>
    ))}
  </View>
);

/**
 * `flex: 1` keeps a long name within the row, where it wraps beside the icon.
 */
const styles = StyleSheet.create({
  box: {
    marginHorizontal: size(4),
    marginBottom: size(4),
    borderRadius: metrics.borderRadius,
    backgroundColor: colors.warmTone,
  },
  entry: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: size(4),
    paddingVertical: size(2),
    paddingHorizontal: size(3),
  },
  text: { ...baseStyle.body, flex: 1, color: colors.primaryDark80 },
});
