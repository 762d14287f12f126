import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { VittaraCategory } from '@/common/diary/records';
import { BlockContent } from '@/common/tiles/blocks/BlockContent';
import { getMessage } from '@/messages/catalogue';
import { PageHeader } from '@/ui/header/PageHeader';
import { PageHeaderButtonType, PageHeaderType } from '@/ui/header/pageHeaderTypes';
import { IconButton } from '@/ui/icons/IconButton';
import { iconNames } from '@/ui/icons/iconNames';
import { Loaded } from '@/ui/loading/Loaded';
import type { Load } from '@/ui/loading/useLoad';
import { testIds } from '@/ui/testIds';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';
import type { GuideChoice } from '../foodGroups';

const { baseStyle, colors, metrics } = appTheme;

const guides = [
  {
    icon: iconNames.ZEROFOODS,
    label: 'foodGuides.zerofood',
    choice: { foodGroup: VittaraCategory.ZEROFOOD },
    testID: testIds.FOOD_GUIDES_CATEGORY_BUTTON_1,
  },
  {
    icon: iconNames.BONAVITS_ALL,
    label: 'foodGuides.bonavits',
    choice: { mergeBonavits: true },
    testID: undefined,
  },
  {
    icon: iconNames.ZETS_LRG,
    label: 'foodGuides.zets',
    choice: { foodGroup: VittaraCategory.ZETS },
    testID: undefined,
  },
] as const;

type FoodGuidesIntroProps = {
  pageData?: { content?: unknown[] } | null;
  load: Load;
  openCategoryOverview: (choice: GuideChoice) => void;
  onBack: () => void;
};

export const FoodGuidesIntro = ({ pageData, load, openCategoryOverview, onBack }: FoodGuidesIntroProps) => (
  <View style={baseStyle.pageContainer}>
    <PageHeader
      type={PageHeaderType.TAB_PAGE}
      text={getMessage('foodGuides.introHeader')}
      leftButtonType={PageHeaderButtonType.BACK}
      onLeftButtonPress={onBack}
    />
    <ScrollView contentContainerStyle={styles.content}>
      <View style={styles.buttons}>
        {guides.map(({ icon, label, choice, testID }) => (
          <IconButton
            key={label}
            icon={icon}
            iconSize={size(6)}
            iconColor={colors.primaryDark}
            hitSlop={0}
            accessibilityLabel={getMessage(label)}
            testID={testID}
            onPress={() => openCategoryOverview(choice)}
            contentContainerStyle={styles.button}
          >
            <Text style={styles.label}>{getMessage(label)}</Text>
          </IconButton>
        ))}
      </View>
      {pageData ? <BlockContent blockContent={pageData.content} /> : <Loaded load={load} />}
    </ScrollView>
  </View>
);

const styles = StyleSheet.create({
  content: { paddingBottom: size(30) },
  buttons: { gap: size(2), paddingVertical: size(5), paddingHorizontal: size(4) },
  button: {
    minHeight: size(12),
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: metrics.borderRadius,
    borderColor: colors.brandRed,
  },
  label: { ...baseStyle.smallButton, marginHorizontal: size(2), color: colors.brandRed },
});
