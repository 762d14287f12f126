/*
 * Shows a recipe's ingredients and method on two pages under a tab bar. Plain lists of strings are
 * joined into HTML for the rich text, and each page wraps its text the same way. The index lives
 * here, so swiping the pages and pressing a tab change the same state.
 */
import { type ReactNode, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import type { Recipe } from '@/common/search/records';
import { getMessage } from '@/messages/catalogue';
import { TabPages } from '@/platform/controls/TabPages';
import { RichText } from '@/ui/richText/RichText';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';
import { FoodRangeBanner } from './FoodRangeBanner';
import { InstructionTabBar } from './InstructionTabBar';

/**
 * Lines "a" and "b" become "a<br><br>b", which leaves an empty line between them; missing lines
 * give an empty text.
 */
const Ingredients = ({ lines = [] }: { lines?: string[] }) => <RichText text={lines.join('<br><br>')} />;

/**
 * Steps "a" and "b" become "<ol><li>a<br></li><li>b</li></ol>", with the break between steps but
 * not after the last. An empty list would still give one empty item, so the caller checks the
 * length first.
 */
const numbered = (steps: string[]) => `<ol><li>${steps.join('<br></li><li>')}</li></ol>`;

type Props = Pick<Recipe, 'ingredients' | 'method' | 'subSections' | 'isFoodRange'>;

export const Instructions = ({ ingredients, method = [], subSections = [], isFoodRange }: Props) => {
  const [index, setIndex] = useState(0);
  // The banner belongs to the page and not to the tabs, so a food range recipe shows it under both
  // texts, even when the method is empty.
  const page = (key: string, text: ReactNode) => ({
    key,
    content: (
      <>
        <View style={styles.text}>{text}</View>
        {isFoodRange && <FoodRangeBanner />}
      </>
    ),
  });
  // The recipe's own ingredients come first, then each sub-section under its heading. The title
  // serves as the key, so two sub-sections of a recipe must not share one.
  const groups = (
    <>
      <Ingredients lines={ingredients} />
      {subSections.map(({ title, ingredients: lines }) => (
        <View key={title} style={styles.group}>
          <Text accessibilityRole="header" style={styles.heading}>
            {title}
          </Text>
          <Ingredients lines={lines} />
        </View>
      ))}
    </>
  );
  const titles = [getMessage('recipeDetail.ingredients'), getMessage('recipeDetail.method')];

  return (
    <TabPages
      index={index}
      onIndexChange={setIndex}
      pages={[
        page('first', groups),
        page('second', method.length > 0 && <RichText text={numbered(method)} />),
      ]}
      renderTabBar={(bar) => <InstructionTabBar {...bar} titles={titles} index={index} onChange={setIndex} />}
    />
  );
};

const styles = StyleSheet.create({
  text: { paddingVertical: size(5), gap: size(6) },
  heading: { ...appTheme.baseStyle.primaryOriginalBold, marginHorizontal: size(4) },
  group: { gap: size(3) },
});
