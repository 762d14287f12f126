import { memo } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { AppRecordingScreenNames } from '@/analytics/recordingScreenNames';
import { BonavitIndicators } from '@/common/diary/indicators/BonavitIndicators';
import { FoodglyphsIndicators } from '@/common/diary/indicators/FoodglyphsIndicators';
import { isFree } from '@/common/diary/indicators/ZetStrings';
import { zetsToLocale } from '@/common/diary/indicators/zetsToLocale';
import { nameTextOf, spokenZets } from '@/common/diary/plannedItemTexts';
import type { FoodRecord } from '@/common/diary/records';
import { isCustomFood, isTopLevel, type PlannerAreaType } from '@/common/diary/records';
import { screenIds } from '@/config/screenIds';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';

const { baseStyle, colors } = appTheme;

const ZetValue = (food: FoodRecord) => {
  const { getMessage } = useLocaleAndNavigation();
  const { zetString, zets, zetValue = 0 } = food;
  if (isFree(food)) return <Text style={styles.free}>{getMessage('food.free')}</Text>;
  const text = zetString || getMessage('general.zets.noLabel', zetsToLocale(zets ?? zetValue)).trim();
  return (
    <Text aria-label={spokenZets({ isFree: false, text }, getMessage)} style={styles.zets}>
      {text}
    </Text>
  );
};

type FoodProps = {
  item: FoodRecord;
  plannerAreaType: PlannerAreaType;
  /** It was found by its barcode. */
  fromBarcode?: boolean;
  testID?: string;
};

/** A food of a list: a tap opens its details. */
export const Food = memo(({ item, plannerAreaType, fromBarcode, testID }: FoodProps) => {
  const { getMessage, goToPage } = useLocaleAndNavigation();
  const { missingWords = [] } = item;

  const open = () => {
    const title = item.name || item.displayName || '';
    const screenName = isCustomFood(item)
      ? AppRecordingScreenNames.CUSTOM_FOOD_DETAIL
      : AppRecordingScreenNames.FOOD_DETAIL;
    const passProps = {
      itemToDisplay: item,
      plannerAreaType,
      recordingScreenName: `${screenName} - ${title}`,
    };
    if (isCustomFood(item)) goToPage(screenIds.CUSTOM_FOOD_DETAIL, { passProps });
    else goToPage(screenIds.FOOD_DETAIL, { passProps: { ...passProps, fromBarcode } });
  };

  return (
    <Pressable
      accessibilityRole="button"
      testID={testID}
      onPress={open}
      style={({ pressed }) => [styles.row, pressed && styles.pressed]}
    >
      <View style={styles.line}>
        <View style={[styles.name, !isTopLevel(item) && styles.ofRecipe]}>
          <Text style={styles.nameText}>{nameTextOf(item, getMessage)}</Text>
          <FoodglyphsIndicators
            isP={item.isP}
            isW={item.isW}
            isS={item.isS}
            iconStyle={styles.glyph}
            withAccessibilityLabels
          />
        </View>
        <View style={styles.value}>
          <BonavitIndicators
            vittaraCategory={item.vittaraCategory}
            isBonavitA={item.isBonavitA}
            isBonavitB={item.isBonavitB}
            isBonavitC={item.isBonavitC}
            style={baseStyle.formalOriginal}
          />
          <ZetValue {...item} />
        </View>
      </View>
      {missingWords.length > 0 && (
        <Text style={styles.missing}>
          {getMessage('food.missing')}
          {missingWords.map((word, index) => (
            <Text key={word}>
              {index > 0 && ','}
              <Text style={styles.missingWord}>{word}</Text>
            </Text>
          ))}
        </Text>
      )}
    </Pressable>
  );
});

const styles = StyleSheet.create({
  row: {
    minHeight: size(14),
    justifyContent: 'center',
    paddingHorizontal: size(4),
    paddingVertical: size(3),
  },
  pressed: { opacity: 0.5 },
  // What leaves the name too little room goes below it.
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: size(3) },
  name: { flexGrow: 1, flexShrink: 1, flexBasis: '60%', flexDirection: 'row', alignItems: 'center' },
  ofRecipe: { paddingLeft: size(5) },
  nameText: { ...baseStyle.formalOriginal, flexShrink: 1, minWidth: 0 },
  glyph: { paddingLeft: size(1) },
  // A fifth of the row, more where large text needs it.
  value: {
    minWidth: '20%',
    marginLeft: 'auto',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
  },
  free: { ...baseStyle.smallTitles, color: colors.vittaraColors.green },
  zets: { ...baseStyle.smallTitles, color: colors.vittaraColors.purple },
  missing: { ...baseStyle.primaryFootnoteLight, paddingLeft: size(1) },
  missingWord: { color: colors.brandRed, textDecorationLine: 'line-through' },
});
