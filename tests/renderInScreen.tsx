/*
 * Renders an element inside a navigation and message context made for this one call, and returns
 * the usual queries together with that context. A test can thus press something and then look at
 * which move was called.
 */
import { render } from '@testing-library/react-native';
import type { ReactElement, ReactNode } from 'react';
import { getMessage, hasMessage } from '@/messages/catalogue';
import { type LocaleAndNavigation, LocaleAndNavigationContext } from '@/navigation/localeAndNavigation';

/** Draws an element as a screen would hold it: with the real texts, and moves that are only recorded. */
export const renderInScreen = (element: ReactElement) => {
  // The moves return undefined, also those that give a promise elsewhere, so code that chains on
  // one needs a result set first.
  const context: jest.Mocked<LocaleAndNavigation> = {
    getMessage: getMessage as jest.Mocked<LocaleAndNavigation>['getMessage'],
    hasMessage: hasMessage as unknown as jest.Mocked<LocaleAndNavigation>['hasMessage'],
    goToPage: jest.fn(),
    showModal: jest.fn(),
    switchToTab: jest.fn(),
    goBack: jest.fn(),
    popTo: jest.fn(),
    dismissModal: jest.fn(),
    dismissAllModals: jest.fn(),
    pop: jest.fn(),
    popToRoot: jest.fn(),
    goToTabBarScreen: jest.fn(),
    goToSingleScreen: jest.fn(),
    isTabPage: jest.fn(),
  };
  // The context is made outside the wrapper, so drawing again keeps the same value and the same
  // recorded calls.
  const wrapper = ({ children }: { children: ReactNode }) => (
    <LocaleAndNavigationContext.Provider value={context}>{children}</LocaleAndNavigationContext.Provider>
  );
  // `navigation` is the very object the element was given, not a copy.
  return { ...render(element, { wrapper }), navigation: context };
};
