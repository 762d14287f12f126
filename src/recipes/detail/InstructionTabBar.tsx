/*
 * Draws the tabs above the instruction pages, with a coloured indicator that slides along a line
 * beneath them. The titles and the indicator share the same animated position, so they move
 * together with the pages. The line is hidden from screen readers, as it only repeats which tab is
 * chosen.
 */
import { Animated, StyleSheet, View } from 'react-native';
import type { TabBarState } from '@/platform/controls/TabPages';
import { PagerTabs } from '@/ui/controls/PagerTabs';
import { Icon } from '@/ui/icons/Icon';
import { iconNames } from '@/ui/icons/iconNames';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';

const { baseStyle, colors } = appTheme;

type Props = TabBarState & { titles: string[]; index: number; onChange: (index: number) => void };

export const InstructionTabBar = ({ titles, index, onChange, position, width }: Props) => {
  // The position counts in tabs, so it is multiplied by this width: 360 over two titles gives 180,
  // and halfway between them the indicator stands at 90. The titles must not be empty, or this
  // divides by zero.
  const tabWidth = width / titles.length;
  return (
    <View style={styles.bar}>
      <PagerTabs
        {...{ titles, index, onChange, position }}
        titleStyle={styles.title}
        chosenColor={colors.brandRed}
      />
      <View aria-hidden style={styles.line}>
        <Animated.View
          style={[
            styles.indicator,
            { width: tabWidth, transform: [{ translateX: Animated.multiply(position, tabWidth) }] },
          ]}
        >
          <Icon name={iconNames.BLOCK_ARROW} size={size(3)} color={colors.brandRed} style={styles.arrow} />
        </Animated.View>
      </View>
    </View>
  );
};

/**
 * The arrow is placed absolutely and is taller than the line, so it hangs below the bar; zIndex
 * keeps it drawn over the pages that follow.
 */
const styles = StyleSheet.create({
  bar: { zIndex: 1, marginTop: size(2) },
  title: { ...baseStyle.smallTitles, color: colors.darkTone56 },
  line: { height: size(1), backgroundColor: colors.lightTone },
  indicator: { height: size(1), alignItems: 'center', backgroundColor: colors.brandRed },
  arrow: { position: 'absolute', top: 0 },
});
