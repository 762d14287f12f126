/*
 * Lays out a recipe's key facts: its duration and servings in a row, then a tinted block with its
 * zets, its PX icon, bonavits and tip. Each fact stands on its own and is left out when the recipe
 * lacks it, so an incomplete recipe still renders. The value and its unit are put into words by a
 * small helper, which also picks the colour.
 */
import { StyleSheet, Text, View } from 'react-native';
import { zetsToLocale } from '@/common/diary/indicators/zetsToLocale';
import { zetValueLabels } from '@/common/diary/records';
import { convertRecipeFlagsToIconClass } from '@/common/search/convertRecipeFlagsToIconClass';
import type { Recipe } from '@/common/search/records';
import { getMessage } from '@/messages/catalogue';
import { Icon } from '@/ui/icons/Icon';
import { iconNames } from '@/ui/icons/iconNames';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';
import { RecipeDurationDisplay } from './RecipeDurationDisplay';
import { Bonavits, Tip } from './recipeNotes';

const { baseStyle, colors } = appTheme;

/**
 * A value of 0 is shown in green without a unit; above 0 it turns purple and gains the unit,
 * unless the type is an empty string. A type other than EACH reads as per person.
 */
const ZetValue = ({ zets, zetsType }: { zets: number; zetsType: string }) => {
  const unit = zetsType === zetValueLabels.EACH ? 'general.zets.each' : 'general.zets.perPerson';
  return (
    <Text style={[styles.zets, zets > 0 && styles.counted]}>
      {getMessage('general.zets.shortLabel', zetsToLocale(zets))}
      {zets > 0 && zetsType !== '' && ` ${getMessage(unit)}`}
    </Text>
  );
};

/**
 * The defaults stand for "not there": 0 servings hides the row, and an empty tip is turned into
 * false, because a bare string outside a Text fails in React Native. Zets has no default on
 * purpose of the check below: undefined hides it, while 0 is a real value that must be shown.
 */
export const NotableDetails = ({
  totalTime = 0,
  additionalTimeInMinutes,
  additionalTimeSuffix,
  servings = 0,
  zets,
  zetsType = '',
  characteristics,
  bonavits = [],
  tip,
}: Recipe) => (
  <>
    <View style={styles.facts}>
      <RecipeDurationDisplay time={totalTime} {...{ additionalTimeInMinutes, additionalTimeSuffix }} />
      {servings > 0 && (
        <View accessible style={styles.row}>
          <Icon name={iconNames.PERSON} color={colors.primaryDark} />
          <Text style={baseStyle.formal}>
            {getMessage('general.portionSize', { SERVINGS: servings, TYPE: zetsType.replace(' ', '') })}
          </Text>
        </View>
      )}
    </View>
    <View style={styles.block}>
      <View style={styles.row}>
        {/* A value that is missing mustn't read as free. */}
        {zets !== undefined && <ZetValue zets={zets} zetsType={zetsType} />}
        {convertRecipeFlagsToIconClass(characteristics).includes(iconNames.PX) && (
          <View accessible accessibilityRole="image" accessibilityLabel={iconNames.PX}>
            <Icon name={iconNames.PX} size={size(8)} color={colors.darkTone} />
          </View>
        )}
      </View>
      <Bonavits bonavits={bonavits} />
      {!!tip && <Tip tip={tip} />}
    </View>
  </>
);

/**
 * The zets text takes the free width with flex, which pushes the PX icon to the far end of the
 * row. The counted style comes after it in the array, so its colour wins.
 */
const styles = StyleSheet.create({
  facts: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    gap: size(4),
    paddingHorizontal: size(4),
    paddingBottom: size(4),
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: size(2) },
  block: { padding: size(4), gap: size(3), backgroundColor: colors.warmTone },
  zets: { ...baseStyle.details, flex: 1, color: colors.vittaraColors.green },
  counted: { color: colors.vittaraColors.purple },
});
