import { StyleSheet, Text, View } from 'react-native';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { MultiChoiceButtonRow } from '@/ui/buttons/MultiChoiceButtonRow';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';
import { copyMarks } from './copyMarks';

const { baseStyle } = appTheme;

const legend = ['today', 'copyFrom', 'copyTo'] as const;

export const ALL_MEALS = 0;

type CopyPlanInfoProps = {
  mealNames: string[];
  /** Positions: 0 stands for all meals, the first meal is 1. */
  mealsToCopy: number[];
  setMealsToCopy: (positions: number[]) => void;
};

export const CopyPlanInfo = ({ mealNames, mealsToCopy, setMealsToCopy }: CopyPlanInfoProps) => {
  const { getMessage } = useLocaleAndNavigation();
  return (
    <View style={styles.info}>
      <View style={styles.legend}>
        {legend.map((mark) => (
          <View key={mark} style={styles.mark}>
            <View style={[styles.square, copyMarks[mark]]} />
            <Text style={baseStyle.dataLabelsMedium}>{getMessage(`copyPlanInfo.${mark}`)}</Text>
          </View>
        ))}
      </View>
      <Text style={baseStyle.body}>{getMessage('copyPlanInfo.selectDates')}</Text>
      <MultiChoiceButtonRow
        labels={['All', ...mealNames]}
        selectedItems={mealsToCopy.includes(ALL_MEALS) ? [ALL_MEALS] : mealsToCopy}
        onChildSelected={setMealsToCopy}
        style={styles.meals}
      />
      <Text style={baseStyle.body}>{getMessage('copyPlanInfo.overwrite')}</Text>
    </View>
  );
};

const styles = StyleSheet.create({
  info: { gap: size(5) },
  legend: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    columnGap: size(6),
    rowGap: size(2),
  },
  mark: { flexDirection: 'row', alignItems: 'center', gap: size(2) },
  // The capsules' own margins would set them in from the text.
  meals: { margin: -size(1) },
  square: { width: size(4), height: size(4), borderRadius: size(1), borderWidth: 1 },
});
