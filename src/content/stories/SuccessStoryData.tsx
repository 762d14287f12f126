import { StyleSheet, Text, View } from 'react-native';
import type { SuccessStory } from '@/common/search/records';
import { storyWeight } from '@/common/tiles/content/storyWeight';
import { getMessage } from '@/messages/catalogue';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';
import { getAccessibilityHeightLabel, getAccessibilityWeightValue } from './spokenMeasures';

const { baseStyle, colors, fonts, metrics } = appTheme;

type Facts = Pick<SuccessStory, 'age' | 'height' | 'startWeight' | 'currentWeight'>;
type Row = { name: keyof Facts; shown: string; spoken: string };

const weightRow = (name: Row['name'], pounds = 0): Row => ({
  name,
  shown: storyWeight(pounds),
  spoken: getAccessibilityWeightValue(pounds),
});

export const SuccessStoryData = (facts: Facts) => {
  const { age, height = '', startWeight, currentWeight } = facts;
  const all: Row[] = [
    { name: 'age', shown: String(age), spoken: String(age) },
    { name: 'height', shown: height, spoken: getAccessibilityHeightLabel(height) },
    weightRow('startWeight', startWeight),
    weightRow('currentWeight', currentWeight),
  ];
  const rows = all.filter(({ name }) => facts[name] && facts[name] !== '0');
  if (rows.length === 0) return null;

  return (
    <View style={styles.box}>
      {rows.map(({ name, shown, spoken }) => {
        const label = getMessage(`successStoryData.${name}`);
        return (
          <View key={name} accessible accessibilityLabel={`${label}, ${spoken}`} style={styles.row}>
            <Text style={styles.label}>{label}</Text>
            <Text style={styles.value}>{shown}</Text>
          </View>
        );
      })}
    </View>
  );
};

const styles = StyleSheet.create({
  box: {
    margin: size(8),
    paddingVertical: size(4),
    paddingHorizontal: metrics.largerDevice ? size(8) : size(4),
    gap: size(2),
    borderRadius: metrics.borderRadius,
    backgroundColor: colors.warmTone,
  },
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: size(2) },
  label: { ...baseStyle.formalOriginal, color: colors.darkTone56, flexShrink: 1 },
  value: {
    ...baseStyle.formalOriginal,
    color: colors.brandRed,
    fontFamily: fonts.SANS_SERIF_BOLD,
    flexShrink: 0,
  },
});
