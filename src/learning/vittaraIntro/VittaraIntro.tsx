/*
 * Lays out the whole plan introduction as one scrolling page: the header, three steps each
 * followed by its own section, the day's meals and the closing buttons. It fetches nothing and
 * keeps no state, so its data and its button handlers come in as props. Two flags shape it:
 * isOnlineMember picks the texts, and isStartScreen removes the ways out to other parts of the
 * app. Only the meals wait for loading, so the rest can be read at once.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import HeavenlyFoodDay from '@/illustrations/plan-introduction/HeavenlyFoodDay';
import SimpleSteps from '@/illustrations/plan-introduction/SimpleSteps';
import Step1 from '@/illustrations/plan-introduction/Step1';
import Step2 from '@/illustrations/plan-introduction/Step2';
import Step3 from '@/illustrations/plan-introduction/Step3';
import { getMessage } from '@/messages/catalogue';
import { FloatingBackButton } from '@/ui/buttons/FloatingBackButton';
import { TextButton } from '@/ui/buttons/TextButton';
import { LocaleText } from '@/ui/controls/LocaleText';
import { Loaded } from '@/ui/loading/Loaded';
import type { Load } from '@/ui/loading/useLoad';
import { testIds } from '@/ui/testIds';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';
import { Drawing } from '../lesson/parts/Drawing';
import { VittaraZetsContainer } from './circles/VittaraZets';
import type { Diet } from './diets';
import type { Pictures } from './introPages';
import { introStyles } from './introStyles';
import type { RecipeData } from './meals/getRecipeContentId';
import { CAROUSEL_HEIGHT, VittaraCarousel } from './meals/VittaraCarousel';
import { BonavitSections, PacefoodPanel, ZerofoodSection } from './planSections';
import { VittaraHeader } from './VittaraHeader';
import { introVideoIds, VittaraStep } from './VittaraStep';

const { baseStyle, colors } = appTheme;
/**
 * Each step's play button has its own colour: green for the first, red for the second and purple
 * for the third.
 */
const { lightGreen, red, medPurple } = colors.vittaraStepColors;
/**
 * Group members read this same text twice, under the simple steps and again at the end, where
 * online members get two different ones.
 */
const GROUP_TEXT = 'vittara.vittaraSimpleSteps.groupDescription';

/**
 * The recipes come as a Load and not as a plain list, so that Loaded can show a placeholder until
 * they arrive. The pictures are split in two: the circle pictures go to the sections of all three
 * steps, the dish pictures to the carousel alone.
 */
type VittaraIntroProps = {
  firstName: string;
  isOnlineMember: boolean;
  isStartScreen: boolean;
  diet: Diet;
  circlePictures: Pictures;
  dishPictures: Pictures;
  recipes: Load<RecipeData[]>;
  isAwardPending: boolean;
  onBack: () => void;
  goToBookmarks: () => void;
  startYourJourney: () => void;
};

/**
 * The bookmarks button needs both flags to agree: an online member who came here in the normal way
 * sees it, but the same member on the start screen doesn't, and a group member doesn't on either.
 * The back button depends on isStartScreen alone. The button that continues the journey is there
 * for everyone, and is disabled while isAwardPending so that a second press can't start the award
 * again.
 */
export const VittaraIntro = ({
  firstName,
  isOnlineMember,
  isStartScreen,
  diet,
  circlePictures,
  dishPictures,
  recipes,
  isAwardPending,
  onBack,
  goToBookmarks,
  startYourJourney,
}: VittaraIntroProps) => {
  // The top inset pads the outer view, which keeps the scrolling content below the status bar. The
  // bottom inset pads the content instead, so the page can use the full height and its last button
  // can still be scrolled clear of the edge. The back button lies outside the ScrollView, so it
  // stays put while the page moves, and its own offset includes the top inset.
  const insets = useSafeAreaInsets();
  return (
    <View style={[baseStyle.pageContainer, { paddingTop: insets.top }]}>
      <ScrollView testID={testIds.VT_SCROLL_VIEW} contentContainerStyle={{ paddingBottom: insets.bottom }}>
        <VittaraHeader firstName={firstName} />
        <View style={introStyles.panel}>
          <SimpleSteps />
          <LocaleText
            id={isOnlineMember ? 'vittara.vittaraSimpleSteps.description' : GROUP_TEXT}
            style={introStyles.description}
          />
        </View>
        <VittaraStep
          step={1}
          stepComponent={<Step1 />}
          description2Style={introStyles.serif}
          playColour={lightGreen}
          videoId={introVideoIds.ZEROFOOD}
          isStartScreen={isStartScreen}
        />
        <ZerofoodSection content={circlePictures} />
        <PacefoodPanel />
        <VittaraStep
          step={2}
          stepComponent={<Step2 />}
          description2Style={introStyles.red}
          playColour={red}
          videoId={introVideoIds.BONAVITS}
          isStartScreen={isStartScreen}
        />
        <BonavitSections content={circlePictures} />
        <VittaraStep
          step={3}
          stepComponent={<Step3 />}
          description2Style={introStyles.purple}
          description3="vittara.vittaraStep3.description3"
          playColour={medPurple}
          videoId={introVideoIds.ZETS}
          isStartScreen={isStartScreen}
        />
        <VittaraZetsContainer firstName={firstName} content={circlePictures} />
        <Drawing label="vittara.vittaraSection.heavenlyFoodDay" style={styles.heavenly}>
          <HeavenlyFoodDay />
        </Drawing>
        <Loaded load={recipes} skeleton={<View style={styles.mealsPlace} />}>
          {(recipeData) => <VittaraCarousel content={dishPictures} diet={diet} recipeData={recipeData} />}
        </Loaded>
        <View style={styles.ending}>
          <LocaleText id="vittara.bookmarksLink.content1" style={introStyles.description} />
          <LocaleText
            id={isOnlineMember ? 'vittara.bookmarksLink.content2' : GROUP_TEXT}
            style={introStyles.description}
          />
          {isOnlineMember && !isStartScreen && (
            <TextButton
              type="primary"
              text={getMessage('vittara.bookmarksLink.buttonTitle')}
              useReachable
              onPress={goToBookmarks}
              backgroundStyle={styles.outlined}
              textStyle={styles.dark}
            />
          )}
          <TextButton
            type="primary"
            text={getMessage('vittara.awardCTA.continue')}
            useReachable
            disabled={isAwardPending}
            onPress={startYourJourney}
            testID={testIds.VT_START_JOURNEY_BUTTON}
          />
        </View>
      </ScrollView>
      {!isStartScreen && (
        <FloatingBackButton onLeftButtonPress={onBack} style={{ top: insets.top + size(3) }} />
      )}
    </View>
  );
};

/**
 * The placeholder for the meals borrows the carousel's exported height, so that the closing
 * section below doesn't jump when the recipes arrive. If the carousel's height changes, it should
 * change through that constant. The outlined and dark styles go together: they give the bookmarks
 * button dark text on a light ground, which sets it apart from the main button beneath it,
 * although both have the primary type.
 */
const styles = StyleSheet.create({
  heavenly: { marginVertical: size(12) },
  mealsPlace: { height: CAROUSEL_HEIGHT, backgroundColor: colors.warmTone },
  ending: { gap: size(5), paddingVertical: size(10), paddingHorizontal: size(4) },
  outlined: { borderWidth: 1, borderColor: colors.primaryDark, backgroundColor: colors.primaryLight },
  dark: { color: colors.primaryDark },
});
