import { Animated, type StyleProp, StyleSheet, Text, type TextStyle, View } from 'react-native';
import type { TabBarState } from '@/platform/controls/TabPages';
import { Button } from '../buttons/Button';
import { appTheme } from '../theme/appTheme';
import { size } from '../theme/size';

export const PAGER_TABS_HEIGHT = size(12);
/** The tabs share the width evenly, and a word must fit its share. */
const LARGEST_TITLE = 1.2;

type PagerTabsProps = Pick<TabBarState, 'position'> & {
  titles: string[];
  index: number;
  onChange: (index: number) => void;
  titleStyle: StyleProp<TextStyle>;
  chosenColor: string;
};

/** The titles over a pager. A colour can't follow it natively, so the chosen title fades in over the plain one. */
export const PagerTabs = ({ titles, index, onChange, position, titleStyle, chosenColor }: PagerTabsProps) => (
  <View accessibilityRole="tablist" style={styles.tabs}>
    {titles.map((title, place) => {
      const opacity = position.interpolate({
        inputRange: [place - 1, place, place + 1],
        outputRange: [0, 1, 0],
        extrapolate: 'clamp',
      });
      return (
        <Button
          key={title}
          accessibilityRole="tab"
          accessibilityLabel={title}
          accessibilityState={{ selected: place === index }}
          onPress={() => onChange(place)}
          style={styles.tab}
        >
          <Text maxFontSizeMultiplier={LARGEST_TITLE} style={titleStyle}>
            {title}
          </Text>
          <Animated.Text
            aria-hidden
            maxFontSizeMultiplier={LARGEST_TITLE}
            style={[titleStyle, styles.chosen, { color: chosenColor, opacity }]}
          >
            {title}
          </Animated.Text>
        </Button>
      );
    })}
  </View>
);

const styles = StyleSheet.create({
  tabs: { flexDirection: 'row' },
  tab: { flex: 1, minHeight: PAGER_TABS_HEIGHT, alignItems: 'center', justifyContent: 'center' },
  chosen: { position: 'absolute', backgroundColor: appTheme.colors.primaryLight },
});
