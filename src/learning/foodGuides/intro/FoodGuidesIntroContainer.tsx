import { getStaticContent, pageSelector } from '@/common/search/staticContentActions';
import { screenIds } from '@/config/screenIds';
import * as s from '@/gateway/schema';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { useLoad } from '@/ui/loading/useLoad';
import { FoodGuidesIntro } from './FoodGuidesIntro';

const PAGE_SLUG = 'food-guide-overview-page';

declare module '@/ui/inspiration/dailyInspiration' {
  interface PageRecord {
    /** The food guides' page keeps its blocks here. */
    content?: unknown[];
  }
}

const pageSchema = s.record({}, { content: s.list(s.anything) });

export const FoodGuidesIntroContainer = () => {
  const { goBack, goToPage } = useLocaleAndNavigation();
  const dispatch = useAppDispatch();
  const load = useLoad(() => getStaticContent(PAGE_SLUG, false, undefined, pageSchema), [], {
    failsIf: (page) => !page,
  });
  const pageData = useAppSelector((state) => pageSelector(state, PAGE_SLUG));
  return (
    <FoodGuidesIntro
      pageData={pageData}
      load={load}
      openCategoryOverview={(choice) =>
        goToPage(screenIds.FOOD_GUIDES_CATEGORY_OVERVIEW, { passProps: { mergeBonavits: false, ...choice } })
      }
      onBack={() => {
        goBack();
        void dispatch(getStaticContent('home'));
      }}
    />
  );
};
