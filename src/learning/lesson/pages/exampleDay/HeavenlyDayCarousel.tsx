import { useState } from 'react';
import { Animated, StyleSheet, Text, View } from 'react-native';
import { getMessage } from '@/messages/catalogue';
import { type TabBarState, TabPages } from '@/platform/controls/TabPages';
import { Button } from '@/ui/buttons/Button';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';
import type { Diet } from '../../../vittaraIntro/diets';
import type { RecipeData } from '../../../vittaraIntro/meals/getRecipeContentId';
import type { LearningPage } from '../../records';
import { HeavenlyDayCarouselDetail } from './HeavenlyDayCarouselDetail';
import { mealsOfDay } from './heavenlyDayMeals';

const { baseStyle, colors, metrics } = appTheme;

const tabs = ['breakfast', 'lunch', 'dinner'] as const;

const MealTabBar = ({
  position,
  width,
  index,
  select,
}: TabBarState & { index: number; select: (index: number) => void }) => {
  const tabWidth = width / tabs.length;
  const last = tabs.length - 1;
  const translateX = position.interpolate({
    inputRange: [0, last],
    outputRange: [0, last * tabWidth],
    extrapolate: 'clamp',
  });
  return (
    <View>
      <View role="tablist" style={styles.bar}>
        {tabs.map((tab, place) => {
          const title = getMessage(`vittara.vittaraTabBar.${tab}`);
          // The pager's position can't drive a colour: a green label fades in over the dark one.
          const opacity = position.interpolate({
            inputRange: [place - 1, place, place + 1],
            outputRange: [0, 1, 0],
            extrapolate: 'clamp',
          });
          return (
            <Button
              key={tab}
              accessibilityRole="tab"
              accessibilityLabel={title}
              accessibilityState={{ selected: place === index }}
              onPress={() => select(place)}
              style={styles.tab}
            >
              <Text style={styles.label}>{title}</Text>
              <Animated.Text aria-hidden style={[styles.label, styles.selected, { opacity }]}>
                {title}
              </Animated.Text>
            </Button>
          );
        })}
      </View>
      <Animated.View
        style={[styles.mark, { width: Math.max(0, tabWidth - size(6)), transform: [{ translateX }] }]}
      />
    </View>
  );
};

type Props = { diet: Diet; recipeData: RecipeData[]; pageData: LearningPage };

export const HeavenlyDayCarousel = ({ diet, recipeData, pageData }: Props) => {
  const [index, setIndex] = useState(0);
  return (
    <TabPages
      index={index}
      onIndexChange={setIndex}
      swipeEnabled={false}
      renderTabBar={(bar) => <MealTabBar {...bar} index={index} select={setIndex} />}
      pages={mealsOfDay(diet, pageData).map(({ meal, image }) => ({
        key: meal.slug,
        content: <HeavenlyDayCarouselDetail data={meal} image={image} recipeData={recipeData} />,
      }))}
    />
  );
};

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', borderBottomWidth: 1, borderColor: colors.green500 },
  tab: { flex: 1, paddingVertical: size(3) },
  label: {
    ...baseStyle.smallTitles,
    fontSize: size(metrics.isCompactDevice ? 4 : 5),
    color: colors.primaryDark80,
    textAlign: 'center',
  },
  selected: { ...StyleSheet.absoluteFill, color: colors.green500, backgroundColor: colors.primaryLight },
  mark: { position: 'absolute', left: size(3), bottom: 0, height: size(1), backgroundColor: colors.green500 },
});
