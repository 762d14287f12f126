import { screenIds } from '@/config/screenIds';
import { groupMemberTabs, onlineMemberTabs, type TabName } from '@/config/tabs';
import { getMessage } from '@/messages/catalogue';
import { navigation } from '@/navigation/layer';
import type { PlainId } from '@/navigation/screens';
import type { TabsLayout } from '@/navigation/types';
import { type IconName, iconNames } from '@/ui/icons/iconNames';
import { testIds } from '@/ui/testIds';

type TabPage = { pageId: PlainId; title: TabName; icon: IconName; testID: string };

const tabPages: Record<TabName, Omit<TabPage, 'title'>> = {
  home: { pageId: screenIds.HOME, icon: iconNames.MENU_HOME, testID: testIds.HOME_TAB },
  recipes: { pageId: screenIds.RECIPES, icon: iconNames.MENU_RECIPES, testID: testIds.RECIPES_TAB },
  planner: { pageId: screenIds.PLANNER, icon: iconNames.MENU_WEIGHTLOSSPLANNER, testID: testIds.PLANNER_TAB },
  successStories: {
    pageId: screenIds.SUCCESS_STORIES,
    icon: iconNames.MENU_SUCCESS,
    testID: testIds.SUCCESS_STORIES_TAB,
  },
  community: { pageId: screenIds.COMMUNITY, icon: iconNames.COMMUNITY, testID: testIds.COMMUNITY_TAB },
  more: { pageId: screenIds.MORE, icon: iconNames.EXTRA_OPTIONS, testID: testIds.MORE_TAB },
};

const pageOf = (title: TabName): TabPage => ({ title, ...tabPages[title] });

export const groupMemberTabPages = groupMemberTabs.map(pageOf);
export const onlineMemberTabPages = onlineMemberTabs.map(pageOf);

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
