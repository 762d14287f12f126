/*
 * Wraps the content of a planned item in a row that opens its detail page when pressed and can be
 * slid away. Removal runs in steps: the slide raises an alert, confirming it tells the row through
 * its ref to play the removal animation, and the end of that animation calls onRemove. Nothing is
 * removed before that last step, so the parent may drop the item from its data without cutting the
 * animation short.
 */
import { memo, useRef } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { AppRecordingScreenNames } from '@/analytics/recordingScreenNames';
import type { ItemFields } from '@/common/diary/plannedItemTexts';
import { isCustomFood, isRecipe, type PlannedItem, type PlannerAreaType } from '@/common/diary/records';
import { screenIds } from '@/config/screenIds';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { SlidingActionRow, type SlidingActionRowHandle } from '@/ui/controls/SlidingActionRow';
import { removeAlertOptions, renderAlert } from '@/ui/dialogs/renderAlert';
import { testIds } from '@/ui/testIds';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';
import { PlannedItemContent } from './PlannedItemContent';

const { baseStyle, colors } = appTheme;

const names = AppRecordingScreenNames;
/**
 * Pairs the detail page of an item with the name it is recorded under, so that the two can't drift
 * apart. Recipes are tested first, then custom foods, and whatever is left is treated as a plain
 * food.
 */
const detailOf = (item: PlannedItem) => {
  if (isRecipe(item)) return { screen: screenIds.PLANNED_RECIPE_DETAIL, name: names.PLANNED_RECIPE_DETAIL };
  if (isCustomFood(item)) {
    return { screen: screenIds.PLANNED_CUSTOM_FOOD_DETAIL, name: names.PLANNED_CUSTOM_FOOD_DETAIL };
  }
  return { screen: screenIds.PLANNED_FOOD_DETAIL, name: names.PLANNED_FOOD_DETAIL };
};

type PlannedItemRowProps = {
  item: PlannedItem;
  /** Of the day that it is planned on. */
  date: string;
  /**
   * Not read by the row, only handed on to the detail page.
   */
  plannerAreaType: PlannerAreaType;
  /** Runs once the confirmed row has left; the row comes back if it is still planned afterwards. */
  onRemove: (item: PlannedItem, date: string) => unknown;
};

/** A planned food or recipe: a tap opens it, a slide removes it. */
export const PlannedItemRow = memo(({ item, date, plannerAreaType, onRemove }: PlannedItemRowProps) => {
  const { getMessage, goToPage } = useLocaleAndNavigation();
  // Lets the alert reach back to the row. It is read when the alert is answered, so if the row has
  // unmounted by then the answer does nothing.
  const row = useRef<SlidingActionRowHandle>(null);
  // A missingWords list that isn't empty is shown under the content, struck through and joined by
  // commas; an empty or absent one draws no footnote.
  const { name, displayName, missingWords }: ItemFields = item;
  // Used for the alert and the recording name. Here name wins over displayName, the other way
  // round from PlannedItemContent.
  const itemTitle = name || displayName || '';

  const open = () => {
    const detail = detailOf(item);
    // For an item titled Soup this is the recording name of its page followed by " - Soup".
    const recordingScreenName = `${detail.name} - ${itemTitle}`;
    goToPage(detail.screen, { passProps: { itemToDisplay: item, plannerAreaType, recordingScreenName } });
  };

  // The sliding row's own onRemove only asks for confirmation here; the prop of the same name is
  // called from onAnimationComplete.
  return (
    <SlidingActionRow
      ref={row}
      requiresConfirmation
      onRemove={() =>
        renderAlert(removeAlertOptions(getMessage, itemTitle), () => row.current?.triggerRemoval())
      }
      onAnimationComplete={() => onRemove(item, date)}
    >
      <Pressable
        accessibilityRole="button"
        accessibilityHint={getMessage('food.editHint')}
        testID={`${testIds.MEAL_CATEGORY}${item.mealCategoryId}`}
        onPress={open}
        style={({ pressed }) => [styles.row, pressed && styles.pressed]}
      >
        <PlannedItemContent item={item} />
        {missingWords && missingWords.length > 0 && (
          <View style={styles.footnote}>
            <Text style={baseStyle.primaryFootnote}>{getMessage('food.missing')}</Text>
            <Text style={styles.missing}>{missingWords.join(',')}</Text>
          </View>
        )}
      </Pressable>
    </SlidingActionRow>
  );
});

const styles = StyleSheet.create({
  row: {
    minHeight: size(12),
    justifyContent: 'center',
    paddingHorizontal: size(4),
    paddingVertical: size(2),
  },
  pressed: { backgroundColor: colors.warmTone },
  footnote: { flexDirection: 'row', flexWrap: 'wrap' },
  missing: { ...baseStyle.primaryFootnote, color: colors.brandRed, textDecorationLine: 'line-through' },
});
