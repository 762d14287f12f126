/*
 * Draws a strip of tabs with one marked as selected. The parent owns the selection: a press
 * reports the tab's index through `onChangeTab`, and the mark moves when `selectedTab` comes back
 * changed.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { appTheme } from '../theme/appTheme';
import { size } from '../theme/size';

const { baseStyle, colors } = appTheme;

type TabSelectorProps = {
  /**
   * Each name is also the React key, so names must differ within one strip.
   */
  tabNames: readonly { name: string; testID?: string }[];
  /** A place among the names. */
  selectedTab: number;
  /**
   * Called for a press on the tab that is already selected, too.
   */
  onChangeTab: (index: number) => void;
};

export const TabSelector = ({ tabNames, selectedTab, onChangeTab }: TabSelectorProps) => (
  <View accessibilityRole="tablist" style={styles.strip}>
    {tabNames.map(({ name, testID }, index) => {
      // An index outside the list selects no tab.
      const isSelected = index === selectedTab;
      return (
        <Pressable
          key={name}
          accessibilityRole="tab"
          aria-selected={isSelected}
          testID={testID}
          onPress={() => onChangeTab(index)}
          style={({ pressed }) => [styles.tab, isSelected && styles.selectedTab, pressed && styles.pressed]}
        >
          {/* Larger, three names don't fit on a small phone. */}
          <Text maxFontSizeMultiplier={1.2} style={[styles.name, isSelected && styles.selectedName]}>
            {name}
          </Text>
        </Pressable>
      );
    })}
  </View>
);

/**
 * Each tab has a bottom border 3 high, transparent until selected, so selecting one doesn't shift
 * the layout. The margin of -1 lets that border overlap the strip's own line, which is 1 high.
 */
const styles = StyleSheet.create({
  strip: { flexDirection: 'row', borderBottomWidth: 1, borderBottomColor: colors.lightTone },
  tab: {
    flexGrow: 1,
    minHeight: size(12),
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: size(2),
    marginBottom: -1,
    borderBottomWidth: 3,
    borderBottomColor: colors.transparent,
  },
  selectedTab: { borderBottomColor: colors.brandRed },
  pressed: { opacity: 0.5 },
  name: { ...baseStyle.formal, color: colors.darkTone56, textAlign: 'center' },
  selectedName: { color: colors.primaryDark },
});
