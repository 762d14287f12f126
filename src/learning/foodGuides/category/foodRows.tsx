import { StyleSheet, Text, View } from 'react-native';
import { getMessage } from '@/messages/catalogue';
import { Icon } from '@/ui/icons/Icon';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';
import type { DecoratedItem } from '../foodGuideSelectors';
import { nutritionalPropertiesText, propertiesOf } from '../nutritionalProperties';

const { baseStyle, colors } = appTheme;

export const FoodItem = ({ item, testID }: { item: DecoratedItem; testID: string }) => (
  <View testID={testID} style={styles.line}>
    <Text numberOfLines={5} style={styles.name}>
      {item.name}
    </Text>
    {item.icons.length > 0 && (
      <View
        role="img"
        aria-label={propertiesOf([item])
          .map((property) => getMessage(nutritionalPropertiesText[property]))
          .join(', ')}
        style={styles.line}
      >
        {item.icons.map((icon) => (
          <Icon key={icon} name={icon} size={size(4)} color={colors.brandRed} />
        ))}
      </View>
    )}
  </View>
);

/** `toFixed` alone would round some exact halves down. */
const oneDecimal = (value = 0) => (Math.round(value * 10) / 10).toFixed(1);

export const FoodZetsItem = ({ item, zetsColor }: { item: DecoratedItem; zetsColor: string }) => (
  <View style={styles.lines}>
    <View style={styles.line}>
      <Text numberOfLines={2} style={[styles.name, styles.bold]}>
        {item.name}
      </Text>
      {!!item.zetValue && (
        <Text style={[styles.value, { color: zetsColor }]}>{oneDecimal(item.zetValue)}</Text>
      )}
    </View>
    {item.variants?.map(({ name, zetValue }) => (
      <View key={name} style={styles.line}>
        <Text numberOfLines={2} style={styles.name}>
          {name}
        </Text>
        <Text style={[styles.value, { color: zetsColor }]}>{oneDecimal(zetValue)}</Text>
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  lines: { gap: size(1) },
  line: { flexDirection: 'row', alignItems: 'center', gap: size(2) },
  name: { ...baseStyle.formal, flex: 1, lineHeight: size(5) },
  bold: { fontFamily: baseStyle.primaryOriginalBold.fontFamily },
  value: { ...baseStyle.formal, lineHeight: size(5) },
});
