/*
 * Puts together the recipe page: a header with a back button, then either the recipe or something
 * in its place. Once a recipe is there, its parts are stacked in a scroll view, with the bar for
 * liking, bookmarking and planning kept below it. A recipe that carries diabetes nutrition details
 * also marks its picture and button, and the button opens those details in a modal.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { AddToPlannerButton } from '@/common/interactions/AddToPlannerButton';
import { handleAddPlanner } from '@/common/interactions/barMoves';
import { BookmarkButton, InteractionBar, LikeButton } from '@/common/interactions/InteractionBar';
import { RelatedEntityKind } from '@/common/interactions/interactionKinds';
import type { Recipe } from '@/common/search/records';
import { getMessage } from '@/messages/catalogue';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { PageHeaderContainer } from '@/ui/header/PageHeaderContainer';
import { PageHeaderButtonType, PageHeaderType } from '@/ui/header/pageHeaderTypes';
import { LoadFailure } from '@/ui/loading/LoadFailure';
import type { Load } from '@/ui/loading/useLoad';
import { RichText } from '@/ui/richText/RichText';
import { testIds } from '@/ui/testIds';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';
import { Instructions } from './Instructions';
import { NotableDetails } from './NotableDetails';
import { DiabetesNutritionalInformationButton } from './nutrition/DiabetesNutritionalInformationButton';
import { DiabetesNutritionalInformationModal } from './nutrition/DiabetesNutritionalInformationModal';
import { RecipeMedia } from './RecipeMedia';
import { RecipeSkeleton } from './RecipeSkeleton';

const { baseStyle } = appTheme;

/**
 * The recipe comes apart from the load, so one that is already at hand can be shown whatever the
 * load's status is; the status matters only while there is none.
 */
type RecipesDetailProps = {
  recipe?: Recipe;
  load: Pick<Load, 'status' | 'retry'>;
  disableButton?: boolean;
  onLeave: () => void;
};

/**
 * Kept apart from the page so that its state and its parts exist only when there is a recipe,
 * which none of them has to check for again.
 */
const RecipeBody = ({ recipe, disableButton }: { recipe: Recipe; disableButton?: boolean }) => {
  const { goToPage } = useLocaleAndNavigation();
  // The button within the scroll view sets this and the modal outside it reads it, so it has to
  // live in their common parent. Closing goes through the same state, as the modal doesn't change
  // it by itself.
  const [showModal, setShowModal] = useState(false);
  const { title, description, subdescription, diabetesNutritionalInformation: nutrition = [] } = recipe;
  // There is no flag for this on the recipe: having at least one nutrition entry is what counts.
  // The empty default above makes a recipe without the list read as false instead of throwing.
  const isGlycaraRecipe = nutrition.length > 0;
  // Shared by the like and bookmark buttons, so both always act on the same recipe under the same
  // kind.
  const subject = { article: recipe, type: RelatedEntityKind.RECIPE };
  return (
    <>
      <ScrollView contentContainerStyle={styles.body}>
        <RecipeMedia recipe={recipe} isGlycaraRecipe={isGlycaraRecipe} />
        <View style={styles.introduction}>
          {!!title && (
            <Text accessibilityRole="header" style={baseStyle.strong}>
              {title}
            </Text>
          )}
          {!!description && <Text style={baseStyle.primaryOriginal}>{description}</Text>}
        </View>
        <NotableDetails {...recipe} />
        <DiabetesNutritionalInformationButton
          isGlycaraRecipe={isGlycaraRecipe}
          onPress={() => setShowModal(true)}
        />
        {!!subdescription && (
          <RichText text={subdescription} addLineBreaks={false} containerStyle={styles.aside} />
        )}
        <Instructions {...recipe} />
      </ScrollView>
      <InteractionBar>
        <LikeButton {...subject} testID={testIds.LIKE_INTERACTION} />
        <BookmarkButton {...subject} testID={testIds.BOOKMARK_INTERACTION} />
        <AddToPlannerButton
          flexGrow
          disableButton={disableButton}
          onPress={() => handleAddPlanner(recipe, goToPage)}
        />
      </InteractionBar>
      <DiabetesNutritionalInformationModal
        isGlycaraRecipe={isGlycaraRecipe}
        diabetesNutritionalInformation={nutrition}
        showModal={showModal}
        onCloseModalPressed={() => setShowModal(false)}
      />
    </>
  );
};

/**
 * The header stays outside the choice, so the user can leave while the recipe is loading or can't
 * be loaded.
 */
export const RecipesDetail = ({ recipe, load, disableButton, onLeave }: RecipesDetailProps) => {
  // Offline offers a retry; every other status, a failed one included, gets the skeleton. Making
  // the element here costs little, as it is rendered only if the recipe is missing.
  const standIn =
    load.status === 'offline' ? <LoadFailure isOffline onRetry={load.retry} /> : <RecipeSkeleton />;
  return (
    <View style={baseStyle.pageContainer}>
      <PageHeaderContainer
        type={PageHeaderType.SUB_PAGE}
        text={getMessage('appNavigationLinks.recipes')}
        leftButtonType={PageHeaderButtonType.BACK}
        onLeftButtonPress={onLeave}
      />
      {recipe ? <RecipeBody recipe={recipe} disableButton={disableButton} /> : standIn}
    </View>
  );
};

/**
 * The space at the foot belongs to the scrolled content, so it appears after the last instruction
 * and not as a gap above the bar.
 */
const styles = StyleSheet.create({
  body: { paddingBottom: size(6) },
  introduction: { padding: size(4), gap: size(2) },
  aside: { paddingTop: size(4) },
});
