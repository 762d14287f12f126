/*
 * Lays out one planned item in a line: quantity and name, food glyphs, Bonavit marks and the Zet
 * value. Helper functions make the texts, while this component decides what is drawn, what is
 * spoken and in which style. Rows for viewing and rows for editing share it, so a change to the
 * layout shows in both.
 */
import { StyleSheet, Text, View } from 'react-native';
import { BonavitIndicators } from '@/common/diary/indicators/BonavitIndicators';
import { FoodglyphsIndicators } from '@/common/diary/indicators/FoodglyphsIndicators';
import {
  type ItemFields,
  nameTextOf,
  quantityOf,
  spokenZets,
  zetTextOf,
} from '@/common/diary/plannedItemTexts';
import { isTopLevel, type PlannedItem } from '@/common/diary/records';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';

const { baseStyle, colors } = appTheme;

/**
 * isEditable is for rows where a checkbox already speaks the name; the name text then gets no
 * label of its own.
 */
type Props = { item: PlannedItem; isEditable?: boolean };

/** How much of what, its glyphs, and what it counts as in the plan. */
export const PlannedItemContent = ({ item, isEditable = false }: Props) => {
  const { getMessage } = useLocaleAndNavigation();
  const fields: ItemFields = item;
  const NAME = fields.displayName || fields.name || '';
  // Undefined for a free item or one without portions, which is then spoken by its name alone.
  const QUANTITY = quantityOf(fields);
  // Undefined for what counts as a Bonavit, and then no value is drawn. Otherwise isFree chooses
  // between the green and the purple style.
  const zets = zetTextOf(fields, getMessage);
  const spokenName = QUANTITY ? getMessage('food.quantityAccessibility', { QUANTITY, NAME }) : NAME;

  // An item that isn't at the top level is set in by 24.
  return (
    <View style={[styles.row, !isTopLevel(item) && styles.ofRecipe]}>
      <View style={styles.name}>
        <Text aria-label={isEditable ? undefined : spokenName} style={styles.nameText}>
          {nameTextOf(fields, getMessage)}
        </Text>
        <FoodglyphsIndicators
          isP={fields.isP}
          isW={fields.isW}
          isS={fields.isS}
          iconStyle={styles.glyph}
          withAccessibilityLabels
        />
      </View>
      <BonavitIndicators
        vittaraCategory={fields.vittaraCategory}
        isBonavitA={fields.isBonavitA}
        isBonavitB={fields.isBonavitB}
        isBonavitC={fields.isBonavitC}
        style={baseStyle.formalOriginal}
      />
      {zets && (
        <Text aria-label={spokenZets(zets, getMessage)} style={zets.isFree ? styles.free : styles.zets}>
          {zets.text}
        </Text>
      )}
    </View>
  );
};

/**
 * The name takes the spare width and its text may shrink to nothing (minWidth 0), so a long name
 * wraps instead of pushing the glyphs and the value out of the row.
 */
const styles = StyleSheet.create({
  row: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: size(2) },
  ofRecipe: { paddingLeft: 24 },
  name: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  nameText: { ...baseStyle.formalOriginal, flexShrink: 1, minWidth: 0 },
  glyph: { paddingLeft: size(2) },
  free: { ...baseStyle.smallTitles, color: colors.vittaraColors.green },
  zets: { ...baseStyle.smallTitles, color: colors.vittaraColors.purple },
});
