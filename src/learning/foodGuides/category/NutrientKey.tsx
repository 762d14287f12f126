import { StyleSheet, View } from 'react-native';
import { LocaleText } from '@/ui/controls/LocaleText';
import { Icon } from '@/ui/icons/Icon';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';
import type { DecoratedSubCategory } from '../foodGuideSelectors';
import {
  nutritionalPropertiesIcons,
  nutritionalPropertiesText,
  propertiesOf,
} from '../nutritionalProperties';

const { baseStyle, colors, metrics } = appTheme;

export const NutrientKey = ({ data }: { data: DecoratedSubCategory[] }) => (
  <View style={styles.box}>
    {propertiesOf(data.flatMap(({ items }) => items)).map((property) => (
      <View key={property} style={styles.entry}>
        <Icon name={nutritionalPropertiesIcons[property]} size={size(6)} color={colors.brandRed} />
        <LocaleText id={nutritionalPropertiesText[property]} style={styles.text} />
      </View>
    ))}
  </View>
);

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
