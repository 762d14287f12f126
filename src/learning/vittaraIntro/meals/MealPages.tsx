import { type ReactNode, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { getMessage } from '@/messages/catalogue';
import { TabPages } from '@/platform/controls/TabPages';
import { PagerTabs } from '@/ui/controls/PagerTabs';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';
import { centred } from '../introStyles';
import { meals } from './dietMealCards';

const { baseStyle, colors } = appTheme;

type MealPagesProps = {
  /** Breakfast, lunch and dinner. */
  dishes: ReactNode[];
  color: string;
};

/** A day's meals under their tabs. A drag belongs to a dish's tips, so only a tap turns the page. */
export const MealPages = ({ dishes, color }: MealPagesProps) => {
  const [index, setIndex] = useState(0);
  return (
    <TabPages
      index={index}
      onIndexChange={setIndex}
      swipeEnabled={false}
      pages={meals.map((meal, place) => ({ key: meal, content: dishes[place] }))}
      renderTabBar={({ position, width }) => {
        const tabWidth = width / meals.length;
        return (
          <View style={[styles.bar, { borderColor: color }]}>
            <PagerTabs
              titles={meals.map((meal) => getMessage(`vittara.vittaraTabBar.${meal}`))}
              index={index}
              onChange={setIndex}
              position={position}
              titleStyle={styles.title}
              chosenColor={color}
            />
            <Animated.View
              style={[
                styles.indicator,
                {
                  width: Math.max(tabWidth - size(4), 0),
                  backgroundColor: color,
                  transform: [{ translateX: Animated.multiply(position, tabWidth) }],
                },
              ]}
            />
          </View>
        );
      }}
    />
  );
};

const styles = StyleSheet.create({
  bar: { borderBottomWidth: 1, backgroundColor: colors.primaryLight },
  title: { ...baseStyle.smallTitles, ...centred([16, 24], [20, 28]) },
  indicator: { position: 'absolute', left: size(2), bottom: 0, height: size(1) },
});
