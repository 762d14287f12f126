/*
 * Draws the row of tabs under the screens. It holds no selection of its own: the parent passes
 * selectedIndex and hears of a press through onSelect. The view inside each button is also put
 * into a shared collection under its index, where code outside the bar can find it.
 */
import { Pressable, StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useTabButtonViews } from '@/navigation/tabButtonViews';
import type { TabBarProps } from '@/navigation/types';
import { isDrawBehindTabsEnabled } from '@/platform/system/platformFlags';
import { Icon } from '@/ui/icons/Icon';
import type { IconName } from '@/ui/icons/iconNames';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';

const { colors, fonts } = appTheme;

/** On anything narrower the longest name doesn't fit into a fifth of the bar. */
const EQUAL_TABS_WIDTH = 420;

export const TabBar = ({ tabs, selectedIndex, onSelect }: TabBarProps) => {
  const { bottom } = useSafeAreaInsets();
  const { width, fontScale } = useWindowDimensions();
  // Filled by the ref below. That callback is new at each render, so React calls it with null and
  // then with the view again, and an entry can be null after its tab is gone. collapsable={false}
  // stops Android from flattening the view away, which would leave nothing native to refer to.
  const views = useTabButtonViews();
  // Larger type counts as a narrower window: 430 wide at scale 1 stays 430 and gets equal tabs,
  // but at scale 1.2 it counts as about 358 and is tight, as is 390 at scale 1.
  const isTight = width / fontScale < EQUAL_TABS_WIDTH;
  return (
    <View accessibilityRole="tablist" style={[styles.bar, { paddingBottom: bottom }]}>
      {tabs.map(({ text, icon, testID }, index) => {
        const isSelected = index === selectedIndex;
        // Decided here once, so that icon and name can't differ in colour.
        const color = isSelected ? colors.brandRed : colors.primaryDark;
        return (
          <Pressable
            key={testID}
            testID={testID}
            accessibilityRole="tab"
            accessibilityLabel={text}
            aria-selected={isSelected}
            onPress={() => onSelect(index)}
            style={({ pressed }) => [styles.tab, isTight && styles.tightTab, pressed && styles.pressed]}
          >
            <View ref={(view) => void views.set(index, view)} collapsable={false} style={styles.face}>
              <Icon name={icon as IconName} size={size(6)} color={color} />
              <Text numberOfLines={1} maxFontSizeMultiplier={1.2} style={[styles.text, { color }]}>
                {text}
              </Text>
            </View>
          </Pressable>
        );
      })}
    </View>
  );
};

/**
 * flex: 1 starts each tab at width zero, which makes them equal. The 'auto' basis of tightTab
 * overrides that, so tabs start at the width of their content and share what is left. The names
 * grow with the phone's type size up to 1.2 times, from 11 to 13.2 at most.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: colors.lightTone,
    backgroundColor: isDrawBehindTabsEnabled ? 'rgba(255, 255, 255, 0.92)' : colors.white,
  },
  tab: { flex: 1, minHeight: size(14), alignItems: 'center', justifyContent: 'center' },
  face: { maxWidth: '100%', alignItems: 'center', gap: 2 },
  // Each as wide as its name needs.
  tightTab: { flexBasis: 'auto' },
  pressed: { opacity: 0.6 },
  text: { fontFamily: fonts.SANS_SERIF_MEDIUM, fontSize: 11, lineHeight: 14 },
});
