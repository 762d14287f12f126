/*
 * Draws the title bar over one half of the day: a header text, an extra that depends on the half,
 * and an options button whose press, label, test id and ref all come from the caller. The type
 * picks the wording and which extra can appear, the PX icon for food or the sync button for
 * activity. The bar keeps no state and starts no sync itself, since the sync container reads the
 * store on its own.
 */
import type { Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { LocaleText } from '@/ui/controls/LocaleText';
import { Icon } from '@/ui/icons/Icon';
import { IconButton } from '@/ui/icons/IconButton';
import { iconNames } from '@/ui/icons/iconNames';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';
import { SyncButtonContainer } from './SyncButton';

const { baseStyle, colors } = appTheme;

export const PlannerCategoryTypes = { FOOD: 'food', ACTIVITY: 'activity' } as const;

type DailyOverviewPlanHeaderBarProps = {
  type: (typeof PlannerCategoryTypes)[keyof typeof PlannerCategoryTypes];
  /**
   * Has an effect for food only; an activity bar ignores it.
   */
  isPX?: boolean;
  connectedWearable?: string;
  /**
   * Counts only for activity and only together with connectedWearable: if that is empty, or this
   * is false or left out, no sync button is drawn.
   */
  isDuringCurrentConnection?: boolean;
  /** Of the options button. */
  onPress: () => void;
  accessibilityLabel: string;
  testID: string;
  elementRef?: Ref<View>;
};

/** Names the food or activity half of the day and holds its options button. */
export const DailyOverviewPlanHeaderBar = ({
  type,
  isPX = false,
  connectedWearable,
  isDuringCurrentConnection,
  onPress,
  accessibilityLabel,
  testID,
  elementRef,
}: DailyOverviewPlanHeaderBarProps) => {
  const { getMessage } = useLocaleAndNavigation();
  const isActivity = type === PlannerCategoryTypes.ACTIVITY;
  // A PX food plan gets one label on the title view that stands for text and icon together.
  // Otherwise the label stays undefined and the text inside supplies the words.
  const isPXPlan = !isActivity && isPX;
  return (
    <View style={styles.bar}>
      <View
        accessible
        accessibilityRole="header"
        accessibilityLabel={isPXPlan ? getMessage('PlannerHeaderBar.planPX') : undefined}
        style={styles.title}
      >
        <LocaleText
          id={isActivity ? 'PlannerHeaderBar.activity' : 'PlannerHeaderBar.plan'}
          accessible={false}
          style={styles.text}
        />
        {isPXPlan && <Icon name={iconNames.PX} size={size(6)} color={colors.brandRed} />}
      </View>
      {isActivity && !!connectedWearable && isDuringCurrentConnection && <SyncButtonContainer />}
      <IconButton
        icon={iconNames.EXTRA_OPTIONS}
        iconSize={size(6)}
        iconColor={colors.brandRed}
        accessibilityLabel={accessibilityLabel}
        testID={testID}
        elementRef={elementRef}
        hitSlop={{ top: 10, bottom: 10, left: 30, right: 30 }}
        onPress={onPress}
        containerStyle={styles.options}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: size(13),
    backgroundColor: colors.warmTone,
  },
  title: { flexDirection: 'row', alignItems: 'center', flexShrink: 1, marginLeft: size(4), gap: size(2) },
  text: { ...baseStyle.strong, color: colors.brandRed, flexShrink: 1 },
  options: { marginRight: size(6) },
});
