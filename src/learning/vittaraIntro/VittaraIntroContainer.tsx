import { useState } from 'react';
import { userAccountSelector } from '@/auth/account/accountSelectors';
import { accountStateTypeStrings, groupOrOnlineSelector } from '@/auth/account/accountState';
import { hasVittaraAwardSelector } from '@/auth/profile/profileSelectors';
import { getAwards, postAward } from '@/common/awards/awardActions';
import { AwardMap } from '@/common/awards/awardCatalogue';
import { getStaticContent } from '@/common/search/staticContentActions';
import { screenIds } from '@/config/screenIds';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { uniqueIdFor } from '@/navigation/uniqueMoves';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { useLoad } from '@/ui/loading/useLoad';
import { useWrite } from '@/ui/loading/useWrite';
import { dietTypeSelector, recipeSlugsOf } from './diets';
import { CIRCLES_PAGE, DISHES_PAGE, getPicturePage, picturesSelector } from './introPages';
import { getRecipeContentId } from './meals/getRecipeContentId';
import { VittaraAwardModal } from './VittaraAwardModal';
import { VittaraIntro } from './VittaraIntro';

type VittaraIntroContainerProps = {
  /** Leaves out the ways back and to the bookmarks. */
  isStartScreen?: boolean;
  /** Told when the award's dialog closes. */
  updateStartScreen?: () => void;
};

export const VittaraIntroContainer = ({
  isStartScreen = false,
  updateStartScreen,
}: VittaraIntroContainerProps) => {
  const { goBack, goToPage } = useLocaleAndNavigation();
  const dispatch = useAppDispatch();
  const account = useAppSelector(userAccountSelector);
  const diet = useAppSelector(dietTypeSelector);
  const hasVittaraHeroAward = useAppSelector((state) => hasVittaraAwardSelector(state));
  const circlePictures = useAppSelector((state) => picturesSelector(state, CIRCLES_PAGE));
  const dishPictures = useAppSelector((state) => picturesSelector(state, DISHES_PAGE));
  const [visible, setVisible] = useState(false);

  // Without its pictures the introduction still reads.
  useLoad(() => getPicturePage(CIRCLES_PAGE), []);
  useLoad(() => getPicturePage(DISHES_PAGE), []);
  const recipes = useLoad(() => getRecipeContentId(recipeSlugsOf(diet)), [diet]);

  const leave = () => {
    goBack();
    void dispatch(getStaticContent('home'));
  };
  const closeAwardModal = () => {
    setVisible(false);
    leave();
    updateStartScreen?.();
  };
  const award = useWrite(() => postAward(AwardMap.VITTARA_AWARD), {
    reportAs: 'Error adding award',
    onDone: () => {
      void dispatch(getAwards());
      setVisible(true);
    },
    onFailed: closeAwardModal,
  });

  return (
    <>
      <VittaraIntro
        firstName={account?.firstName ?? ''}
        isOnlineMember={groupOrOnlineSelector(account?.accountState) === accountStateTypeStrings.ONLINE}
        isStartScreen={isStartScreen}
        diet={diet}
        circlePictures={circlePictures}
        dishPictures={dishPictures}
        recipes={recipes}
        isAwardPending={award.mustWait}
        onBack={leave}
        goToBookmarks={() =>
          goToPage(screenIds.BOOKMARKS, { passProps: { uniqueId: uniqueIdFor(screenIds.BOOKMARKS) } })
        }
        startYourJourney={hasVittaraHeroAward ? leave : award.isPending ? closeAwardModal : () => award.run()}
      />
      <VittaraAwardModal visible={visible} close={closeAwardModal} />
    </>
  );
};
