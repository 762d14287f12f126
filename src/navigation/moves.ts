import { debugLog } from '@/platform/reporting/debugLog';
import { messageOf } from '@/platform/reporting/messageOf';
import { reportAs } from '@/platform/reporting/reportAs';
import { navigation } from './layer';
import type { ModalOptions, ShowModal, ShowScreen } from './localeAndNavigation';
import type { ArgsFor, CommonProps, OpenableId, PageOptions, PassProps, PlainId } from './screens';
import type { ComponentLayout, StackLayout } from './types';

const log = debugLog('NavigationHelpers');

/** For code that only hands on what a typed move was given. */
export type AnyPageOptions = { passProps?: CommonProps };

/** Two shown instances of one screen are told apart by the `uniqueId` of their properties. */
export const componentIdOf = (screenId: OpenableId, uniqueId?: string): string =>
  uniqueId ? `${screenId}&${uniqueId}` : screenId;

export const pushOptions = (
  screenId: OpenableId,
  { passProps }: AnyPageOptions = {},
  hideTabs = true,
): ComponentLayout => ({
  component: {
    id: componentIdOf(screenId, passProps?.uniqueId),
    name: screenId,
    passProps: { showPush: true, ...passProps },
    options: { bottomTabs: { visible: !hideTabs } },
  },
});

export const modalOptions = (
  screenId: OpenableId,
  { passProps }: AnyPageOptions = {},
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
export const goToSingleScreen: ShowScreen = (screenId: OpenableId, passProps?: CommonProps) =>
  navigation.setRoot({ component: { name: screenId, passProps: { ...passProps } } });

export const setNavigationRoot = ({ page }: { page: PlainId }): Promise<void> =>
  navigation.setRoot({ component: { name: page } });

/** A new root on which further screens will be pushed. */
export const setNavigationStackRoot = <Id extends OpenableId>({
  page,
  props,
}: { page: Id; props?: PassProps<Id> } & (Id extends PlainId ? unknown : { props: object })): Promise<void> =>
  navigation.setRoot({ stack: { children: [{ component: { name: page, passProps: { ...props } } }] } });

/** Pushes on the stack that holds the component. */
export const goToPage: <Id extends OpenableId>(
  componentId: string,
  screenId: Id,
  ...args: ArgsFor<Id, PageOptions<Id>, [hideTabs?: boolean]>
) => Promise<void> = (
  componentId: string,
  screenId: OpenableId,
  options?: AnyPageOptions,
  hideTabs?: boolean,
) => navigation.push(componentId, pushOptions(screenId, options, hideTabs));

export const showModal: ShowModal<Promise<void>> = (
  screenId: OpenableId,
  props?: AnyPageOptions,
  options?: ModalOptions | false,
) => navigation.showModal(modalOptions(screenId, props, options));

/** Never rejects: a modal that can't be closed is reported. */
export const dismissModal = (componentId: string): Promise<void> =>
  navigation.dismissModal(componentId).catch(reportAs('Error dismissing modal'));

/** Never rejects. */
export const pop = (componentId: string): Promise<void> =>
  navigation.pop(componentId).catch((error) => log(`Error popping to page, ${messageOf(error)} `));

/** Never rejects. */
export const popTo = (componentId: string, from?: string): Promise<void> =>
  navigation.popTo(componentId, from).catch((error) => log(`Error in popTo: ${messageOf(error)}`));

export const popToRoot = (componentId: string): Promise<void> => navigation.popToRoot(componentId);

export const dismissAllModals = (): Promise<void> => navigation.dismissAllModals();

export const switchToTab = (componentId: string, tabIndex: number): Promise<void> =>
  navigation.mergeOptions(componentId, { bottomTabs: { currentTabIndex: tabIndex } });

/** Runs each time any modal has been closed. */
export const registerModalDismissedListener = (listener: (event: { componentId: string }) => void) =>
  navigation.on('modalDismissed', listener);

/** Lays a screen over whatever is shown; touches beside what it draws reach the screens below. */
export const showOverlay: ShowScreen = (screenId: OpenableId, passProps?: CommonProps) =>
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
