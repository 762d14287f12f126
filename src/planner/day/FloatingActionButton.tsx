import { useEffect, useRef } from 'react';
import { StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { AppRecordingScreenNames } from '@/analytics/recordingScreenNames';
import { PlannerAreaTypes } from '@/common/diary/records';
import { screenIds } from '@/config/screenIds';
import type { PlainMessageKey } from '@/messages/catalogue';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import type { PlainId } from '@/navigation/screens';
import { useBackKey } from '@/navigation/useBackKey';
import { moveScreenReaderFocus } from '@/platform/accessibility/screenReaderFocus';
import { useScreenReaderEnabled } from '@/platform/accessibility/useScreenReaderEnabled';
import { isDrawBehindTabsEnabled } from '@/platform/system/platformFlags';
import { Button } from '@/ui/buttons/Button';
import { Icon } from '@/ui/icons/Icon';
import { type IconName, iconNames } from '@/ui/icons/iconNames';
import { AnimatedEntryView } from '@/ui/lists/AnimatedEntryView';
import { testIds } from '@/ui/testIds';
import { appTheme } from '@/ui/theme/appTheme';
import { circle } from '@/ui/theme/circle';
import { size } from '@/ui/theme/size';

const { baseStyle, colors, metrics } = appTheme;

const percent = (share: number) => `${share}%` as const;
const side = percent(metrics.isCompactDevice ? 22 : 27);
const [behindTabs, low, high, column] = isDrawBehindTabsEnabled
  ? [true, metrics.isCompactDevice ? 12 : 14, 20, [44, 32, 20]]
  : [false, metrics.isCompactDevice ? 5 : 7, 15, [34, 22, 10]];

type Entry = {
  name: 'food' | 'activity' | 'recipe';
  icon: IconName;
  spoken: PlainMessageKey;
  breadcrumb: string;
  testID: string;
  screen: PlainId;
  passProps?: Record<string, unknown>;
  /** Around the main button. */
  arc: ViewStyle;
};

const entries: Entry[] = [
  {
    name: 'food',
    icon: iconNames.SCAN,
    spoken: 'floatingActionButton.addFood',
    breadcrumb: 'Food search',
    testID: testIds.FOOD_BUTTON,
    screen: screenIds.FOOD_SEARCH,
    arc: { left: side, bottom: percent(low) },
  },
  {
    name: 'activity',
    icon: iconNames.ACTIVITY,
    spoken: 'floatingActionButton.addActivity',
    breadcrumb: 'Activity',
    testID: testIds.ACTIVITY_BUTTON,
    screen: screenIds.ACTIVITY_SEARCH,
    arc: { alignSelf: 'center', bottom: percent(high) },
  },
  {
    name: 'recipe',
    icon: iconNames.MENU_RECIPES,
    spoken: 'floatingActionButton.addRecipes',
    breadcrumb: 'Recipe',
    testID: testIds.RECIPE_BUTTON,
    screen: screenIds.RECIPES_FROM_PLANNER,
    passProps: {
      plannerAreaType: PlannerAreaTypes.SUMMARY,
      recordingScreenName: AppRecordingScreenNames.RECIPE_SEARCH_PLANNER,
    },
    arc: { right: side, bottom: percent(low) },
  },
];

type FloatingActionButtonProps = {
  visible: boolean;
  onChange: (isOpen: boolean) => void;
  /** What is added from here goes to no meal in particular. */
  clearActiveMealCategory: () => void;
};

/** The round button that opens the ways to add something to the day. */
export const FloatingActionButton = ({
  visible,
  onChange,
  clearActiveMealCategory,
}: FloatingActionButtonProps) => {
  const { getMessage, goToPage } = useLocaleAndNavigation();
  const isReaderOn = useScreenReaderEnabled();
  const foodEntry = useRef<View>(null);
  const mainButton = useRef<View>(null);
  useEffect(() => {
    if (visible) moveScreenReaderFocus(foodEntry.current);
  }, [visible]);

  const pressMain = () => {
    onChange(!visible);
    clearActiveMealCategory();
  };
  useBackKey(visible, () => {
    pressMain();
    moveScreenReaderFocus(mainButton.current);
  });
  const pressEntry = ({ screen, passProps }: Entry) => {
    onChange(false);
    goToPage(screen, { passProps });
  };

  return (
    <View style={styles.layer}>
      {visible &&
        entries.map((entry, index) => (
          <AnimatedEntryView
            key={entry.name}
            doAnimation
            style={[
              styles.entry,
              isReaderOn ? { alignSelf: 'center', bottom: percent(column[index] ?? 0) } : entry.arc,
            ]}
          >
            <Button
              elementRef={entry.name === 'food' ? foodEntry : undefined}
              accessibilityLabel={getMessage(entry.spoken)}
              breadcrumbMessage={entry.breadcrumb}
              testID={entry.testID}
              hitSlop={12}
              onPress={() => pressEntry(entry)}
            >
              <View style={styles.disc}>
                <Icon name={entry.icon} size={metrics.iconSize} color={colors.primaryLight} />
              </View>
              <View style={styles.captionPlace}>
                <Text numberOfLines={1} maxFontSizeMultiplier={1.25} style={styles.caption}>
                  {getMessage(`floatingActionButton.${entry.name}`)}
                </Text>
              </View>
            </Button>
          </AnimatedEntryView>
        ))}
      <View style={styles.main}>
        <Button
          elementRef={mainButton}
          accessibilityLabel={getMessage(
            visible ? 'floatingActionButton.closeMenu' : 'floatingActionButton.addToPlanner',
          )}
          accessibilityHint={getMessage('floatingActionButton.plannerMenu')}
          breadcrumbMessage={visible ? iconNames.CROSS : iconNames.PLUS}
          testID={testIds.FLOATING_BUTTON}
          hitSlop={visible ? 4 : 0}
          isRepeatable
          onPress={pressMain}
          backgroundStyle={visible ? styles.close : styles.open}
        >
          <Icon name={visible ? iconNames.CROSS : iconNames.PLUS} size={16} color={colors.primaryLight} />
        </Button>
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, pointerEvents: 'box-none' },
  entry: { position: 'absolute' },
  disc: { ...circle(size(16)), backgroundColor: colors.brandRed },
  // Below the disc without moving it, and wider than it.
  captionPlace: {
    position: 'absolute',
    top: size(16),
    left: -size(4),
    right: -size(4),
    alignItems: 'center',
  },
  caption: { ...baseStyle.formalLight, color: colors.primaryLight },
  main: { position: 'absolute', alignSelf: 'center', bottom: behindTabs ? size(24) : size(4) },
  open: { ...circle(size(12)), backgroundColor: colors.brandRed, boxShadow: `0px 3px 8px ${colors.shadow}` },
  close: circle(size(10)),
});
