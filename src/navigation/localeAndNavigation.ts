import { createContext, useContext } from 'react';
import type { GetMessage, hasMessage } from '@/messages/catalogue';
import type { ArgsFor, OpenableId, PageOptions, PassProps } from './screens';
import type { ScreenOptions } from './types';

export type ModalOptions = ScreenOptions;

export type GoToPage = <Id extends OpenableId>(
  screenId: Id,
  ...args: ArgsFor<Id, PageOptions<Id>, [hideTabs?: boolean]>
) => void;
export type ShowModal<Result = void> = <Id extends OpenableId>(
  screenId: Id,
  ...args: ArgsFor<Id, PageOptions<Id>, [options?: ModalOptions | false]>
) => Result;
export type ShowScreen = <Id extends OpenableId>(
  screenId: Id,
  ...args: ArgsFor<Id, PassProps<Id>>
) => Promise<void>;

export type LocaleContextValue = {
  /** The text of a message; the key itself when there is none. */
  getMessage: GetMessage;
  hasMessage: typeof hasMessage;
};

/**
 * Moves of one shown screen. Those marked gated let one call through per screen in 2000 ms and return
 * nothing: what must run afterwards goes into their `then`.
 */
export type NavigationContextValue = {
  /** Gated. Opens "hv.no_network" instead while offline. */
  goToPage: GoToPage;
  /** Gated. Opens "hv.no_network" instead while offline. */
  showModal: ShowModal;
  /** Gated. Opens "hv.no_network" instead while offline. */
  switchToTab: (tabIndex: number) => void;
  /** Gated. */
  goBack: (toRoot?: boolean) => void;
  /** Gated. */
  popTo: (componentId: string, then?: () => void) => void;
  /** Gated. Closes the modal that holds this screen; `target` only names where the member goes. */
  dismissModal: (target?: string, then?: () => void) => void;
  /** Gated. */
  dismissAllModals: (then?: () => void) => void;
  pop: (componentId: string) => Promise<unknown>;
  popToRoot: (componentId: string) => Promise<unknown>;
  goToTabBarScreen: (isFirstTimeLoggingIn?: boolean) => Promise<unknown>;
  goToSingleScreen: ShowScreen;
  isTabPage: (screenId: string) => boolean;
};

type LocaleAndNavigation = LocaleContextValue & NavigationContextValue;

/** What every screen's component receives besides the properties it was opened with. */
export type ScreenProps = LocaleAndNavigation & { componentId: string };

export const LocaleAndNavigationContext = createContext<LocaleAndNavigation | null>(null);

export const useLocaleAndNavigation = (): LocaleAndNavigation => {
  const value = useContext(LocaleAndNavigationContext);
  if (!value) throw new Error('This component must stand inside a screen');
  return value;
};
