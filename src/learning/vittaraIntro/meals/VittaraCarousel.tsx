import { useState } from 'react';
import { Animated, StyleSheet, Text, View } from 'react-native';
import { getMessage } from '@/messages/catalogue';
import { type TabBarState, TabPages } from '@/platform/controls/TabPages';
import { Button } from '@/ui/buttons/Button';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';
import type { Diet } from '../diets';
import type { Pictures } from '../introPages';
import { centred } from '../introStyles';
import { CarouselDetail, DISH_HEIGHT } from './CarouselDetail';
import { exampleDays, meals } from './dietMealCards';
import type { RecipeData } from './getRecipeContentId';

const { baseStyle, colors } = appTheme;
const { green } = colors.vittaraStepColors;
const BAR_HEIGHT = size(12);
const inputRange = meals.map((_, index) => index);

export const CAROUSEL_HEIGHT = BAR_HEIGHT + DISH_HEIGHT;

type MealTabsProps = TabBarState & { selected: number; onSelect: (index: number) => void };

const MealTabs = ({ position, width, selected, onSelect }: MealTabsProps) => {
  const tabWidth = width / meals.length;
  const along = (outputRange: number[]) =>
    position.interpolate({ inputRange, outputRange, extrapolate: 'clamp' });
  return (
    <View accessibilityRole="tablist" style={styles.bar}>
      {meals.map((meal, index) => {
        const title = getMessage(`vittara.vittaraTabBar.${meal}`);
        return (
          <Button
            key={meal}
            accessibilityRole="tab"
            accessibilityLabel={title}
            accessibilityState={{ selected: index === selected }}
            onPress={() => onSelect(index)}
            style={styles.tab}
          >
            <Text style={styles.label}>{title}</Text>
            {/* The pager can't drive a colour, so a green twin fades in. */}
            <Animated.Text
              aria-hidden
              style={[
                styles.label,
                styles.twin,
                { opacity: along(inputRange.map((page) => Number(page === index))) },
              ]}
            >
              {title}
            </Animated.Text>
          </Button>
        );
      })}
      <Animated.View
        style={[
          styles.indicator,
          {
            width: Math.max(tabWidth - size(4), 0),
            transform: [{ translateX: along(inputRange.map((page) => page * tabWidth)) }],
          },
        ]}
      />
    </View>
  );
};

type VittaraCarouselProps = { content: Pictures; diet: Diet; recipeData: RecipeData[] };

export const VittaraCarousel = ({ content, diet, recipeData }: VittaraCarouselProps) => {
  const [index, setIndex] = useState(0);
  return (
    <TabPages
      index={index}
      onIndexChange={setIndex}
      swipeEnabled={false}
      renderTabBar={(bar) => <MealTabs {...bar} selected={index} onSelect={setIndex} />}
      pages={meals.map((meal) => ({
        key: meal,
        content: <CarouselDetail data={exampleDays[diet][meal]} content={content} recipeData={recipeData} />,
      }))}
    />
  );
};

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    minHeight: BAR_HEIGHT,
    borderBottomWidth: 1,
    borderBottomColor: green,
    backgroundColor: colors.primaryLight,
  },
  tab: { flex: 1, justifyContent: 'center' },
  label: { ...baseStyle.smallTitles, ...centred([16, 24], [20, 28]) },
  twin: { ...StyleSheet.absoluteFill, color: green, backgroundColor: colors.primaryLight },
  indicator: { position: 'absolute', left: size(2), bottom: 0, height: size(1), backgroundColor: green },
});
