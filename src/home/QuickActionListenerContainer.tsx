import { useEffect, useEffectEvent } from 'react';
import { accountStandingSelector } from '@/auth/account/accountStateProvider';
import { PlannerAreaTypes } from '@/common/diary/records';
import { screenIds } from '@/config/screenIds';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { hideChat } from '@/platform/liveChat';
import { reportAs } from '@/platform/reporting/reportAs';
import { quickActionEvent } from '@/platform/sessionRecording';
import {
  getInitialQuickAction,
  onQuickActionPress,
  settleInitialQuickAction,
  setUpQuickActions,
} from '@/platform/system/quickActions';
import { useAppSelector, useAppStore } from '@/store/hooks';

const composerPaths = ['/community/create_post', '/add_photo', '/community/create_post/tag_selector'];

export const alreadyInCommunity = (pathname: string) => composerPaths.includes(pathname);
export const alreadyInRecipe = (pathname: string) => pathname === '/recipes';

/** The phone names the shortcut that launched the app all run long, also to the next member who signs in. */
let isLaunchHandled = false;

/** Sets the shortcuts of the app's icon and opens what they stand for. */
export const QuickActionListenerContainer = () => {
  const { showModal } = useLocaleAndNavigation();
  const store = useAppStore();
  const { isOnlineMember } = useAppSelector(accountStandingSelector);

  const handleQuickAction = useEffectEvent((type: string, report = true) => {
    if (report) quickActionEvent(type);
    // It would lie over what is opened.
    hideChat();
    const pathname = store.getState().routing.locationBeforeTransitions?.pathname ?? '';
    if (type === 'post' && !alreadyInCommunity(pathname)) showModal(screenIds.CREATE_POST);
    if (type === 'recipe' && !alreadyInRecipe(pathname)) {
      showModal(screenIds.RECIPES_FROM_PLANNER, {
        passProps: { quickAction: true, plannerAreaType: PlannerAreaTypes.SUMMARY },
      });
    }
  });

  useEffect(() => setUpQuickActions(isOnlineMember), [isOnlineMember]);

  useEffect(() => {
    getInitialQuickAction()
      .then((type) => {
        if (!type || isLaunchHandled) return;
        isLaunchHandled = true;
        handleQuickAction(type, false);
        return settleInitialQuickAction();
      })
      .catch(reportAs('Error reading the launching shortcut'));
    const subscription = onQuickActionPress((type) => handleQuickAction(type));
    return () => subscription.remove();
  }, []);

  return null;
};
