import { createContext, useContext } from 'react';
import type { View } from 'react-native';

export const TabButtonViewsContext = createContext(new Map<number, View | null>());

/** The buttons of the tab bar below this screen, by their place: for what points at one. */
export const useTabButtonViews = () => useContext(TabButtonViewsContext);
