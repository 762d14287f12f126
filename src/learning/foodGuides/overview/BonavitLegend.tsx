import { StyleSheet, View } from 'react-native';
import { BonavitCircle, BonavitType } from '@/common/diary/indicators/BonavitCircle';
import { LocaleText } from '@/ui/controls/LocaleText';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';

const { baseStyle, colors } = appTheme;

const entries = [
  [BonavitType.CALCIUM, 'foodGuides.bonavitsLegend.calcium'],
  [BonavitType.FIBRE, 'foodGuides.bonavitsLegend.fibre'],
  [BonavitType.HEALTHY_FATS, 'foodGuides.bonavitsLegend.healthyFats'],
] as const;

export const BonavitLegend = () => (
  <View style={styles.legend}>
    {entries.map(([type, text]) => (
      <View key={type} style={styles.entry}>
        <BonavitCircle type={type} />
        <LocaleText id={text} style={styles.text} />
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  legend: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    columnGap: size(4),
    rowGap: size(2),
    marginHorizontal: size(4),
    marginBottom: size(6),
  },
  entry: { flexDirection: 'row', alignItems: 'center', gap: size(2) },
  text: { ...baseStyle.body, lineHeight: size(5), color: colors.primaryDark80 },
});
