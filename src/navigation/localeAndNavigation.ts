import { createContext, useContext } from 'react';
import type { ScreenId } from '@/config/screenIds';
import type { GetMessage, hasMessage } from '@/messages/catalogue';
import type { ScreenOptions } from './types';

/** What a caller may say of a screen it opens; `passProps` reach the screen's component. */
export type PageOptions = { passProps?: Record<string, unknown> };
export type ModalOptions = ScreenOptions;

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
  goToPage: (screenId: ScreenId, props?: PageOptions, hideTabs?: boolean) => void;
  /** Gated. Opens "hv.no_network" instead while offline. */
  showModal: (screenId: ScreenId, props?: PageOptions, options?: ModalOptions | false) => void;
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
  goToSingleScreen: (screenId: ScreenId, passProps?: Record<string, unknown>) => Promise<unknown>;
  isTabPage: (screenId: string) => boolean;
};

export type LocaleAndNavigation = LocaleContextValue & NavigationContextValue;

/** What every screen's component receives besides the properties it was opened with. */
export type ScreenProps = LocaleAndNavigation & { componentId: string };

export const LocaleAndNavigationContext = createContext<LocaleAndNavigation | null>(null);

export const useLocaleAndNavigation = (): LocaleAndNavigation => {
  const value = useContext(LocaleAndNavigationContext);
  if (!value) throw new Error('This component must stand inside a screen');
  return value;
};
