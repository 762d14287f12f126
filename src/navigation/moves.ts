import type { ScreenId } from '@/config/screenIds';
import { debugLog } from '@/platform/reporting/debugLog';
import { messageOf } from '@/platform/reporting/messageOf';
import { reportAs } from '@/platform/reporting/reportAs';
import { navigation } from './layer';
import type { ModalOptions, PageOptions } from './localeAndNavigation';
import type { ComponentLayout, StackLayout } from './types';

const log = debugLog('NavigationHelpers');

/** Two shown instances of one screen are told apart by the `uniqueId` of their properties. */
export const pushOptions = (
  screenId: ScreenId,
  { passProps }: PageOptions = {},
  hideTabs = true,
): ComponentLayout => ({
  component: {
    id: passProps?.uniqueId ? `${screenId}&${passProps.uniqueId}` : screenId,
    name: screenId,
    passProps: { showPush: true, ...passProps },
    options: { bottomTabs: { visible: !hideTabs } },
  },
});

export const modalOptions = (
  screenId: ScreenId,
  { passProps }: PageOptions = {},
  options?: ModalOptions | false,
): StackLayout => ({
  stack: {
    children: [
      {
        component: {
          name: screenId,
          passProps: { showModal: true, ...passProps },
          options: options || {},
        },
      },
    ],
  },
});

/** Shows one screen instead of everything else. */
export const goToSingleScreen = (
  screenId: ScreenId,
  passProps: Record<string, unknown> = {},
): Promise<void> => navigation.setRoot({ component: { name: screenId, passProps: { ...passProps } } });

export const setNavigationRoot = ({ page }: { page: ScreenId }): Promise<void> => goToSingleScreen(page);

/** A new root on which further screens will be pushed. */
export const setNavigationStackRoot = ({
  page,
  props,
}: {
  page: ScreenId;
  props?: Record<string, unknown>;
}): Promise<void> =>
  navigation.setRoot({ stack: { children: [{ component: { name: page, passProps: { ...props } } }] } });

/** Pushes on the stack that holds the component. */
export const goToPage = (
  componentId: string,
  screenId: ScreenId,
  options: PageOptions = {},
  hideTabs = true,
): Promise<void> => navigation.push(componentId, pushOptions(screenId, options, hideTabs));

export const showModal = (
  screenId: ScreenId,
  props: PageOptions = {},
  options?: ModalOptions | false,
): Promise<void> => navigation.showModal(modalOptions(screenId, props, options));

/** Never rejects: a modal that can't be closed is reported. */
export const dismissModal = (componentId: string): Promise<void> =>
  navigation.dismissModal(componentId).catch(reportAs('Error dismissing modal'));

/** Never rejects. */
export const pop = (componentId: string): Promise<void> =>
  navigation.pop(componentId).catch((error) => log(`Error popping to page, ${messageOf(error)} `));

/** Never rejects. */
export const popTo = (componentId: string): Promise<void> =>
  navigation.popTo(componentId).catch((error) => log(`Error in popTo: ${messageOf(error)}`));

export const popToRoot = (componentId: string): Promise<void> => navigation.popToRoot(componentId);

export const dismissAllModals = (): Promise<void> => navigation.dismissAllModals();

export const switchToTab = (componentId: string, tabIndex: number): Promise<void> =>
  navigation.mergeOptions(componentId, { bottomTabs: { currentTabIndex: tabIndex } });

/** Runs each time any modal has been closed. */
export const registerModalDismissedListener = (listener: (event: { componentId: string }) => void) =>
  navigation.on('modalDismissed', listener);

/** Lays a screen over whatever is shown; touches beside what it draws reach the screens below. */
export const showOverlay = (screenId: ScreenId, passProps: Record<string, unknown> = {}): Promise<void> =>
  navigation.showOverlay({
    component: {
      id: screenId,
      name: screenId,
      passProps,
      options: { layout: { backgroundColor: 'transparent' } },
    },
  });

/** Never rejects. */
export const closeOverlay = (componentId: string): Promise<void> =>
  navigation.dismissOverlay(componentId).catch((error) => log('Error dismissing overlay', error));
