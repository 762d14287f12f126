import { StyleSheet, Text, View, type ViewStyle } from 'react-native';
import type { NutritionRow } from '@/common/search/records';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';
import { grades } from './grades';

const { baseStyle, colors } = appTheme;

/** The outer corners of two rows of four, by the cell's place. */
const corners: Record<number, ViewStyle> = {
  0: { borderTopLeftRadius: size(2) },
  3: { borderTopRightRadius: size(2) },
  4: { borderBottomLeftRadius: size(2) },
  7: { borderBottomRightRadius: size(2) },
};

const getBorderRadiusStyles = (index: number) => corners[index];

const Cell = ({
  row: { typeDescription = '', content = '', colour },
  index,
}: {
  row: NutritionRow;
  index: number;
}) => {
  const grade = grades.find(({ name }) => name === colour);
  const ink = { color: grade?.color ?? colors.primaryDark };
  return (
    <View
      accessible
      accessibilityRole="image"
      accessibilityLabel={`${typeDescription}. ${grade ? `${grade.keyText}.` : ''} ${content}.`}
      style={[styles.cell, getBorderRadiusStyles(index)]}
    >
      <Text aria-hidden style={[baseStyle.formalLight, ink]}>
        {typeDescription.toLowerCase()}
      </Text>
      <Text aria-hidden style={[baseStyle.primaryOriginalBold, ink]}>
        {content.toLowerCase()}
      </Text>
    </View>
  );
};

export const DiabetesNutritionalInformationGrid = ({
  diabetesNutritionalInformation,
}: {
  diabetesNutritionalInformation: NutritionRow[];
}) => (
  <View style={styles.grid}>
    {diabetesNutritionalInformation.map((row, index) => (
      <Cell key={row.type} row={row} index={index} />
    ))}
  </View>
);

export const DiabetesNutritionalInformationKey = () => (
  <View aria-hidden style={styles.key}>
    {grades.map(({ name, color, keyText }) => (
      <Text key={name} style={[baseStyle.primaryFootnote, { color }]}>
        {keyText}
      </Text>
    ))}
  </View>
);

const styles = StyleSheet.create({
  grid: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    gap: size(1),
    paddingHorizontal: size(4),
    paddingVertical: size(2),
  },
  cell: {
    flexGrow: 1,
    flexBasis: '20%',
    minHeight: size(14),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.warmTone,
  },
  key: {
    flexDirection: 'row',
    justifyContent: 'center',
    gap: size(10),
    marginTop: size(3),
    marginBottom: size(6),
  },
});
