import { screenIds } from '@/config/screenIds';
import { getMessage } from '@/messages/catalogue';
import { navigation } from '@/navigation/layer';
import type { PlainId } from '@/navigation/screens';
import type { TabsLayout } from '@/navigation/types';
import { type IconName, iconNames } from '@/ui/icons/iconNames';
import { testIds } from '@/ui/testIds';

type TabTitle = 'home' | 'recipes' | 'planner' | 'successStories' | 'community' | 'more';
type TabPage = { pageId: PlainId; title: TabTitle; icon: IconName; testID: string };

const home: TabPage = {
  pageId: screenIds.HOME,
  title: 'home',
  icon: iconNames.MENU_HOME,
  testID: testIds.HOME_TAB,
};
const recipes: TabPage = {
  pageId: screenIds.RECIPES,
  title: 'recipes',
  icon: iconNames.MENU_RECIPES,
  testID: testIds.RECIPES_TAB,
};
const planner: TabPage = {
  pageId: screenIds.PLANNER,
  title: 'planner',
  icon: iconNames.MENU_WEIGHTLOSSPLANNER,
  testID: testIds.PLANNER_TAB,
};
const successStories: TabPage = {
  pageId: screenIds.SUCCESS_STORIES,
  title: 'successStories',
  icon: iconNames.MENU_SUCCESS,
  testID: testIds.SUCCESS_STORIES_TAB,
};
const community: TabPage = {
  pageId: screenIds.COMMUNITY,
  title: 'community',
  icon: iconNames.COMMUNITY,
  testID: testIds.COMMUNITY_TAB,
};
const more: TabPage = {
  pageId: screenIds.MORE,
  title: 'more',
  icon: iconNames.EXTRA_OPTIONS,
  testID: testIds.MORE_TAB,
};

/** A tab's place is the index that `switchToTab` takes. */
export const groupMemberTabPages = [home, recipes, planner, successStories, more];
export const onlineMemberTabPages = [home, recipes, planner, community, more];

/** Knows the online members' tabs only, whoever asks. */
export const isTabPage = (screenId: string): boolean =>
  onlineMemberTabPages.some(({ pageId }) => pageId === screenId);

export const tabOptions = (isOnlineMember: boolean, isFirstTimeLoggingIn = false): TabsLayout => ({
  bottomTabs: {
    children: (isOnlineMember ? onlineMemberTabPages : groupMemberTabPages).map(
      ({ pageId, title, icon, testID }) => ({
        stack: {
          children: [
            {
              component: {
                name: pageId,
                passProps: { unmountWhenDisappeared: true, isFirstTimeLoggingIn },
              },
            },
          ],
          bottomTab: { text: getMessage(`appNavigationLinks.${title}`), icon, testID },
        },
      }),
    ),
  },
});

export const startTabNavigation = (isOnlineMember: boolean, isFirstTimeLoggingIn?: boolean): Promise<void> =>
  navigation.setRoot(tabOptions(isOnlineMember, isFirstTimeLoggingIn));
