import { Animated, StyleSheet, Text, View } from 'react-native';
import type { TabBarState } from '@/platform/controls/TabPages';
import { Button } from '@/ui/buttons/Button';
import { Icon } from '@/ui/icons/Icon';
import { iconNames } from '@/ui/icons/iconNames';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';

const { baseStyle, colors } = appTheme;

type Props = TabBarState & { titles: string[]; index: number; onChange: (index: number) => void };

export const InstructionTabBar = ({ titles, index, onChange, position, width }: Props) => {
  const tabWidth = width / titles.length;
  // A colour can't follow the pager natively, so the red title fades in over the grey one.
  const nearness = (place: number) =>
    position.interpolate({
      inputRange: [place - 1, place, place + 1],
      outputRange: [0, 1, 0],
      extrapolate: 'clamp',
    });
  return (
    <View style={styles.bar}>
      <View accessibilityRole="tablist" style={styles.tabs}>
        {titles.map((title, place) => (
          <Button
            key={title}
            accessibilityRole="tab"
            accessibilityLabel={title}
            accessibilityState={{ selected: place === index }}
            onPress={() => onChange(place)}
            style={styles.tab}
          >
            <Text style={styles.title}>{title}</Text>
            <Animated.Text
              aria-hidden
              style={[styles.title, styles.chosenTitle, { opacity: nearness(place) }]}
            >
              {title}
            </Animated.Text>
          </Button>
        ))}
      </View>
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

const styles = StyleSheet.create({
  bar: { zIndex: 1, marginTop: size(2) },
  tabs: { flexDirection: 'row' },
  tab: { flex: 1, minHeight: size(12), alignItems: 'center', justifyContent: 'center' },
  title: { ...baseStyle.smallTitles, color: colors.darkTone56 },
  chosenTitle: { position: 'absolute', color: colors.brandRed, backgroundColor: colors.primaryLight },
  line: { height: size(1), backgroundColor: colors.lightTone },
  indicator: { height: size(1), alignItems: 'center', backgroundColor: colors.brandRed },
  arrow: { position: 'absolute', top: 0 },
});
